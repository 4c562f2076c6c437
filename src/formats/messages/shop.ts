/** The shops and the gold touch. Costs and rewards are pushed before each reply. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `surBuyNum` is the number of buys left. */
export const MsgGoods = record('MsgGoods', { id: [1, 'int32'], surBuyNum: [2, 'int32'] });
export type MsgGoods = Shape<typeof MsgGoods>;

export const MsgShop = record('MsgShop', {
  type: [1, 'int32'],
  msgGoods: [2, MsgGoods, 'list'],
  /** The next automatic refresh, in seconds; 0 is none. */
  sysUpTime: [3, 'int32', 'optional'],
  /** Free refreshes held, and when the next one is gained. */
  freeNum: [4, 'int32', 'optional'],
  freeUpTime: [5, 'int32', 'optional'],
});
export type MsgShop = Shape<typeof MsgShop>;

const ONE_SHOP = { type: [1, 'int32'] } as const;
const SHOPS = { marketLv: [1, 'int32'], msgShop: [2, MsgShop, 'list'] } as const;

const shop = messages({
  /**
   * Type 0 asks for every shop that the player may enter. Of the super market that is only the `upperType` and the
   * `lowerType` of its level.
   */
  [ProtoDef.onShopDataReq]: { request: ONE_SHOP, response: SHOPS },
  [ProtoDef.onShopBuyGoodsReq]: {
    request: { id: [1, 'int32'], num: [2, 'int32'] },
    response: { msgGoods: [1, MsgGoods] },
  },
  [ProtoDef.onShopFreeUpShopReq]: { request: ONE_SHOP, response: { msgShop: [1, MsgShop] } },
  [ProtoDef.onShopAddFreeNumReq]: {
    request: ONE_SHOP,
    response: { type: [1, 'int32'], freeNum: [2, 'int32'], freeUpTime: [3, 'int32'] },
  },
  /** The reply holds the new level's list and plate. */
  [ProtoDef.onShopUpgradeShopReq]: { request: {}, response: SHOPS },
  [ProtoDef.onShopPayUpShopReq]: { request: ONE_SHOP, response: { msgShop: [1, MsgShop] } },
  [ProtoDef.onShopMarketLvReq]: { request: {}, response: { marketLv: [1, 'int32'] } },

  [ProtoDef.GildingDataResp]: {
    request: {},
    response: {
      surFreeNum: [1, 'int32'],
      /** When the counts are next refreshed, in seconds. */
      freeNumTime: [2, 'int64'],
      surPayNum: [3, 'int32'],
      /** Advertisement boxes already taken. */
      advertRecNum: [4, 'int32'],
    },
  },
  [ProtoDef.FreeRecResp]: { request: {}, response: { surFreeNum: [1, 'int32'] } },
  [ProtoDef.PayRecResp]: { request: {}, response: { surPayNum: [1, 'int32'] } },
  [ProtoDef.AdvMidaRew]: { request: {}, response: { advertRecNum: [1, 'int32'] } },
  [ProtoDef.SendGildingDataResp]: { response: {} },
});
export default shop;

declare module '../messages' {
  interface Messages extends Described<typeof shop> {}
}
