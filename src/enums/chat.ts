export enum ChatType {
  System = 1,
  World = 2,
  /** All servers. */
  Server = 3,
  /** The guild. */
  Faction = 4,
  Team = 5,
  Friend = 6,
  /** Runs over the screen, and may show among the system's lines. */
  ChatNotice = 7,
}
