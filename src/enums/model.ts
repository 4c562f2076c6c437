/** The clips that figures have; the last two are those of totem beasts. */
export enum ModelAniName {
  Idle = 'stand',
  Attack = 'attack',
  Hit = 'hit',
  Win = 'win',
  Die = 'dead',
  Skill = 'skill',
  TT_Idle02 = 'idle02',
  TT_SitIdle = 'sit_idle',
}

/** Where things hang on a figure. */
export enum HangPointName {
  Head = 'Head_point',
  Weapon = 'Hand_R_point',
}

/** The bones that clips leave to the game. */
export enum FreeBone {
  Neck = 'Neck',
  /** The irises. */
  Gaze = 'Gaze',
}
