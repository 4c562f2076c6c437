/** Offers for real money. The payment itself goes through the platform; its results arrive as these pushes. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `tid` is a `RechargeCfg` id. */
export const RechargeInfo = record('RechargeInfo', { tid: [1, 'int32'], isFirst: [2, 'bool'] });

export const FirstRechargeInfo = record('FirstRechargeInfo', {
  /** The tier, by the `charge` of its `TotalChargeCfg` row. */
  charge: [1, 'int32'],
  /** The days claimed. */
  reward: [2, 'int32', 'optional list'],
  /** Days logged in since the tier was reached. */
  day: [3, 'int32'],
});
export type FirstRechargeInfo = Shape<typeof FirstRechargeInfo>;

/** `state` is 1 once the growth fund has paid the row. */
export const MsgFundRew = record('MsgFundRew', { id: [1, 'int32'], state: [2, 'int32'] });
export type MsgFundRew = Shape<typeof MsgFundRew>;

export const MsgPrivilegeGoods = record('MsgPrivilegeGoods', {
  goodsId: [1, 'int32'],
  buyNum: [2, 'int32'],
  endTime: [3, 'int32'],
});
export type MsgPrivilegeGoods = Shape<typeof MsgPrivilegeGoods>;

/** A triggered gift. `id` is a `SparkGiftCfg` id. */
export const MsgPackData = record('MsgPackData', { id: [1, 'int32'], buyNum: [2, 'int32'], triggerTime: [3, 'int32'] });
export type MsgPackData = Shape<typeof MsgPackData>;

/** `day` is the days left, and negative while the card is not active. */
export const MonthCard = record('MonthCard', { tid: [1, 'int32'], day: [2, 'int32'], isFirst: [3, 'bool'] });
export type MonthCard = Shape<typeof MonthCard>;

export const MsgGoldCardData = record('MsgGoldCardData', { activation: [1, 'bool'], surplusRecNum: [2, 'int32'] });

export const LimitedFundsInfo = record('LimitedFundsInfo', {
  type: [1, 'int32'],
  /** The days claimed. */
  dayReward: [2, 'int32', 'optional list'],
  /** The highest day that may be claimed now. */
  day: [3, 'int32'],
});
export type LimitedFundsInfo = Shape<typeof LimitedFundsInfo>;

const TIERS = { list: [1, RechargeInfo, 'list'] } as const;
const GROWTH_FUND = { open: [1, 'bool'], msgFundRew: [2, MsgFundRew, 'list'] } as const;
const PRIVILEGE = { msgPrivilegeGoods: [1, MsgPrivilegeGoods, 'optional'] } as const;
const GIFTS = { msgPackData: [1, MsgPackData, 'list'], triggerNum: [2, 'int32'] } as const;
const GIFT_ID = { id: [1, 'int32'] } as const;
const FUND_DAY = { type: [1, 'int32'], day: [2, 'int32'] } as const;

const offers = messages({
  [ProtoDef.RechargeInfoResp]: { request: {}, response: TIERS },
  [ProtoDef.UpdRechargeResp]: { response: TIERS },
  /** `chargeSum` is all that the player has paid, in yuan. */
  [ProtoDef.FirstChargeInfoResp]: {
    request: {},
    response: { list: [1, FirstRechargeInfo, 'list'], chargeSum: [2, 'int64'] },
  },
  /** The player has paid for something. */
  [ProtoDef.UpdFirstChargeResp]: { response: { tid: [1, 'int32'] } },
  [ProtoDef.RechargeFirstRewardResp]: { request: { charge: [1, 'int32'], day: [2, 'int32'] }, response: {} },

  [ProtoDef.FundDataResp]: { request: {}, response: GROWTH_FUND },
  [ProtoDef.SendFundRechargeResp]: { response: GROWTH_FUND },

  [ProtoDef.PrivilegeDataReq]: { request: {}, response: { msgPrivilegeGoods: [1, MsgPrivilegeGoods, 'list'] } },
  /** Only for goods that cost game currency. */
  [ProtoDef.PrivilegeBuy]: { request: { goodsId: [1, 'int32'] }, response: PRIVILEGE },
  [ProtoDef.privilegeRefresh]: { response: PRIVILEGE },

  [ProtoDef.TriggerGiftReq]: { request: {}, response: GIFTS },
  /** The client never sends it. */
  [ProtoDef.PackExpireReq]: { request: GIFT_ID, response: GIFT_ID },
  /** New or changed gifts. */
  [ProtoDef.TriggerGiftUpdateResp]: { response: GIFTS },
  [ProtoDef.TriggerGiftDeletResp]: { response: GIFT_ID },

  [ProtoDef.MonthCardInfoResp]: { request: {}, response: { card: [1, MonthCard, 'list'] } },
  /** Also pushed after a purchase; `type` is a `GoldCardNews`. */
  [ProtoDef.onGoldCardReq]: { request: {}, response: { msgGoldCardData: [1, MsgGoldCardData], type: [2, 'int32'] } },

  /** `infos` lists the bought tiers. Also pushed after a purchase. */
  [ProtoDef.LimitedFundsInfoReq]: {
    request: {},
    response: { infos: [1, LimitedFundsInfo, 'list'], startTime: [2, 'int32'], rmb: [3, 'int32'] },
  },
  [ProtoDef.LimitedFundsRewardReq]: { request: FUND_DAY, response: FUND_DAY },
});
export default offers;

declare module '../messages' {
  interface Messages extends Described<typeof offers> {}
}
