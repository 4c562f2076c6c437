/** The activities that count what a player does: summons, heroes, wishes, bounties and fights. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { RoleBase } from './shared';

/**
 * This and `ofAid` both put the activity under number 1 but differ in the field's name, so they
 * cannot be swapped: a handler reads either `activityId` or `aid`.
 */
const ofActivity = { activityId: [1, 'int32'] } as const;
const ofAid = { aid: [1, 'int32'] } as const;
/**
 * Here `temId` is one row under number 2. In the reply of `ActData6230` the same name is a list
 * under number 3, so this constant cannot be reused there.
 */
const ofTask = { ...ofActivity, temId: [2, 'int32'] } as const;
/** `idList` holds the rows of the current round. */
const summonCount = { ...ofActivity, drawTimes: [2, 'int32'], idList: [3, 'int32', 'list'] } as const;

/**
 * Local to this module, as are `HeroSign` and `ComposeHero`; other modules reach their shapes
 * through the messages that contain them, with `ResponseOf` or `Reply`.
 */
const DrawCell = record('DrawCell', { id: [1, 'int32'], leftTimes: [2, 'int32'] });
const HeroSign = record('HeroSign', { camp: [1, 'int32'], star: [2, 'int32'], num: [3, 'int32'] });
const ComposeHero = record('ComposeHero', { tid: [1, 'int32'], num: [2, 'int32'] });
/** `status` is an `EActTierState`. */
const BAStarUpRewardTask = record('BAStarUpRewardTask', { tid: [1, 'int32'], status: [2, 'int32'] });

export const BABraManIntelInfo = record('BABraManIntelInfo', {
  /** An `EIntegralType`. */
  type: [1, 'int32'],
  grade: [2, 'int32'],
  point: [3, 'int32'],
});
export type BABraManIntelInfo = Shape<typeof BABraManIntelInfo>;

export const RewardCell = record('RewardCell', { id: [1, 'int32'], times: [2, 'int32'] });
export type RewardCell = Shape<typeof RewardCell>;

/**
 * A stage is told by `type`, `diffi` and `cpNum` together; `count` belongs to that combination.
 */
export const BAExpedInfo = record('BAExpedInfo', {
  type: [1, 'int32'],
  diffi: [2, 'int32'],
  /** The stage. */
  cpNum: [3, 'int32'],
  count: [4, 'int32'],
});
export type BAExpedInfo = Shape<typeof BAExpedInfo>;

/**
 * One record serves for the single `roleRank` and for the lines of the `msgOperateRank` list, so
 * code that shows `ranking` has to handle a negative value.
 */
export const MsgOperateRank = record('MsgOperateRank', {
  /** Negative for a player who is not ranked. */
  ranking: [1, 'int32'],
  operateNum: [2, 'int32'],
  roleBase: [3, RoleBase],
});
export type MsgOperateRank = Shape<typeof MsgOperateRank>;

/**
 * An entry's keys decide its direction, not the ending of its id: `PubRewardResp` has a `request`
 * and can be sent, while `ActDataUpdate6230` has just a `response` and is a push. That push brings
 * a new `operateNum` without the claimed rows, which come with `ActData6230`. `roleRank` is
 * optional, so it can be missing altogether besides holding a negative `ranking`. The replies for
 * wishes, points and expeditions do not name their activity. `HeroUpActReward` answers with an
 * empty body; the new task states arrive in the pushed `HeroUpActData`.
 */
const activityGoals = messages({
  [ProtoDef.HighDrawReq]: { request: ofActivity, response: summonCount },
  [ProtoDef.VacantDrawReq]: { request: ofActivity, response: summonCount },
  [ProtoDef.AssignDrawReq]: { request: ofActivity, response: { ...ofActivity, cells: [2, DrawCell, 'list'] } },
  /** `round` counts the completed rounds. */
  [ProtoDef.HeroMiracleInfoReq]: { request: ofAid, response: { hs: [1, HeroSign, 'list'], round: [2, 'int32'] } },
  [ProtoDef.ComposeHeroInfoReq]: { request: ofAid, response: { info: [1, ComposeHero, 'list'] } },
  /** The reply is also pushed after each claim. */
  [ProtoDef.HeroUpActData]: {
    request: ofAid,
    response: { task: [1, BAStarUpRewardTask, 'list'], maxStar: [2, 'int32'], count: [3, 'int32'], aid: [4, 'int32'] },
  },
  [ProtoDef.HeroUpActReward]: { request: { ...ofAid, tid: [2, 'int32'] }, response: {} },

  [ProtoDef.VowActiDataReq]: { request: ofActivity, response: { turn: [1, 'int32'], vowNum: [2, 'int32'] } },
  [ProtoDef.IntegralInfoReq]: { request: ofAid, response: { infos: [1, BABraManIntelInfo, 'list'] } },
  [ProtoDef.PubRewardResp]: { request: ofActivity, response: { ...ofActivity, cells: [2, RewardCell, 'list'] } },
  [ProtoDef.ExpeditionInfoReq]: { request: ofAid, response: { infos: [1, BAExpedInfo, 'list'] } },
  /** `temId` holds the claimed rows. */
  [ProtoDef.ActData6230]: {
    request: ofActivity,
    response: { ...ofActivity, operateNum: [2, 'int32'], temId: [3, 'int32', 'list'] },
  },
  [ProtoDef.ActGetReward6230]: { request: ofTask, response: ofTask },
  [ProtoDef.ActRankData6230]: {
    request: ofActivity,
    response: { ...ofActivity, roleRank: [2, MsgOperateRank, 'optional'], msgOperateRank: [3, MsgOperateRank, 'list'] },
  },
  [ProtoDef.ActDataUpdate6230]: { response: { ...ofActivity, operateNum: [2, 'int32'] } },
});
export default activityGoals;

/**
 * If another module described one of these ids with different fields, the merged interface would
 * fail to compile.
 */
declare module '../messages' {
  interface Messages extends Described<typeof activityGoals> {}
}
