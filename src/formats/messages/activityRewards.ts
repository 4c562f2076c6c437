/** The activities that reward logins, levels and payments, and those that sell gift packs. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

const ofActivity = { activityId: [1, 'int32'] } as const;
const ofAid = { aid: [1, 'int32'] } as const;
const ofRow = { ...ofActivity, id: [2, 'int32'] } as const;
const loginReward = { isRec: [1, 'bool'] } as const;

/** `state` is an `EActTierState`. */
export const MsgRewState = record('MsgRewState', { id: [1, 'int32'], state: [2, 'int32'] });
export type MsgRewState = Shape<typeof MsgRewState>;

const LoginAwardCell = record('LoginAwardCell', { id: [1, 'int32'], isGet: [2, 'bool'] });
const DayCharge = record('DayCharge', { day: [1, 'int32'], rmb: [2, 'int32'] });
const DayRecharge = record('DayRecharge', { id: [1, 'int32'], isAward: [2, 'bool'] });

export const RechargeCell = record('RechargeCell', { configId: [1, 'int32'], leftTimes: [2, 'int32'] });
export type RechargeCell = Shape<typeof RechargeCell>;

export const BADailyGiftBuy = record('BADailyGiftBuy', { shopId: [1, 'int32'], num: [2, 'int32'] });
export type BADailyGiftBuy = Shape<typeof BADailyGiftBuy>;

export const MsgOptionalPack = record('MsgOptionalPack', {
  id: [1, 'int32'],
  /** For each slot the index of the chosen reward, or -1. Empty before the first choice. */
  subscript: [2, 'int32', 'list'],
  buyNum: [3, 'int32'],
});
export type MsgOptionalPack = Shape<typeof MsgOptionalPack>;

const packChoice = { ...ofRow, subscript: [3, 'int32', 'list'] } as const;
const levelStates = { msgRewState: [1, MsgRewState, 'list'] } as const;

const activityRewards = messages({
  /** `isRec`: the reward can be claimed. */
  [ProtoDef.SignInActiDataReq]: { request: ofActivity, response: loginReward },
  [ProtoDef.RecSignInActiRewReq]: { request: ofActivity, response: loginReward },
  [ProtoDef.GradeActiDataReq]: { request: ofActivity, response: levelStates },
  [ProtoDef.GradeActiRewRecReq]: { request: ofRow, response: { msgRewState: [1, MsgRewState, 'optional'] } },
  /** The rewards that a level-up has made ready. */
  [ProtoDef.SendGradeActiRewResp]: { response: levelStates },
  [ProtoDef.TotalLoginDataReq]: {
    request: ofActivity,
    response: { ...ofActivity, loginDays: [2, 'int32'], cells: [3, LoginAwardCell, 'list'] },
  },
  [ProtoDef.TotalGetAwardReq]: { request: ofRow, response: ofRow },

  /** `totalDay` counts the days whose target was met; `toDay` is the activity's day, from 1. */
  [ProtoDef.DayChargeInfoReq]: {
    request: ofAid,
    response: { day: [1, DayCharge, 'list'], totalDay: [2, 'int32'], toDay: [3, 'int32'] },
  },
  /** `rmb` was paid during the activity, `sumRmb` ever. `reward` holds the claimed rows. */
  [ProtoDef.InfoResp]: {
    request: ofAid,
    response: { rmb: [1, 'int32'], reward: [2, 'int32', 'list'], sumRmb: [3, 'int32'], aid: [4, 'int32'] },
  },
  [ProtoDef.BATotalChargeRewardResp]: {
    request: { tid: [1, 'int32'], aid: [2, 'int32'] },
    response: { tid: [1, 'int32'], aid: [2, 'int32'], fiag: [3, 'bool'] },
  },
  [ProtoDef.CumuDayChargeDataReq]: {
    request: ofActivity,
    response: { ...ofActivity, days: [2, 'int32'], dayRecharges: [3, DayRecharge, 'list'] },
  },
  [ProtoDef.CumuDayChargeReward]: { request: ofRow, response: ofRow },
  /** `isRec`: the deposit is made. `recs` holds the claimed rows. */
  [ProtoDef.onDepositData]: {
    request: ofActivity,
    response: { ...ofActivity, isRec: [2, 'bool'], recs: [3, 'int32', 'list'] },
  },
  [ProtoDef.onDeposit]: { request: ofActivity, response: { ...ofActivity, isRec: [2, 'bool'] } },
  [ProtoDef.onDepositRew]: {
    request: { ...ofActivity, temId: [2, 'int32'] },
    response: { ...ofActivity, recs: [2, 'int32', 'list'] },
  },

  [ProtoDef.onLimitGiftActiDataReq_1324000]: { request: ofActivity, response: { buyNum: [1, 'int32'] } },
  [ProtoDef.WeekGiftDataResp]: { request: ofActivity, response: { ...ofActivity, cells: [2, RechargeCell, 'list'] } },
  /** Takes a free pack. */
  [ProtoDef.GetWeekRechargeAwardResp]: {
    request: { ...ofActivity, configId: [2, 'int32'] },
    response: { ...ofActivity, configId: [2, 'int32'], leftTimes: [3, 'int32'] },
  },
  /** `purNum` is the progress on the track of seven steps, `isReward` whether its prize was given. */
  [ProtoDef.DailyInfoResp]: {
    request: ofAid,
    response: { buys: [1, BADailyGiftBuy, 'list'], purNum: [2, 'int32'], isReward: [3, 'bool'], turn: [4, 'int32'] },
  },
  /** Takes the free daily pack. */
  [ProtoDef.RewardResp]: { request: ofAid, response: {} },
  [ProtoDef.onOptionalActiDataReq_1331000]: {
    request: ofActivity,
    response: { msgOptionalPacks: [1, MsgOptionalPack, 'list'] },
  },
  [ProtoDef.onFitPackActiReq_1331001]: { request: packChoice, response: packChoice },
  [ProtoDef.onUpdatePackActiResp_1331050]: { response: { ...ofActivity, msgOptionalPack: [2, MsgOptionalPack] } },
});
export default activityRewards;

declare module '../messages' {
  interface Messages extends Described<typeof activityRewards> {}
}
