/** The activities that are small games: boss, dice board, flip cards and lottery. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const ExchangeGoods = record('ExchangeGoods', { goodsId: [1, 'int32'], hasBuyTimes: [2, 'int32'] });

/** `rewardStatus` is an `EActTaskStatus`. */
export const FishRiskTask = record('FishRiskTask', {
  templateId: [1, 'int32'],
  num: [2, 'int32'],
  rewardStatus: [3, 'int32'],
});
export type FishRiskTask = Shape<typeof FishRiskTask>;

/** A card: its position from 1, its `ECardState`, and the reward row that it shows. */
export const Data2 = record('Data2', { id: [1, 'int32'], value: [2, 'int64'], value2: [3, 'int64'] });
export type Data2 = Shape<typeof Data2>;

/** A line of the lottery's log. `id` is the prize's row. */
export const RewLog = record('RewLog', { name: [1, 'string'], id: [2, 'int32'], time: [3, 'int32'] });
export type RewLog = Shape<typeof RewLog>;

const ACTIVITY = { activityId: [1, 'int32'] } as const;
const TIER = { ...ACTIVITY, id: [2, 'int32'] } as const;
const PURCHASE = { ...TIER, buyNum: [3, 'int32'] } as const;
const AID = { aid: [1, 'int32'] } as const;
const ROW = { ...AID, tid: [2, 'int32'] } as const;
const TASKS = { ...AID, tasks: [2, FishRiskTask, 'list'] } as const;
const POSITION = { ...AID, local: [2, 'int32'] } as const;

const activityGames = messages({
  /** The reply is also pushed at midnight. */
  [ProtoDef.onBossChallengeInfoReq_1213001]: {
    request: ACTIVITY,
    response: {
      ...ACTIVITY,
      /** Attempts left today. */
      times: [2, 'int32'],
      points: [3, 'int32'],
      /** The claimed point tiers. */
      pointsAward: [4, 'int32', 'list'],
      goods: [5, ExchangeGoods, 'list'],
      /** Attempts bought today. */
      hasBuyTimes: [6, 'int32'],
    },
  },
  [ProtoDef.onBossChallengeReq_1213002]: {
    request: ACTIVITY,
    response: { ...ACTIVITY, times: [2, 'int32'], points: [3, 'int32'] },
  },
  [ProtoDef.onPointsAwardReq_1213003]: { request: TIER, response: TIER },
  [ProtoDef.onBuyGoodsReq_1213004]: { request: PURCHASE, response: PURCHASE },
  [ProtoDef.onBuyBossTimesReq_1213005]: {
    request: ACTIVITY,
    response: { ...ACTIVITY, times: [2, 'int32'], hasBuyTimes: [3, 'int32'] },
  },

  [ProtoDef.onFishRiskTaskReq_1360001]: { request: AID, response: TASKS },
  [ProtoDef.onFishRiskInfoReq_1360002]: { request: AID, response: POSITION },
  /** `isReset` says that the walk passed the end cell. */
  [ProtoDef.onFishRiskThrowReq_1360003]: {
    request: AID,
    response: { ...POSITION, isReset: [3, 'bool'], point: [4, 'int32'] },
  },
  [ProtoDef.onFishRiskTaskRewardReq_1360004]: { request: ROW, response: TASKS },

  [ProtoDef.onLuckTreasureReq_1361001]: { request: AID, response: TASKS },
  /** The reply also follows each choice and each flip. */
  [ProtoDef.onLuckTreasureInfoReq_1361002]: {
    request: AID,
    response: {
      ...AID,
      rewards: [2, Data2, 'list'],
      /** The big prizes that were won. */
      selectTid: [3, 'int32', 'list'],
      /** This turn's big prize; 0 before the choice. */
      nowTid: [4, 'int32'],
      turn: [5, 'int32'],
      /** The rewards of this turn that are still hidden, and those that were won. */
      rewardTids: [6, 'int32', 'list'],
      removeTids: [7, 'int32', 'list'],
    },
  },
  [ProtoDef.onLuckTreasureSelectReq_1361003]: { request: ROW, response: {} },
  [ProtoDef.onLuckTreasureTaskRewardReq_1361004]: { request: ROW, response: TASKS },
  [ProtoDef.onLuckTreasureDrawReq_1361005]: { request: POSITION, response: POSITION },

  [ProtoDef.LotteryDrawData]: {
    request: ACTIVITY,
    response: { ...ACTIVITY, integral: [2, 'int32'], rewLog: [3, RewLog, 'list'] },
  },
  [ProtoDef.LotteryDraw]: {
    request: { ...ACTIVITY, num: [2, 'int32'] },
    response: { ...ACTIVITY, integral: [2, 'int32'] },
  },
  [ProtoDef.LotteryLog]: { response: { rewLog: [1, RewLog] } },
  /** A battle of the lottery's hero is pushed as a replay. */
  [ProtoDef.HeroBattlePreview]: { request: ACTIVITY, response: ACTIVITY },
});
export default activityGames;

declare module '../messages' {
  interface Messages extends Described<typeof activityGames> {}
}
