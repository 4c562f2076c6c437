/** Why something is shared. */
export enum ShareDotType {
  other = 1,
  Invite = 2,
}

/** What became of a share. */
export enum ShareDotEvent {
  /** The invitation screen was shown. */
  View = 1,
  BtnClick = 2,
  ShareSucc = 3,
  /** Somebody followed the link; the platform counts that. */
  ShareLoginSucc = 101,
}

export enum ShareSetting {
  /** An inviter can be bound only below this role level. */
  BindLevelCap = 121002,
  /** A share that comes back sooner does not count. */
  LeastShareMs = 121003,
  ShareReward = 121004,
}

/** Whose reward a `ShareRewardCfg` row is: the inviter's, or the invited player's. */
export enum EShareRewradType {
  Invate = 1,
  BeInvited = 2,
}

export enum EShareTaskType {
  Level = 1,
  Vip = 2,
  StarHero = 3,
}

export enum EShareState {
  Uncomplete = 0,
  /** Claimable. */
  Complete = 1,
  Received = 2,
}
