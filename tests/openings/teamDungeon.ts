import { RoleData } from '#app/data/RoleData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Openings } from '.';

export default {
  OtherJJCHeroInfo: () => ({ cardId: 1160105, level: 100, rid: RoleData.rid, pos: 0 }),
  TeamBattleSetView() {
    TeamCopyData.selBeginTime = TimeUtils.getServerTime();
    return { memberHeros: [] };
  },
  TeamBuyView() {
    TeamCopyData.leftBuyTimes = 3;
  },
} satisfies Openings;
