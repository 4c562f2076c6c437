export enum CarnivalSetting {
  /** A list whose first entry is the price of one level. */
  LevelPrice = 620603,
  /** The pass experience that comes with the high privilege. */
  HighPrivilegeExp = 620605,
}

export enum CarnivalTab {
  Rewards = 0,
  Tasks = 1,
  Shop = 2,
}

/** What a claim asks for, and the marks that it leaves on a level. A level without claims has the one mark 0. */
export enum CarnivalClaim {
  All = 0,
  Free = 1,
  Advanced = 2,
}

export enum CarnivalPrivilege {
  None = 0,
  Normal = 1,
  High = 2,
}

export enum CarnivalTaskGroup {
  Daily = 1,
  Weekly = 2,
  Period = 3,
}

export enum CarnivalTaskStatus {
  Unfinished = 0,
  Claimable = 1,
  Claimed = 2,
}

/** What the purchase limit of a goods counts over. */
export enum CarnivalLimit {
  None = 0,
  Day = 1,
  Week = 2,
  Month = 3,
  Period = 4,
}

/** What opens a goods: `conValue` is a level, or a privilege (0 for either). */
export enum CarnivalGoodsCondition {
  None = 0,
  Level = 1,
  Privilege = 2,
}
