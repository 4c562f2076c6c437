import { list, popup } from '../../../kit';

export default popup('app/view/jjc/arena/JJCArenaRecordView', { title: 1091085, width: 690, height: 860 }, [
  list('list', {
    cell: 'app/view/jjc/arena/JJCArenaRecordListItemView',
    emptyText: '还没有战斗记录',
    emptyKind: 'records',
    gapY: 6,
    left: 30,
    right: 30,
    top: 56,
    bottom: 32,
  }),
]);
