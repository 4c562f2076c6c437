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

/** What a VIP task asks for. The last number of its `value` is the target; a number before it is named here. */
export enum VipGoal {
  RoleLevel = 1,
  /** The level of the highest hero. */
  HeroLevel = 2,
  /** Heroes of at least a star. */
  HeroesOfStar = 3,
  Power = 4,
  CollectIdle = 5,
  Summon = 6,
  /** Victories in a `BattleType`. */
  Wins = 7,
  /** The amount spent of a kind of goods. */
  Spend = 8,
  /** The last campaign stage that is won, as its id. */
  Stage = 20,
  /** What all heroes wear, in pieces. */
  EquipmentWorn = 41,
  ArtifactsWorn = 42,
  CrystalsOpened = 43,
  /** Pieces made in the smithy. */
  Forge = 44,
}
