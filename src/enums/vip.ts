/** The state of a VIP task, of a task group's reward and of a level's reward. */
export enum VipTaskState {
  /** Not reached yet. */
  Go = 0,
  /** The reward can be claimed. */
  Get = 1,
  Got = 2,
}

/** What changed the VIP experience. The first two are also the types of those rewards. */
export enum VipExpSource {
  VipTask = 1810003,
  DailyTask = 1200002,
  VipShop = 1040001,
  Recharge = 1800001,
}
