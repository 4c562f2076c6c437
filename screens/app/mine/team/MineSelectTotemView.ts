import { list, popup } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default popup(`${MINE}team/MineSelectTotemView`, { title: 3000401, width: 700, height: 660 }, [
  list('list', {
    cell: `${MINE}listItem/MineSelectTotemItem`,
    emptyText: '队员们的阵容里都没有图腾',
    gapY: 6,
    x: 30,
    width: 640,
    top: 64,
    bottom: 34,
  }),
]);
