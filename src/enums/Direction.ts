/** The way from one place of a grid to the next. */
export enum Direction {
  RightDown = 1,
  Down = 2,
  LeftDown = 3,
  Left = 4,
  LeftUp = 5,
  Up = 6,
  RightUp = 7,
  Right = 8,
}

/** The point of a node by which it is placed. */
export enum AnchorTypeEunm {
  Center = 0,
  /** The upper left corner. */
  Zero = 1,
  /** The middle of the upper edge. */
  Head = 2,
  /** The middle of the lower edge. */
  Foot = 3,
}
