import { list, note, PODIUM, podium, popup, popupTabs, type Sample } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default popup(`${TEAM}JJCTeamReward`, { title: 1093019, width: 690, height: 940 }, [
  popupTabs(),
  podium(126),
  list('list', { cell: `${TEAM}JJCTeamRewardListItem`, gapY: 6, left: 30, right: 30, top: 126 + PODIUM, bottom: 80 }),
  note('lbl_note', { centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { lbl_note: '每天21:00按排名发放，通过邮件领取' };
