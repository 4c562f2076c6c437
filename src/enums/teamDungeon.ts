/** Constants of the team dungeon that client and server share. */
export const TEAM_SIZE = 3;
export const HEROES_PER_MEMBER = 2;
export const PICK_SLOTS = TEAM_SIZE * HEROES_PER_MEMBER;
export const PICK_SECONDS = 300;
export const CALL_SECONDS = 5;

/** Ids in `GlobalCfg`. */
export enum TeamSetting {
  HirePrice = 114002,
  RewardPrice = 114003,
  ApplySeconds = 114008,
  RefusedSeconds = 114009,
}
