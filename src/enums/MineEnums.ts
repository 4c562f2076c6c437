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
