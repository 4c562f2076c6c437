/** What a play-time message asks for. */
export enum PlayTimeNotice {
  /** The player's real name. */
  RealName = 1,
  Reminder = 2,
  /** The allowed time is over. */
  Logout = 3,
}
