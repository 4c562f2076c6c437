import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import type { Openings } from '.';

const KILLED_STAGE = 6;
const LIVING_STAGE = 8;

/** The box window reads its stage's state when it opens, so the stages must be there. */
function withClaimableBox() {
  GuildRiskData.setGuildRiskDic({ risk: [{ id: KILLED_STAGE, type: 2, isRepair: true, boxType: 1 }] });
  return { riskId: KILLED_STAGE };
}

export default {
  GuildRiskFight: () => LIVING_STAGE,
  GuildRiskHurtRank: () => KILLED_STAGE,
  GuildKillReward: () => LIVING_STAGE,
  GuildRiskBoxReward: withClaimableBox,
  GuildRiskBoxPreviewAll: () => ({ riskId: KILLED_STAGE }),
  GuildRiskBoxPreview: () => ({ riskId: KILLED_STAGE, boxId: 1 }),
  GuildMatchRankView: () => ({ fBattleGroup: { groupId: 1, groupNum: 1 }, isMyGoup: true }),
} satisfies Openings;
