/** How a view is put on the view stack. */
export enum PopEnum {
  /** Not on the pop-up layer: menus and the top bar. */
  Null = 0,
  /** A base view over the whole screen, closed by force only. */
  FULLMAP = 1,
  /** Over the whole screen, without menus or mask; stays visible under pop-ups. */
  Full = 2,
  /** As `Full`, but an ordinary pop-up hides it. */
  FullNoTop = 3,
  /** An ordinary pop-up with back button and mask, fitted between the menu bars. */
  Comm = 4,
  /** The view below stays visible. */
  Tips = 5,
  /** A small pop-up between the menu bars; a tap beside it does not close it. */
  Small = 6,
  /** A tip over the whole screen, never scaled. */
  FullTips = 7,
}

/** The tab bar of a tabbed window. */
export enum TabType {
  normal = 0,
  top = 1,
  /** Tabs on a border above the content, which slides in. */
  borderTop = 2,
}

/** Where the view stack places a view. */
export enum PopPosEnum {
  Null = 0,
  Center = 1,
  Bottom = 2,
}

/** Whether a view inside a tabbed window shrinks with the screen. */
export enum AdaptEnum {
  Comm = 0,
  NoScale = 1,
}

/** Automatic pop-ups, shown one at a time. Lower values come first. */
export enum PanelType {
  None = -1,
  LvUp = 0,
  /** A rare hero that was won. */
  StarHeroShow = 1,
  Reward = 2,
  VipLevelUp = 3,
  NewFunc = 4,
  ShowFstCharge = 5,
  TriggerGift = 6,
  SevenLogin = 7,
  /** Idle earnings wait. */
  HangUpPop = 8,
  HangUpReward = 9,
  /** Of the quiz. */
  AnswerResult = 10,
  CrazyMoonRew = 11,
  GrowthFund = 12,
  PanelMax = 13,
}
