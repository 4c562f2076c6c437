import { label, popup, row, type Sample } from '../../../kit';
import { CROSS, rowsOf } from '../../../kit/crossArena';

export default popup(`${CROSS}JJCCrossKingRankMoreView`, { title: 1091060, width: 690, height: 584 }, [
  rowsOf('JJCCrossKingRankMoreListItemView', '还没有产生王者', 100),
  row({ centerX: 0, bottom: 44 }, [
    label({ text: '我的排名：' }),
    label('lbl_myRank', { fontSize: 28, color: 'info' }),
  ]),
]);

export const sample: Sample = { lbl_myRank: '未上榜' };
