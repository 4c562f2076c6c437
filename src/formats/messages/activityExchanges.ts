/** The activities that trade: shop, holiday exchange, drop exchange, forge and sanctuary. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `surplus` is the number of units left; -1 is no limit. */
const STOCK = { id: [1, 'int32'], surplus: [2, 'int32'] } as const;
/**
 * Takes field number 1, so whatever is spread next to it has to start at 2. `as const` keeps the
 * numbers and type names as literals; without it they would widen, and the field types could not
 * be derived from them.
 */
const ACTIVITY = { activityId: [1, 'int32'] } as const;
/**
 * Buying 3 units of row 7 in activity 12 is `{ activityId: 12, id: 7, num: 3 }`, under the field
 * numbers 1, 2 and 3.
 */
const PURCHASE = { ...ACTIVITY, id: [2, 'int32'], num: [3, 'int32'] } as const;
/**
 * Serves as request and as reply of `SanctuaryExchangeReq`, so a field added here appears in both
 * directions.
 */
const SACRIFICE = { ...ACTIVITY, id: [2, 'int32'], heroCode: [3, 'int64', 'list'] } as const;

/**
 * Shares `STOCK` with `MsgConvertActiGoods`: a change to those fields alters both records.
 */
export const MsgShopActiGoods = record('MsgShopActiGoods', STOCK);
export type MsgShopActiGoods = Shape<typeof MsgShopActiGoods>;

export const MsgConvertActiGoods = record('MsgConvertActiGoods', STOCK);
export type MsgConvertActiGoods = Shape<typeof MsgConvertActiGoods>;

/**
 * Counts upwards, unlike `ExchangeCell`, which holds the times that are left.
 */
export const BAActivityDropBuy = record('BAActivityDropBuy', { tid: [1, 'int32'], count: [2, 'int32'] });
export type BAActivityDropBuy = Shape<typeof BAActivityDropBuy>;

export const ExchangeCell = record('ExchangeCell', { id: [1, 'int32'], leftTimes: [2, 'int32'] });
export type ExchangeCell = Shape<typeof ExchangeCell>;

export const Exchange = record('Exchange', { id: [1, 'int32'], isExchange: [2, 'bool'] });
export type Exchange = Shape<typeof Exchange>;

/**
 * The data replies of shop and holiday exchange hold just the list, so a handler cannot read from
 * them which activity they belong to; the purchase replies repeat `activityId`. The drop exchange
 * calls its activity `aid`, and in its info reply that field is number 2, because `buy` has 1.
 * Field numbers belong to one message and cannot be carried over by name.
 */
const activityExchanges = messages({
  [ProtoDef.ShopActiDataReq]: { request: ACTIVITY, response: { msgShopActiGoods: [1, MsgShopActiGoods, 'list'] } },
  [ProtoDef.BuyShopActiReq]: {
    request: PURCHASE,
    response: { ...ACTIVITY, msgShopActiGoods: [2, MsgShopActiGoods, 'optional'] },
  },
  [ProtoDef.ConvertActiDataReq]: {
    request: ACTIVITY,
    response: { msgConvertActiGoods: [1, MsgConvertActiGoods, 'list'] },
  },
  [ProtoDef.BuyConvertActiReq]: {
    request: PURCHASE,
    response: { ...ACTIVITY, msgConvertActiGoods: [2, MsgConvertActiGoods, 'optional'] },
  },
  [ProtoDef.onBAActivityDropInfoReq_1358001]: {
    request: { aid: [1, 'int32'] },
    response: { buy: [1, BAActivityDropBuy, 'list'], aid: [2, 'int32'] },
  },
  /** The bought counts follow the reply. */
  [ProtoDef.onBAActivityDropBuyReq_1358002]: {
    request: { aid: [1, 'int32'], tid: [2, 'int32'], count: [3, 'int32'] },
    response: {},
  },
  [ProtoDef.GrayDwarfInfoReq]: { request: ACTIVITY, response: { ...ACTIVITY, cells: [2, ExchangeCell, 'list'] } },
  /** `select` is the suit, from 0; -1 for a plain recipe. */
  [ProtoDef.GrayDwarfExchangeReq]: {
    request: { ...ACTIVITY, id: [2, 'int32'], select: [3, 'int32'] },
    response: { ...ACTIVITY, id: [2, 'int32'], leftTimes: [3, 'int32'] },
  },
  [ProtoDef.SanctuaryActiInfoReq]: { request: ACTIVITY, response: { ...ACTIVITY, exchanges: [2, Exchange, 'list'] } },
  /** `heroCode` names the heroes requirement by requirement. */
  [ProtoDef.SanctuaryExchangeReq]: { request: SACRIFICE, response: SACRIFICE },
});
export default activityExchanges;

declare module '../messages' {
  interface Messages extends Described<typeof activityExchanges> {}
}
