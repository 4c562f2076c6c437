import { frame, item, list } from '../../kit';

export default item('app/view/chat/ChatRedSetView', { width: 340, height: 227, ground: 'paper', mouseEnabled: true }, [
  frame('paper'),
  list('list', { cell: 'app/view/chat/ChatRedSetItem', left: 30, right: 30, top: 26, height: 175, gapY: 5 }),
]);
