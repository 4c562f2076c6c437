/** The heart that a friend has sent: the `receive` of a friend's record. */
export enum HeartState {
  None = 0,
  Waiting = 1,
  Received = 2,
}

/** Ids of global settings. */
export enum FriendSetting {
  MaxFriends = 182_001,
  MaxBlackList = 182_002,
  DailyHearts = 182_004,
  HeartProp = 182_007,
}

/** The summon that a good-news entry tells of. */
export enum LuckySummon {
  Normal = 1,
  Senior = 2,
  Heart = 3,
  Void = 4,
}

/** In place of an applicant's id: every applicant. */
export const ALL_APPLICANTS = -1;
