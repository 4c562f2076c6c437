import { list, popup } from '../../kit';

export default popup('app/view/moreGame/MoreGameView', { title: '更多游戏', width: 580, height: 570 }, [
  list('list', { cell: 'app/view/moreGame/MoreGameItem', gapY: 8, width: 500, height: 466, centerX: 0, y: 64 }),
]);
