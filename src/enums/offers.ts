/** The `type` of a `SparkGiftCfg` row: what triggers the gift. */
export enum TriggerGType {
  Grow = 1,
  Level = 2,
  Time = 3,
}

/** How the days of a fund are listed. */
export enum EFundListType {
  /** The highlighted days, without claim state. */
  ShowRewards = 1,
  /** All days with their claim state. */
  List = 2,
  /** All days, without claim state. */
  Preview = 3,
}

/** The `type` of a gold card message. */
export enum GoldCardNews {
  None = 0,
  Bought = 1,
  Renewed = 2,
}

/** Ids of `GlobalCfg`. */
export enum OfferSetting {
  FundSaleDays = 160001,
  FirstChargeLevels = 180103,
  FirstAdShowings = 180104,
  GiftDiscountSeconds = 180401,
  MaxGrowGifts = 180404,
  GrowGiftDiscountSeconds = 180501,
  MaxQueuedCoupons = 330001,
}

/** Each first-charge tier pays on so many days. */
export const FIRST_CHARGE_DAYS = 3;
/** A month card pays on so many days. */
export const CARD_DAYS = 30;

export const discountSettingOf = (type: TriggerGType): OfferSetting =>
  type === TriggerGType.Grow ? OfferSetting.GrowGiftDiscountSeconds : OfferSetting.GiftDiscountSeconds;
