export enum ChatType {
  System = 1,
  World = 2,
  /** All servers. */
  Server = 3,
  /** The guild. */
  Faction = 4,
  Team = 5,
  Friend = 6,
  /** The scrolling notice, which may also show among the system's lines. */
  ChatNotice = 7,
}

/** The `subtype` of a line in the guild channel. */
export enum GuildChannel {
  Own = 0,
  Recruit = 1,
}

/** The `subtype` of a line in the team channel. */
export enum TeamChannel {
  Recruit = 0,
  Dungeon = 2,
  Mine = 3,
  Arena = 4,
}

/** The `type` of a `MessageCfg` row. Rows of any other kind get no special treatment. */
export enum ChatTemplateType {
  HeroShare = 1,
  TeamCopy = 2,
  VideoShare = 3,
  /** These two tell a battle's outcome. The player named in the first segment sees them only after the battle. */
  BattleNews1 = 8,
  BattleNews2 = 9,
  OnLineAnswer = 11,
  SendCoupon = 12,
  GetCoupon1 = 13,
  GetCoupon2 = 14,
  OGift = 15,
  OHeart = 16,
  MineTeam = 17,
  JJCTeam = 18,
  GuildRecruit = 90,
}

/** The `channel` of a `MessageCfg` row. The server alone decides by it. */
export enum ChatTemplateChannel {
  World = 1,
  Union = 2,
  All = 3,
  Custom = 4,
}

/** The kinds of recruitment whose red point the player can mute. */
export enum RecruitKind {
  Guild = 1,
  Dungeon = 2,
  Mine = 3,
  Arena = 4,
}

/** To whom a prop is given. */
export enum GiftTarget {
  Guild = 1,
  /** The partner of the private chat. */
  Partner = 2,
  /** A friend or guild member picked from a list. */
  Picked = 3,
}

/** The `type` of a `LimAnsCfg` row. */
export enum QuestionType {
  Written = 1,
  Choice = 2,
}

/** The `type` of a scrolling notice. */
export enum NoticeType {
  Default = 0,
  BackOffice = 1,
  /** Made by the client from a chat line. */
  Chat = -9999,
}
