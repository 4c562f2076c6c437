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

export enum AnchorTypeEunm {
  Center = 0,
  Zero = 1,
  Head = 2,
  Foot = 3,
}
