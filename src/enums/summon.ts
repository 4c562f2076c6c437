export enum SummonHeroType {
  COMMON = 1,
  HIGH = 2,
  /** The high summon, paid in diamonds. */
  DIAMOND = 3,
  LOVE = 4,
  Dir = 5,
}

export enum SummonHeroTimes {
  ONCE = 1,
  TEN = 10,
}

/** `type` of the records. */
export enum SummonPool {
  Normal = 1,
  High = 2,
  Love = 3,
}

/** Ids of global settings. */
export enum SummonSetting {
  HighRedPointLevel = 102003,
  HighBonus = 102208,
  DirectedBonus = 103003,
  ReplaceCamps = 103004,
  ReplaceStars = 103005,
  ReplacePrices = 103006,
  /** For each kind of draw by itself; negative for no cap. */
  DailyCap = 902001,
}

/** The settings that hold the price of one draw and of ten. */
export type Prices = readonly [once: number, ten: number];

export const priceSetting = ([once, ten]: Prices, count: number): number =>
  count === SummonHeroTimes.ONCE ? once : ten;

export const SUMMON_PRICES: Record<SummonHeroType, Prices> = {
  [SummonHeroType.COMMON]: [102101, 102102],
  [SummonHeroType.HIGH]: [102201, 102202],
  [SummonHeroType.DIAMOND]: [102203, 102204],
  [SummonHeroType.LOVE]: [102301, 102302],
  [SummonHeroType.Dir]: [103001, 103002],
};

/** The settings of free draws: the hours until the next one, and how many can be held. */
export const FREE_DRAWS = {
  normal: { hours: 102103, most: 102105 },
  high: { hours: 102206, most: 102209 },
} as const;
