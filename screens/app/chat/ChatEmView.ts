import { frame, item, list } from '../../kit';

export default item('app/components/chat/EmoticonView', { width: 524, height: 296, mouseEnabled: true }, [
  frame('night'),
  list('list_em', { left: 26, right: 26, top: 24, bottom: 24, gapX: 9, gapY: 9 }),
]);
