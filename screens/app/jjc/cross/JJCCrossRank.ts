import { label, PODIUM, podium, popup, row, type Sample } from '../../../kit';
import { CROSS, rowsOf } from '../../../kit/crossArena';

export default popup(`${CROSS}JJCCrossRankView`, { title: 1091019, width: 690, height: 920 }, [
  podium(56),
  rowsOf('JJCCrossRankListItemView', '还没有人上榜', 100, 'ranks', 56 + PODIUM),
  row({ x: 56, bottom: 44 }, [label({ text: 1080021 }), label('lbl_myRank', { fontSize: 28, color: 'info' })]),
  row({ right: 56, bottom: 44 }, [label({ text: 1091021 }), label('lbl_myPoint', { fontSize: 28, color: 'info' })]),
]);

export const sample: Sample = { lbl_myRank: '第12名', lbl_myPoint: '1986' };
