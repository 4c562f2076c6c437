/** Ids of the bounty board's settings. */
export enum BountySetting {
  DailyCount = 105001,
  NormalItem = 105002,
  AdvancedItem = 105003,
  /** Diamonds for each unlocked task. */
  RefreshPrice = 105006,
  /** Pinned, running and finished tasks together. */
  MaxLocked = 105007,
  /** A refresh asks before it discards a task of this star. */
  WarningStar = 105009,
  PrivilegeProps = 105011,
  /** Items add no task beyond this many unlocked ones. */
  MaxUnlocked = 113207,
}

export enum BountyUseType {
  Normal = 1,
  Advanced = 2,
}

export enum BountyState {
  NotStarted = 0,
  Running = 1,
  Finished = 2,
}

export enum BountyConditionType {
  /** At least this star. */
  Star = 1,
  Camp = 2,
  Job = 3,
}
