/** The value column of a global setting. */
export enum GCFGType {
  JSON = 'jsonValue',
  STR = 'strValue',
  INT = 'intValue',
  LIST = 'listValue',
  MAP = 'mapValue',
}

/** What a money check shows when the player lacks the cost. */
export enum TipsType {
  NONE = 0,
  /** The resource with its sources. */
  TIPS = 1,
  /** The pop-up that sells the item. */
  PANEL = 2,
}

/** What the role pop-up shows after a tap on a player's head. */
export enum HeadClickType {
  /** The tap does nothing. */
  NONE = -1,
  /** The arena formation, without the social buttons. */
  JJC = 0,
  Normal = 1,
  /** Everything but the chat button. */
  CFriend = 2,
}

/** The look of a list of buttons. */
export enum BtnListType {
  Black = 1,
}

/** The unit of an attribute's value. */
export enum EAttrUnitType {
  Int = 1,
  /** Ten-thousandths, shown as a percentage. */
  Percentage = 2,
}

/** Items that the client knows by name. */
export enum EItemId {
  /** Dungeon supplies: restores health. */
  ITEM_11034 = 11034,
  /** Dungeon supplies: restores energy. */
  ITEM_11035 = 11035,
  /** Dungeon supplies: used on the monster. */
  ITEM_11036 = 11036,
  /** Dungeon supplies: offered when all heroes are down. */
  ITEM_11037 = 11037,
  /** The next five are gifts of the mine. */
  ITEM_10018 = 10018,
  ITEM_10019 = 10019,
  ITEM_10020 = 10020,
  ITEM_10021 = 10021,
  ITEM_10022 = 10022,
}

/** The floating icon of a player who belongs to a team. */
export enum ETeamIconState {
  Full = 1,
  InTeam = 2,
}

/** Names by which code finds an open view. */
export enum EComViewName {
  TeamCopy = 'teamCopyView',
  MineTeamView = 'mineTeamView',
  DungeonView = 'DungeonView',
}
