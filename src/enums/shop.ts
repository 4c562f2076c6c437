/** When the buys of a goods come back: `limit` of `ShopGoodsCfg`. */
export enum ShopLimit {
  None = 0,
  Day = 1,
  Week = 2,
  Ever = 3,
  /** With each refresh of the shop. */
  Round = 4,
  Month = 5,
}

export enum ShopSetting {
  /** The goods that the market guide buys. */
  GuideGoods = 104002,
  GoldTouchAdverts = 189001,
}

/** As the type of a data request. */
export const ALL_SHOPS = 0;
export const SUMMON_SHOP = 8;

/** The super market has one list and one plate for each of its levels. */
export const isMarketList = (type: number): boolean => type > 100 && type < 200;
export const isMarketPlate = (type: number): boolean => type >= 200;
