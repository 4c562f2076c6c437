/** The lists of the replay gallery. An entry's own kind is one of the first four. */
export enum EVideo {
  JJCCross = 1,
  Sociaty,
  Friend,
  JJCArena,
  WeekTop,
  Collection,
  Owner,
}

export const MAX_COLLECTED = 30;
export const SHARE_PAUSE_SECONDS = 10;
export const DAILY_LIKES_SETTING = 140001;
export const DEFAULT_DAILY_LIKES = 3;
