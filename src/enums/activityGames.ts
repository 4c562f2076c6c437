/** The `rewardStatus` of a task of the dice board or the flip cards. */
export enum EActTaskStatus {
  Open = 1,
  Done = 2,
  /** Every repeat is claimed. */
  Claimed = 3,
}

/** The props that pay for a throw and a flip, unless the activity names others. */
export const DEFAULT_DICE = 19017;
export const DEFAULT_KEY = 19019;

/** The dice board's last position. The start is 0, and the rewards lie between. */
export const BOARD_END = 21;

export const CARD_COUNT = 30;
/** The `type` of a big prize in `LuckTreasureRewardCfg`. */
export const BIG_PRIZE = 2;

export enum ECardState {
  FaceDown = 1,
  Flipped = 2,
}

/** The `con` of the boss's goods. */
export enum EGoodsCondition {
  Level = 1,
  Vip = 2,
}

export enum LotterySetting {
  CostOnce = 620901,
  FullScore = 620902,
  ScorePrize = 620903,
  ScoreOnce = 620904,
  CostTen = 620905,
  ScoreTen = 620906,
}

export const LOTTERY_LOG_LENGTH = 50;
