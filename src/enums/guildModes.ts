/** Ids of `GlobalCfg` that the guild's modes read on both sides. */
export enum GuildModeSetting {
  MissionFights = 500_009,
  WarAttacks = 505_002,
  WarDefences = 505_014,
  /** A list: the diamonds for each of the day's adventure fights. */
  RiskPrices = 506_001,
  RiskRepairPrice = 506_002,
  /** The first of five cards that stand on the mission's empty places. */
  MissionFiller = 506_008,
  FatigueHours = 507_002,
  FatigueMax = 507_003,
}

/** The box of an adventure stage, for one player. */
export enum RiskBoxState {
  Locked = 0,
  Claimable = 1,
  Claimed = 2,
}

/** What an adventure box holds: the number of its `boxReward` column. */
export enum RiskBoxKind {
  Luxury = 1,
  Middle = 2,
  Common = 3,
}

export const STAGES_PER_CHAPTER = 5;
export const WAR_ROUNDS = 6;
/** A band of the hunt's ranking whose worst rank lies above this has no end. */
export const LAST_BAND_RANK = 999_999;
