export const TEAM_SIZE = 3;
export const RECRUIT_PAUSE_SECONDS = 60;

/** Whom a captain invites. */
export enum InviteKind {
  Friends,
  Guild,
}

/** Why the team popup is opened. */
export enum TeamInfoKind {
  /** A ranked or recorded team. */
  Look,
  Fight,
  /** A team that has invited the player. */
  Inviter,
}
