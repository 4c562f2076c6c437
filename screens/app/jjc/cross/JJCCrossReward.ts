import { list, note, popup, popupTabs } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default popup(`${CROSS}JJCCrossRewardView`, { title: '跨服赛奖励', width: 690, height: 830 }, [
  popupTabs({ width: 430 }),
  list('list', { cell: `${CROSS}JJCCrossRewardListItemView`, gapY: 6, left: 30, right: 30, top: 124, bottom: 90 }),
  note({ text: 1092024, centerX: 0, bottom: 44 }),
]);
