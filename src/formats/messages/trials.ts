/** The super trial, the camp trial and the relic challenge. Camps count from 1. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { RoleBase } from './shared';

/** A milestone that was reached. */
export const MsgCheckReward = record('MsgCheckReward', { check: [1, 'int32'], state: [2, 'int32'] });
export type MsgCheckReward = Shape<typeof MsgCheckReward>;

export const MsgCheckInfo = record('MsgCheckInfo', {
  /** The road. */
  type: [1, 'int32'],
  /** Checks cleared. */
  adoptNum: [2, 'int32'],
  msgCheckReward: [3, MsgCheckReward, 'optional list'],
});
export type MsgCheckInfo = Shape<typeof MsgCheckInfo>;

export const MsgSmelt = record('MsgSmelt', {
  /** Fights left today. */
  surplusNum: [1, 'int32'],
  msgCheckInfo: [2, MsgCheckInfo, 'optional list'],
});
export type MsgSmelt = Shape<typeof MsgSmelt>;

export const MsgSmeltRank = record('MsgSmeltRank', {
  ranking: [1, 'int32'],
  check: [2, 'int32'],
  roleBase: [3, RoleBase],
});
export type MsgSmeltRank = Shape<typeof MsgSmeltRank>;

const MsgCopyCheck = record('MsgCopyCheck', { check: [1, 'int32'], state: [2, 'int32'] });

export const MsgCampCopy = record('MsgCampCopy', {
  type: [1, 'int32'],
  msgCopyCheck: [2, MsgCopyCheck, 'optional list'],
});
export type MsgCampCopy = Shape<typeof MsgCampCopy>;

export const MsgCampData = record('MsgCampData', {
  /** Sweep tickets bought today. */
  buyNum: [1, 'int32'],
  msgCampCopy: [2, MsgCampCopy, 'optional list'],
});
export type MsgCampData = Shape<typeof MsgCampData>;

/** The camp that a weekday opens; 0 opens all. */
export const MsgRelicLevelOpen = record('MsgRelicLevelOpen', { week: [1, 'int32'], type: [2, 'int32'] });
export type MsgRelicLevelOpen = Shape<typeof MsgRelicLevelOpen>;

/** `level` is an id of `HalidomChallengeCfg`. */
export const MsgRelicLevelState = record('MsgRelicLevelState', { level: [1, 'int32'], state: [2, 'int32'] });
export type MsgRelicLevelState = Shape<typeof MsgRelicLevelState>;

const RELIC_COUNTS = { surplusBuyNum: [1, 'int32'], surplusBattleNum: [2, 'int32'] } as const;
/** `type` is 0 for this week and 1 for the next. */
const SCHEDULE = { type: [1, 'int32'], week: [2, MsgRelicLevelOpen, 'list'] } as const;

export const MsgRelicData = record('MsgRelicData', {
  ...RELIC_COUNTS,
  thisWeek: [3, MsgRelicLevelOpen, 'optional list'],
  nextWeek: [4, MsgRelicLevelOpen, 'optional list'],
  msgRelicLevelState: [5, MsgRelicLevelState, 'optional list'],
});
export type MsgRelicData = Shape<typeof MsgRelicData>;

export const MsgRelicRank = record('MsgRelicRank', {
  /** Negative for a player who is not ranked. */
  ranking: [1, 'int32'],
  clearanceNum: [2, 'int32'],
  roleBase: [3, RoleBase],
});
export type MsgRelicRank = Shape<typeof MsgRelicRank>;

const trials = messages({
  [ProtoDef.SmeltDataResp]: { request: {}, response: { msgSmelt: [1, MsgSmelt] } },
  /** The reward and the report follow the reply. */
  [ProtoDef.ChallSmeltResp]: { request: { type: [1, 'int32'] }, response: { msgSmelt: [1, MsgSmelt] } },
  [ProtoDef.RecSmeltRewResp]: {
    request: { type: [1, 'int32'], check: [2, 'int32'] },
    response: { type: [1, 'int32'], msgCheckReward: [2, MsgCheckReward] },
  },
  [ProtoDef.SmeltRankResp]: {
    request: { type: [1, 'int32'] },
    response: { type: [1, 'int32'], msgSmeltRank: [2, MsgSmeltRank, 'list'] },
  },
  [ProtoDef.SendSmeltRedResp]: { response: {} },

  [ProtoDef.CampDataResp]: { request: {}, response: { msgCampData: [1, MsgCampData] } },
  /** Only a victory has a reply. The reward and the report follow. */
  [ProtoDef.ChallCampResp]: {
    request: { type: [1, 'int32'], check: [2, 'int32'] },
    response: { msgCampCopy: [1, MsgCampCopy] },
  },
  [ProtoDef.SweepCampResp]: { request: { type: [1, 'int32'], check: [2, 'int32'], num: [3, 'int32'] }, response: {} },
  /** The request names how many to buy, the reply today's total. */
  [ProtoDef.BuySweepItemResp]: { request: { buyNum: [1, 'int32'] }, response: { buyNum: [1, 'int32'] } },
  [ProtoDef.SendCampRedResp]: { response: {} },

  [ProtoDef.onShengqiTaskData]: { request: {}, response: { msgRelicData: [1, MsgRelicData, 'optional'] } },
  [ProtoDef.onShengqiTaskBuyNum]: { request: { num: [1, 'int32'] }, response: RELIC_COUNTS },
  /** The reply lists the levels that changed. The reward and the report follow. */
  [ProtoDef.onShengqiTaskFight]: {
    request: { level: [1, 'int32'] },
    response: { surplusBattleNum: [1, 'int32', 'optional'], msgRelicLevelState: [2, MsgRelicLevelState, 'list'] },
  },
  [ProtoDef.onShengqiTaskSweep]: { request: { level: [1, 'int32'] }, response: { surplusBattleNum: [1, 'int32'] } },
  [ProtoDef.onShengqiTaskSet]: { request: SCHEDULE, response: SCHEDULE },
  [ProtoDef.onShengqiTaskRank]: {
    request: {},
    response: { roleRank: [1, MsgRelicRank, 'optional'], playerRank: [2, MsgRelicRank, 'list'] },
  },
});
export default trials;

declare module '../messages' {
  interface Messages extends Described<typeof trials> {}
}
