/** Ids of the towers' global settings. */
export enum TowerSetting {
  FloorsAbove = 108_005,
  /** Negative shows every floor. */
  FloorsBelow = 108_006,
  MaxEnergy = 108_007,
  EnergyPrice = 108_009,
  /** Below this role level, unused energy lights the red point. */
  RedBelowLevel = 108_010,
  FirstClearBadges = 108_302,
}

export enum TowerType {
  Endless = 0,
  Eternity = 1,
}

/** Of a clearance reward of the endless tower. */
export enum ClearanceState {
  Unreached = 0,
  Claimable = 1,
  Claimed = 2,
}

/** What another player on a floor is to the viewer. */
export enum ClimberType {
  Friend = 1,
  GuildMember = 2,
}

/** Of an eternity level. With all of them it can be swept. */
export const MAX_STARS = 3;
