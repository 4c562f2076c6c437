/** The state of a daily or weekly task, an achievement, and a task of the boot camp. */
export enum TaskState {
  Open = 0,
  Claimable = 1,
  Claimed = 2,
}

/** `ActiveTaskCfg.type`. */
export enum TaskPeriod {
  Daily = 1,
  Weekly = 2,
}

// The goals of the four tables of tasks. A row's last number is its target; a comment tells what a first one means.

/** `ActiveTaskCfg.typeId`. */
export enum PeriodGoal {
  Login = 1,
  SignIn = 2,
  CollectIdle = 3,
  /** 0 for normal summons, 1 for high ones. */
  Summon = 4,
  GoldTouch = 5,
  QuickExplore = 6,
  Purchase = 7,
  SendHeart = 8,
  /** The `BattleType`, or 0 for any. */
  Fight = 9,
  Forge = 10,
  GuildDonation = 11,
  Wish = 12,
  HeroResolve = 13,
  TowerFight = 14,
  DailyTasks = 15,
  /** Counts the other claimed tasks of its list. */
  AllDone = 100,
}

/** `AchieveCfg.typeId`. */
export enum AchieveGoal {
  RoleLevel = 1,
  Power = 2,
  Login = 3,
  /** The least star. */
  HeroesOfStar = 4,
  /** The least level. */
  HeroesOfLevel = 5,
  TowerFloor = 6,
  Forge = 7,
  /** The summon's function id. */
  Summon = 8,
  Friends = 9,
  /** The `BattleType`, or 0 for any. */
  Wins = 10,
  /** The kind of goods. */
  Spend = 11,
  Stage = 12,
  /** The wishing pool's function id. */
  Wish = 13,
  /** The star that is reached. */
  StarUps = 16,
}

/** `TrainingCampCfg.type`. */
export enum CampGoal {
  Stage = 1,
  TowerFloor = 2,
  RoleLevel = 3,
  /** The least level. */
  HeroesOfLevel = 4,
  /** The least star. */
  HeroesOfStar = 5,
  EquipmentWorn = 6,
  /** 1 for normal summons, 2 for high ones, 4 for the void. */
  Summon = 7,
  Forge = 8,
  /** 1 for the common pool, 2 for the rare one. */
  Wish = 9,
}

/** `SevenTargetTaskCfg.type`. */
export enum TargetGoal {
  Login = 1,
  RoleLevel = 2,
  Power = 3,
  /** The least level. */
  HeroesOfLevel = 4,
  /** The least star. */
  HeroesOfStar = 5,
  Summon = 6,
  Forge = 7,
  /** The `BattleType`. */
  Wins = 8,
  QuickExplore = 9,
  Wish = 10,
  Stage = 20,
  TowerFloor = 25,
}

/** The state of a seven-day target. */
export enum TargetStatus {
  Open = 1,
  Claimable = 2,
  Claimed = 3,
}

/** The targets can be reached on the first seven days; claims and the shop stay open for one more. */
export const TARGET_TASK_DAYS = 7;
export const TARGET_EVENT_DAYS = 8;

/** The state of a day's free or paid sign-in reward. */
export enum SignState {
  Claimed = 1,
  Claimable = 2,
  Locked = 3,
}

export const SIGN_ROUND_DAYS = 30;

/** The setting with the length of the dark walker's event, in days. */
export const DARK_WALK_DAYS = 370001;
/** The `type` of the dark walker's final reward; 1 to 3 are the missions. */
export const DARK_WALK_FINAL = 4;

/** The dark walker's missions ask for the rewards of this stage, this login day and this achievement. */
export const DarkWalkMission = { stage: 10310, loginDay: 2, achievement: 29005 } as const;

/** The card of the hero who joins at the end. */
export const DARK_WALKER = 6460105;
