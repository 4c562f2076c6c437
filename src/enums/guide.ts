/** The guides: rows of `GuideCfg`. */
export enum GuideId {
  ChangeName = 1,
  SummonHero = 2,
  BattleHandle = 3,
  PassGift = 4,
  Template = 5,
  HeroHandle = 6,
  HangUpGift = 7,
  TeamFight = 8,
  OnlineGift = 9,
  Sign = 10,
  EquipCompose = 11,
  Market = 12,
  FastExp = 13,
  Vip = 14,
  Vip_LvUp = 15,
  Vip_HeroStar = 16,
  Vip_HeroWearRelic = 17,
  Vip_HeroWearCrystal = 18,
  Vip_HangUpPass = 19,
  Vip_HeroWearEquip = 20,
  Vip_HeroLvUp = 21,
  DailyFB = 22,
  JJC = 23,
  DailyTask = 24,
  Tower = 25,
  GuideTalk = 101,
  PSP = 105,
  Totem = 110,
  Guild = 115,
  YuanZheng = 120,
  WorldBoss = 125,
  TeamCopy = 130,
  Dungeon = 135,
  JobTask = 140,
  TeamTask = 145,
  FailUpgrade = 150,
  HeroLvUp = 155,
  TaskRoad = 160,
}

/** Each guide's first step: a row of `GuideStepCfg`. Later steps count upward from it. */
export enum GuideStepBeginId {
  ChangeName = 1795,
  SummonHero = 1005,
  BattleHandle = 1065,
  PassGift = 1125,
  Template = 1155,
  HeroHandle = 1190,
  HangUpGift = 1270,
  TeamFight = 1295,
  OnlineGift = 1350,
  Sign = 1365,
  EquipCompose = 1395,
  Market = 1425,
  FastExp = 1490,
  Vip = 1525,
  Vip_LvUp = 1565,
  Vip_HeroStar = 1580,
  Vip_HeroWearRelic = 1585,
  Vip_HeroWearCrystal = 1610,
  Vip_HangUpPass = 1635,
  Vip_HeroWearEquip = 1650,
  Vip_HeroLvUp = 1675,
  DailyFB = 1695,
  JJC = 1720,
  DailyTask = 1745,
  Tower = 1765,
  GuideTalk = 1000,
  PSP = 1810,
  Totem = 1825,
  Guild = 1850,
  YuanZheng = 1870,
  WorldBoss = 1905,
  TeamCopy = 1925,
  Dungeon = 1945,
  JobTask = 1965,
  TeamTask = 2005,
  FailUpgrade = 2050,
  HeroLvUp = 2070,
  TaskRoad = 2105,
}

export enum GuideType {
  /** A mask leaves only the target open. */
  Force = 1,
  /** A touch beside the target ends the guide. */
  UnForce = 2,
}

/** What lets a guide start. */
export enum GuideStartType {
  /** The role's level is at least `start`. */
  Level = 1,
  /** The campaign is beyond stage `start`. */
  GuanKa = 2,
  /** Never. */
  VipTask = 3,
  /** At least `start` heroes are owned. */
  HeroNum = 4,
  /** At least `start` heroes stand in the campaign's formation. */
  TeamNum = 5,
  /** The VIP level is at least `start`. */
  VipLevel = 7,
  /** A campaign battle was lost. */
  BattleFail = 8,
  /** The group of the current VIP task is beyond `start`. */
  TaskRoad = 9,
}

/** What one item of a guide's script does. */
export enum GuideTypeEunm {
  Empty = 0,
  /** The guide figure speaks. */
  Talk = 1,
  /** A node of a view is to be touched. */
  View = 2,
  /** Goes back from a view. */
  Return = 3,
  /** Closes all views. */
  Close = 4,
  OpenView = 5,
  Notify = 6,
  /** As `View`, for views outside the view stack. */
  UnPopView = 7,
  /** Calls a method of a view. */
  Func = 8,
  /** Milliseconds. */
  Wait = 11,
  /** Goes back one view (0) or closes all. */
  AutoClose = 12,
  /** Opens a page of the main menu. */
  SwitchMenu = 13,
  /** Scrolls the city to the building of a function. */
  ShowBuild = 14,
  /** Goes on at one step or another: see `GuideCheckEvent`. */
  Check = 21,
}

/** What a `Check` item asks. */
export enum GuideCheckEvent {
  /** Is this view open? */
  View = 1,
  /** Are there pop-ups below the current view? */
  Popup = 2,
  /** Is this part of the main menu shown? */
  MainMenu = 3,
  /** Does the bag show this tab? */
  BagTab = 4,
  /** Are these steps finished? */
  Step = 5,
  /** Does this method of the view say yes? */
  ViewFun = 6,
  /** Is no view open? Else the guide stops and starts again later. */
  GuideCondi = 7,
}

/** Where the guide figure stands. */
export enum GuideModelShow {
  /** The figure stays where it is. */
  None = 0,
  Left = 1,
  Right = 2,
}

/** What a player has done in a guided step: the body of `EEvent.doFinishGuide`. */
export enum GuideFinsType {
  RoleRenameSucc = 1,
  ViewReturn = 2,
  MainMenuSwich = 3,
  BuildZhaoHuan = 4,
  MatrixCommon = 5,
  MatrixHigh = 6,
  MatrixSelect = 7,
  HeroRewardSure = 8,
  HangUpFight = 9,
  HangUpFast = 10,
  HangUpGive = 11,
  BattleSetSelect = 12,
  BattleSetMove = 13,
  BattleSetFight = 14,
  BattleResultSure = 15,
  BagPieceTab = 16,
  BagComposeNode = 17,
  BagHeroNode = 18,
  ItemTipsSure = 19,
  CallNumViewSure = 20,
  ComposeRewardSure = 21,
  HeroUpLvSure = 22,
  HeroEquipTab = 23,
  HeroEquipNode = 24,
  HeroEquipSelect = 25,
  EquipTipsSure = 26,
  FastExpSure = 27,
  ShopMainBuy = 28,
  OnlineGift = 29,
  InfoDialogSure = 30,
  AwardTipsSure = 31,
  BattleOpenHalo = 32,
  MainSignItem = 33,
  BuildShop = 34,
  SignGet = 35,
  MainTopVip = 36,
  ActVipTaskTab = 37,
  VipTaskGet = 38,
  GuideWordClose = 39,
}
