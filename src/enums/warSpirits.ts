import type { Prices } from './summon';

export const WAR_SPIRIT_PARTS = [1, 2, 3, 4] as const;
export const WAR_SPIRIT_MAX_STAR = 3;

export const RISK_CHAPTER_STAGES = 10;
export const RISK_STAGE_STARS = 3;
export const RISK_CHAPTER_STARS = RISK_CHAPTER_STAGES * RISK_STAGE_STARS;

export enum WarSpiritSetting {
  /** The currency of which resolving refunds a part, and that part in percent. */
  Refund = 186105,
  NextChapterStars = 186106,
  FightPrice = 186108,
  FightsToBuy = 186109,
  /** Diamonds, by the number of locked attributes. */
  LockFees = 186110,
  OneDrawItems = 186111,
  TenDrawsItems = 186112,
  OneDrawDiamonds = 186113,
  TenDrawsDiamonds = 186114,
  /** Grades of prizes, by the number of draws. */
  Guarantee = 186116,
  PrizePreview = 186117,
}

/** The grade of `WarSpiritSetting.Guarantee` that is promised to the player. */
export const GUARANTEED_GRADE = 3;

export enum PrayType {
  Once = 0,
  Ten = 1,
}

/** The settings with each prayer's price, by type: items, and diamonds for a player who lacks those. */
export const PRAY_PRICES: readonly [items: Prices, diamonds: Prices] = [
  [WarSpiritSetting.OneDrawItems, WarSpiritSetting.TenDrawsItems],
  [WarSpiritSetting.OneDrawDiamonds, WarSpiritSetting.TenDrawsDiamonds],
];

/** Where a piece's tips were opened. */
export enum WarSpiritFrom {
  Worn = 0,
  Bag = 1,
  Album = 2,
  Choice = 3,
  Anywhere = 4,
  Shop = 5,
  OtherHero = 6,
}
