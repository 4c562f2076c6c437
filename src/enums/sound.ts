/** Column `type` of the sound table. */
export enum SoundTypes {
  Music = 1,
  Sound = 2,
}

/** Column `type1` of the sound table: within a group only one effect plays at a time. */
export enum SoundType1 {
  Guide = 1,
  Battle = 2,
  UI = 3,
  背景 = 4,
}

/** The rows of the sound table that the client names. */
export enum SoundIds {
  /** The rare hero show after a summon. */
  Sound_1000 = 1000,
  /** A button without a sound of its own. */
  Sound_1001 = 1001,
  Sound_1002 = 1002,
  /** A view opens. */
  Sound_1003 = 1003,
  /** The shop's level-up. */
  Sound_1004 = 1004,
  /** The red toast of a server error. */
  Sound_1005 = 1005,
  /** Heroes were resolved. */
  Sound_1006 = 1006,
  /** Hero compose succeeded. */
  Sound_1007 = 1007,
  /** A random name is drawn. */
  Sound_1008 = 1008,
  /** Compose rewards, and rewards with an entry of quality 5 or more. */
  Sound_1009 = 1009,
  /** The fountain's pool is refreshed. */
  Sound_1010 = 1010,
  /** The fountain turns. */
  Sound_1011 = 1011,
  /** An artifact upgrade, or a hero level that is announced. */
  Sound_1012 = 1012,
  /** Any other hero level. */
  Sound_1013 = 1013,
  /** Idle rewards drop in the campaign. */
  Sound_1014 = 1014,
  /** Equipment compose. */
  Sound_1044 = 1044,
  /** Quick exploration. */
  Sound_1055 = 1055,
  /** Inscription compose. */
  Sound_1056 = 1056,
  /** The loading view of a battle appears. */
  Sound_2000 = 2000,
  /** The city. */
  Music_Main = 2001,
  /** Rewards of recharge, first recharge, month card and week gift. */
  Sound_2002 = 2002,
  /** The level reward. */
  Sound_2003 = 2003,
  /** A battle is won. */
  Sound_2007 = 2007,
  /** A battle is lost. */
  Sound_2008 = 2008,
  /** The battle screen. */
  Music_Battle = 2009,
  /** Other rewards. */
  Sound_2010 = 2010,
  /** A unit appears in a battle, or on a road of the super trial. */
  Sound_2011 = 2011,
  /** A shop purchase. */
  Sound_2012 = 2012,
  Sound_2013 = 2013,
  /** The main shop opens. */
  Sound_2014 = 2014,
  Sound_2015 = 2015,
  /** The arena screens. */
  Music_Arena = 2016,
  /** The summon begins. */
  Sound_3005 = 3005,
  /** The summon shows more than one hero. */
  Sound_3006 = 3006,
  /** Every second card of a summon turns. */
  Sound_3007 = 3007,
  Sound_3008 = 3008,
}
