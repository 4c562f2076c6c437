/** What a list is filtered by. */
export enum TypeSort {
  None = 0,
  /** Camp. */
  Team = 1,
  Job = 2,
  /** Quality. */
  Color = 3,
  Star = 4,
  /** Inscription. */
  Ming = 5,
  /** The album of skins. */
  HeroSkinTuJian = 6,
  WarSpirit = 7,
  /** The album of war spirits. */
  WarSpiritTuJian = 8,
  WarSpiritPart = 9,
}

/** A hero in a material picker. */
export enum ESelectMaterial {
  STATE_LOCK = 1,
  /** Stands in the arena's defence. */
  STATE_FIRGHT = 2,
  STATE_CAN_SELECT = 3,
  STATE_SELECTED = 10,
}

/** What a common button looks like: its colour, and the size of its picture. */
export enum ButtonState {
  Yellow = 'yellow',
  YellowSmall = 'yellow_small',
  Blue = 'blue',
  BlueSmall = 'blue_small',
  Red = 'red',
  RedSmall = 'red_small',
  Gray = 'gray',
  GraySmall = 'gray_small',
}

/** The ground of a pop-up's title. */
export enum PopTitleState {
  Normal = 'normal',
  Style1 = 'style1',
}

/** The lines beside a section's title. */
export enum SplitType {
  Yellow = 'yellow',
  Gray = 'gray',
}
