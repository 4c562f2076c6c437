/** The kinds of activities. */
export enum EActivityType {
  LoginActivity = 6001,
  LevelActivity = 6002,
  LimitGift = 6003,
  SeniorSummon = 6004,
  HeroSummon = 6005,
  VoidSummon = 6006,
  HeroMiracle = 6007,
  Rotary = 6009,
  Exchange = 6010,
  ActivityShop = 6011,
  Sanctuary = 6012,
  DayCharge = 6013,
  AccumulativeCharge = 6014,
  LuckyActivity = 6017,
  Drop = 6018,
  WonderfulAct = 6101,
  XGift = WonderfulAct,
  CumulateDayRecharge = 6105,
  IntegralActivity = 6201,
  GrayDwarf = 6202,
  RewardOffer = 6203,
  ComposeHero = 6204,
  ContinuousLogin = 6205,
  CrazyMoon = 6206,
  DailyGift = 6207,
  Expedition = 6208,
  Lottery = 6209,
  BusActBossDamage = 6210,
  HeroUp = 6220,
  Act6222 = 6222,
  Act6223 = 6223,
  Act6230 = 6230,
  Deposit = 6240,
  Act6254 = 6254,
}

/** Single activities. */
export enum EActivityID {
  LevelAct = 6002001,
  ContinuousLogin = 6205001,
  CrazyMoon = 6206001,
  Accumulate = 6014001,
  LuckyHeroes = 6017001,
}

/** Keys in the `value` column of `BusActCfg`. */
export enum EActValueType {
  /** The text that describes the activity. */
  LangId = 'lan',
  /** The text of its rules, where `LangId` is their title. */
  RulesLangId = 'lan1',
  MailId = 'mail',
  /** Number of rounds. */
  Turn = 'turn',
  /** The meaning of these three depends on the kind. */
  Param = 'param',
  Mail1 = 'mail1',
  Mail2 = 'mail2',
}

/** When an activity's red point shows. */
export enum EActRedType {
  /** Only as the kind decides. */
  Logic = 0,
  /** Also as the server says, until the activity is opened after a login. */
  FristLogin = 1,
  /** Also until the player has opened the activity once. */
  LogicAndLogin = 2,
}

/** The `type` in the `time` column of `BusActCfg`. */
export enum EActTimeType {
  /** Periods follow each other without end. */
  Repeating = 1,
  /** One period, counted from the account's creation. The client opens and closes it by itself. */
  FromCreation = 5,
}

/** What a list of activities is chosen by. */
export enum EGetActListType {
  /** By the row's `type`. */
  ByActType = 1,
  /** By the row's `funType`. */
  ByMainUIType = 2,
}

/** Where a main-screen button stands: from 11 on, in the campaign. */
export enum EAcButtonPos {
  Left = 1,
  Right = 2,
  Top = 3,
  Top2 = 4,
  Top2Two = 5,
  Top2Three = 6,
  BattleTop = 11,
  BattleRight = 12,
}

/** A reward for time online. */
export enum EOnlineRewardType {
  Received = 1,
  /** Its `time` says from when it can be collected. */
  Unlocked = 2,
  Lock = 3,
}

/** Rows of `BraManIntelCfg`. */
export enum EIntegralType {
  BRAIntegral = 1,
  DLDIntegral = 2,
  /** The row for completing all others. */
  CompleteAll = 3,
  MINEIntegral = 4,
}

/** Rows of `BusActEquipCfg`. */
export enum EGrayDwarfType {
  Normal = 1,
  /** The player chooses a suit first, and with it the rewards. */
  Suit = 2,
}

/** A reward that the player claims. */
export enum EActTierState {
  Unreached = 0,
  Ready = 1,
  Claimed = 2,
}

/** The `type` of a row in the tables of camps' heroes, bounties, daily recharges and daily gifts. */
export enum EActRowType {
  Single = 1,
  /** The reward for all the others. */
  Overall = 2,
}

/** Rows of `ExpedActCfg`. */
export enum EExpedRowType {
  Overall = 1,
  Stage = 2,
}

/** Rows of `BusActComposeHeroCfg`. */
export enum EComposeGoal {
  Compose = 1,
  Awaken = 2,
}

/** Rows of `StarUpRewardCfg`. */
export enum EStarUpGoal {
  HighestStar = 1,
  Copies = 2,
}

/** The steps of the daily gifts' track. */
export const DAILY_GIFT_STEPS = 7;

/** Activities with lower ids are templates: the server sends their rows at run time, not in the tables' archive. */
export const FIRST_TABLE_ACTIVITY = 100_000;
