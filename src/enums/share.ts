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
