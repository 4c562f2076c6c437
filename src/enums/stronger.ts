/** In place of a jump: the way leads to the screen below the become-stronger window. */
export const JUMP_BACK = 231001;

export enum GrowthKind {
  Level = 1,
  Rank = 2,
  Star = 3,
  Equipment = 4,
  Crystal = 5,
  Artifact = 6,
  GuildSkills = 7,
}
