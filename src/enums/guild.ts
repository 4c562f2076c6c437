/** A member's post: a row of `SociatyPostCfg`. */
export enum GuildPosition {
  President = 1,
  Official = 2,
  Member = 3,
}

/** The rights of a post: columns of `SociatyPostCfg`, 1 grants. */
export enum GuildPermiss {
  Appoint = 'appoint',
  Demotion = 'demotion',
  KickOut = 'kickOut',
  Notice = 'notice',
  Recruit = 'recruit',
  JoinLevel = 'joinLevel',
  FixName = 'fixName',
  FixFlag = 'fixFlag',
  Dismiss = 'dismiss',
  Appy = 'appy',
  Retire = 'retire',
}

/** A boss stage; 0 is locked. */
export enum GuildRiskBossType {
  /** Can be challenged. */
  Unlock = 1,
  /** Killed: the ranking of damage opens instead. */
  Kill = 2,
}

export enum GuildSkillType {
  Warrior = 1,
  Master = 2,
  Minister = 3,
  Assassin = 4,
  KnightErrant = 5,
}

/** A side in the guild battle. */
export enum GuildTeamType {
  Myself = 1,
  Enemy = 2,
}

/** The phase of the guild battle. */
export enum GuildBattleState {
  /** Too few guilds applied. */
  UnOpen = 0,
  ActivityEnd = 1,
  Fighting = 2,
  FightEnd = 3,
  Apply = 4,
}

/** Panels that an update refreshes while they are open, and opens otherwise. */
export enum GuildPanelFlog {
  Apply = 1,
  Battle = 2,
  Task = 3,
}

/** The league of a guild in the guild battle: a row of `SociatyMathCfg`. */
export enum GuildLevel {
  Bronze = 1,
  Silver = 2,
  Platinum = 3,
  /** The top: there is nothing to rise to. */
  King = 4,
}

/** What a place in the league leads to. Its text's id is 5000141 and the value. */
export enum GuildMatchRise {
  UpLevel = 1,
  KeepLevel = 2,
  ReduceLevel = 3,
}

/** Buildings of the guild. Their nodes' names end in the value. */
export enum GuildIconType {
  Donate = 1,
  Task = 2,
  Hall = 3,
  Skill = 4,
  Explore = 5,
  Shop = 6,
  Risk = 7,
  Contend = 8,
}

/** A treasury box. */
export enum GuildTreasuryType {
  Received = 0,
  /** Expired. */
  Overdue = -1,
  CanReceive = 1,
}

/** What the server asks to load again. */
export enum GuildLoadType {
  Battle = 1,
  Task = 2,
}

/** Red points. The server sends those from 1 to 11; the others are made of them. */
export enum GuildRedPointType {
  /** Red when any other is. */
  GUILD_MAIN_ICON = 100000,
  /** Red when one of `GUILD_BATTLE_RED`, `GUILD_BATTLE_BOX` and `GUILD_BATTLE_APPLY` is. */
  GUILD_BATTLE = 100001,
  JOIN_GUILD = 1,
  APPLY_JOIN_GUILD = 2,
  GUILD_SKILL = 3,
  GUILD_BATTLE_RED = 4,
  GUILD_RISK = 5,
  GUILD_TREASURE = 6,
  GUILD_DONATE = 7,
  GUILD_MISSION = 8,
  GUILD_BATTLE_BOX = 9,
  GUILD_BATTLE_APPLY = 10,
  GUILD_BOD_BOX = 11,
}

/** The `status` of a red point's push. */
export enum GuildRedStatus {
  Show = 0,
  Withdraw = 1,
}

export enum GuildListType {
  Joinable = 1,
  Ranking = 2,
}

/** The answer to an application. */
export enum GuildAnswer {
  Accept = 0,
  Refuse = 1,
}

/** The hall's list from which a member's card was opened. */
export enum GuildHandleViewFrom {
  HomePage = 'GuildHandleViewFrom.HomePage',
  Manage = 'GuildHandleViewFrom.Manage',
}

/** What the text editor edits. */
export enum GuildInputType {
  Notice = 'GuildInputTips.Notice',
}

/** Where a row of guild buttons stands. */
export enum EGuildBtnPos {
  MenuTop = 1,
  BattleBottom = 2,
}

/** Keys of `GlobalCfg`. */
export enum GuildSetting {
  NameLength = 500_002,
  NoticeLength = 500_003,
  TreasuryPurchases = 500_006,
  BoxClaims = 500_007,
  FoundingPrice = 501_001,
  FoundingVip = 501_002,
  RenamePrice = 501_004,
  /** How long a president must be away before an impeachment can begin. */
  AbsenceHours = 501_005,
  RenameCard = 501_008,
  MaxAutoJoinLevel = 501_011,
  SkillResetPrice = 504_001,
}

/** The pause between two recruitment calls. */
export const RECRUIT_PAUSE_SECONDS = 60;
/** The row of `SociatyRechargeCfg` that the treasury sells. */
export const TREASURY_OFFER = 1;
