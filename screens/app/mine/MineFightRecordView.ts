import { list, popup } from '../../kit';
import { MINE } from '../../kit/mine';

export default popup(`${MINE}MineFightRecordView`, { title: 5000060, width: 690, height: 860 }, [
  list('list', {
    cell: `${MINE}MineFightRecordItem`,
    emptyText: '矿区风平浪静，还没有战斗记录',
    emptyKind: 'records',
    gapY: 6,
    left: 30,
    right: 30,
    top: 56,
    bottom: 32,
  }),
]);
