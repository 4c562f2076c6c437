export enum EMineType {
  Crystal = 1,
  Gold = 2,
  Silver = 3,
  Copper = 4,
  Iron = 5,
}

/** Fields of the mine's messages: what the player has left of the day. */
export enum EMineNumType {
  S_RobNum = 'surplusRobNum',
  S_RobRewNum = 'surplusRobRewNum',
  S_RegeRewNum = 'surplusRevengeRewNum',
}

export enum EMineGameType {
  SingleMine = 1,
  TeamMine = 2,
}

/** Tabs of a team mine's chat. */
export enum EMineCTabType {
  Chat = 1,
  Seek = 2,
}

/** Revenge, in the battle log. */
export enum EMineLogType {
  UnRevenge = 0,
  /** Can be taken. */
  Revenge = 1,
  Revenged = 2,
}

/** Red points. */
export enum EMineRedType {
  Chat_Arrow = 10000001,
  /** Arrow and tab are red together. */
  Chat_Tab = Chat_Arrow,
  MineRecordKey = 10000002,
}

/** Global settings of the single mode (`S_`) and of the team mode (`T_`). Cool-downs are in seconds. */
export enum MineSetting {
  /** A robber's share of a crystal mine's stock, in ten-thousandths. The other four kinds follow it. */
  S_MineGDP_1 = 115003,
  S_BuyTimesCost = 115008,
  S_RefreshMapCD = 115010,
  S_BattleProtectCD = 115011,
  S_LastUnlockVip = 115015,
  S_FreeCount = 115016,
  S_RebRewLimit = 115017,
  S_RegeRewLimit = 115018,
  S_LogLimit = 115019,
  S_ChallengeCD = 115020,
  S_CarEmptyCD = 115021,
  S_MonsterPower = 115023,

  /** The heroes that each member gives to an attack. */
  T_PlayerSetHeroNum = 115101,
  /** The heroes of a member's saved line-up. */
  T_SelectHeroLimit = 115102,
  T_TeamMemberCount = 115103,
  T_FreeCount = 115104,
  T_RebRewLimit = 115105,
  T_RegeRewLimit = 115106,
  T_LogLimit = 115107,
  T_BuyTimesCost = 115108,
  T_InvitePopRemoveCD = 115109,
  T_InviteFriendCD = 115110,
  T_BattleProtectCD = 115111,
  T_ChallengeCD = 115112,
  T_MineGDP_1 = 115115,
  T_RefreshMapCD = 115121,
  T_CarEmptyCD = 115127,
  T_MonsterPower = 115132,
}

/** Whom a team's leader can invite. */
export enum MineInviteType {
  Friends = 1,
  Guild = 2,
}

export const MINE_RECRUIT_SECONDS = 60;
export const MAX_MINE_TEAM_NAME = 8;
/** As `totemRid`: no member's totem fights. */
export const NO_TOTEM_OWNER = -1;
