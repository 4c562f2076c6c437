/** The mine war: the single map, the team room, the team map. Times are server seconds. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { Hero } from './heroes';
import { GItem } from './shared';
import { Totem } from './totems';

/**
 * The short view of a mine, for drawing it on a map: it sits in the list of `MsgMapData` and alone
 * in the push of `changedMine`. The guards and the output are not here; `query` fetches those as
 * `MsgMineDetails`. The two records share field names but not numbers, such as `battleTime` under
 * 7 here and 9 there, so their fields cannot be moved into a common group.
 */
export const MsgMineMapData = record('MsgMineMapData', {
  /** The mine's row in the table of its mode. */
  temId: [1, 'int32'],
  /** A player holds the mine. */
  npcDead: [2, 'bool'],
  /** The holder; of a team, its leader. */
  rid: [3, 'int64'],
  head: [4, 'int32'],
  level: [5, 'int32'],
  name: [6, 'string'],
  /** The end of the cool-down after a fight. */
  battleTime: [7, 'int32'],
  /** The last collection. */
  recRewTime: [8, 'int32'],
  /** The end of a new holder's protection. */
  protectTime: [9, 'int32'],
});
/**
 * A type may bear the name of a constant, since TypeScript keeps types and values apart. It is
 * derived from the record, so a field is added or changed in the record alone.
 */
export type MsgMineMapData = Shape<typeof MsgMineMapData>;

/**
 * One map with its mines. It travels in the `map` group, so a first load, a refresh and a jump all
 * deliver the same form.
 */
export const MsgMapData = record('MsgMapData', { mapId: [1, 'int32'], msgMineMapData: [2, MsgMineMapData, 'list'] });
export type MsgMapData = Shape<typeof MsgMapData>;

/**
 * A mine from the occupier's side: the heroes are bare ids here, where `MsgMineDefenseHero`
 * carries a whole `Hero`.
 */
export const MsgMineOccupyData = record('MsgMineOccupyData', {
  temId: [1, 'int32'],
  recRewTime: [2, 'int32'],
  heroList: [3, 'int64', 'list'],
  totemId: [4, 'int32'],
});
export type MsgMineOccupyData = Shape<typeof MsgMineOccupyData>;

/**
 * Wraps the record of the single mode instead of extending it, so `temId` and `heroList` are one
 * level deeper in the team mode. The totem needs its member's id as well, because `totemId` alone
 * does not tell whose it is.
 */
export const MsgMTOccupyData = record('MsgMTOccupyData', {
  msgMineOccupyData: [1, MsgMineOccupyData],
  /** The member whose totem guards the mine. */
  totemRid: [2, 'int64'],
});
export type MsgMTOccupyData = Shape<typeof MsgMTOccupyData>;

const MineHeroAttr = record('MineHeroAttr', { k: [1, 'int32'], v: [2, 'int64'] });

export const MsgMineDefenseHero = record('MsgMineDefenseHero', {
  /** 0 to 5. */
  pos: [1, 'int32'],
  /** Its `hp` is in percent. */
  hero: [2, Hero],
  p: [3, MineHeroAttr, 'list'],
});
export type MsgMineDefenseHero = Shape<typeof MsgMineDefenseHero>;

/**
 * One line-up: a single totem and its heroes. Each hero brings its own `pos`, so read the slot
 * from there and not from the index in the list.
 */
export const MsgMineDefenseRanks = record('MsgMineDefenseRanks', {
  totemId: [1, 'int32'],
  msgMineDefenseHero: [2, MsgMineDefenseHero, 'list'],
});
export type MsgMineDefenseRanks = Shape<typeof MsgMineDefenseRanks>;

/**
 * The full view of one mine. The line-ups are a list, where `MTMemberInfo` holds at most one.
 */
export const MsgMineDetails = record('MsgMineDetails', {
  temId: [1, 'int32'],
  rid: [2, 'int64'],
  name: [3, 'string'],
  level: [4, 'int32'],
  recRewTime: [5, 'int32'],
  /** When the mine is full. */
  rewLimitTime: [6, 'int32'],
  msgMineDefenseRanks: [7, MsgMineDefenseRanks, 'list'],
  /** The output since the last collection. */
  rew: [8, GItem, 'list'],
  battleTime: [9, 'int32'],
  protectTime: [10, 'int32'],
});
export type MsgMineDetails = Shape<typeof MsgMineDetails>;

/**
 * An entry of the battle log, fetched by `logs` or pushed after a robbery. Its `logId` is the
 * handle that `revengeQuery`, `replay` and the revenge requests send back.
 */
export const MsgMineBattleLog = record('MsgMineBattleLog', {
  logId: [1, 'int64'],
  /** The attacker: a role, or a team. */
  attRid: [2, 'int64'],
  enemyHead: [3, 'int32'],
  enemyLevel: [4, 'int32'],
  enemyName: [5, 'string'],
  temId: [6, 'int32'],
  /** Whether the attacker won. */
  win: [7, 'bool'],
  /** `EMineLogType` */
  revenge: [8, 'int32'],
  battleTime: [9, 'int32'],
});
export type MsgMineBattleLog = Shape<typeof MsgMineBattleLog>;

/**
 * A player as the team room shows one: a member, a candidate for an invitation or an applicant.
 * The line-up and the totem are optional, so code that draws a member must cope without them.
 * `power` is an int32 here, but an int64 in `MineTeamInfo`, where it is a threshold and not a
 * player's strength.
 */
export const MTMemberInfo = record('MTMemberInfo', {
  rid: [1, 'int64'],
  nick: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  serverId: [5, 'int32'],
  isReady: [6, 'bool'],
  /** The saved line-up. */
  msgMineDefenseRanks: [7, MsgMineDefenseRanks, 'optional'],
  totem: [8, Totem, 'optional'],
  power: [9, 'int32'],
});
export type MTMemberInfo = Shape<typeof MTMemberInfo>;

/**
 * The leader is marked only by `leaderRid`; the members carry no flag, so find the leader by
 * comparing `rid`.
 */
export const MineTeamInfo = record('MineTeamInfo', {
  teamId: [1, 'int64'],
  leaderRid: [2, 'int64'],
  members: [3, MTMemberInfo, 'list'],
  teamName: [4, 'string'],
  /** The power that a player needs to join. */
  power: [5, 'int64'],
});
export type MineTeamInfo = Shape<typeof MineTeamInfo>;

/**
 * This group and the four after it each take number 1, so no two of them can be spread into one
 * message; further fields start at 2. `as const` keeps the numbers and type names literal, which
 * the derived types depend on.
 */
const mine = { temId: [1, 'int32'] } as const;
const log = { logId: [1, 'int64'] } as const;
const role = { rid: [1, 'int64'] } as const;
const teamId = { teamId: [1, 'int64'] } as const;
/**
 * Optional, so that a message can say that there is no team. `MineTeamDataReq` declares its own
 * `team` under 7, because `teamHeld` already has number 1 there.
 */
const team = { team: [1, MineTeamInfo, 'optional'] } as const;
const lineUp = { heroCode: [1, 'int64', 'list'], totemId: [2, 'int32'] } as const;
/**
 * Fills numbers 1 to 3. A revenge is the same attack with a `logId`, which therefore gets 4 and
 * does not come from the `log` group, whose number 1 would clash with `temId`.
 */
const attack = { ...mine, heroIds: [2, 'int64', 'list'], totemId: [3, 'int32'] } as const;
/**
 * Differs from `attack` only in number 3: the int64 id of a member in place of the int32 id of a
 * totem. The two must not be exchanged.
 */
const teamAttack = { ...mine, heroIds: [2, 'int64', 'list'], totemRid: [3, 'int64'] } as const;

// The numbers of these groups differ, so that one reply can hold several of them.
const held = { msgMineOccupyData: [1, MsgMineOccupyData, 'list'] } as const;
/**
 * Shares number 1 with `held`, which is harmless because no reply spreads both: each mode uses its
 * own.
 */
const teamHeld = { msgMTOccupyData: [1, MsgMTOccupyData, 'list'] } as const;
/**
 * The groups run on from here: 2 and 3 in this one, 4 in `revenges`, 5 in `map`, 6 in
 * `refreshedMap`. The first number free beside all of them is 7, where the replies put `win`,
 * `isOccupy`, `isRevenge` or `team`.
 */
const robs = { surplusRobNum: [2, 'int32'], surplusRobRewNum: [3, 'int32'] } as const;
const revenges = { surplusRevengeRewNum: [4, 'int32'] } as const;
/**
 * A jump answers with this alone; `updateMapTime` comes only with the first load and a refresh.
 */
const map = { msgMapData: [5, MsgMapData] } as const;
const refreshedMap = { ...map, updateMapTime: [6, 'int32'] } as const;

// What both modes describe alike.
const refresh = { request: {}, response: refreshedMap } as const;
/**
 * The details are optional, so a reader must be ready for a reply without them.
 */
const query = { request: mine, response: { msgMineDetails: [1, MsgMineDetails, 'optional'] } } as const;
const logs = { request: {}, response: { logs: [1, MsgMineBattleLog, 'list'] } } as const;
/**
 * Asks by log entry and not by mine, and gets a list under the same name and number that hold a
 * single record in `query`.
 */
const revengeQuery = { request: log, response: { msgMineDetails: [1, MsgMineDetails, 'list'] } } as const;
const replay = { request: log, response: {} } as const;
/**
 * `surplusRobNum` has number 1 here but 2 in `robs`, so this reply cannot be built by spreading
 * `robs`.
 */
const buy = { request: { num: [1, 'int32'] }, response: { surplusRobNum: [1, 'int32'] } } as const;
/**
 * Has no request: the server sends it unasked, with one mine to replace on a map already shown.
 */
const changedMine = { response: { msgMineMapData: [1, MsgMineMapData] } } as const;
/**
 * Names both the new and the old leader, so that a client can update the two members without
 * loading the team again.
 */
const setLeader = { request: role, response: { leaderId: [1, 'int64'], oldLeaderId: [2, 'int64'] } } as const;

/**
 * The entries come in three runs: the single map, the team room, the team map. An entry without
 * `request` is a push, and `MKickOutReq` has no `response`. Both modes use `refresh`, `query`,
 * `logs`, `revengeQuery`, `replay`, `buy`, `changedMine` and `setLeader`, so a change to one of
 * these alters both. The robbery pushes put `log` under 2, and `MineTeamUpdMemberInfoResp` puts
 * `info` there, so none of these three can also take `robs`.
 */
const mineWar = messages({
  [ProtoDef.MineDataReq]: { request: {}, response: { ...held, ...robs, ...revenges, ...refreshedMap } },
  [ProtoDef.MineRefreshMapReq]: refresh,
  [ProtoDef.MineQueryReq]: query,
  [ProtoDef.MineOccupyReq]: { request: attack, response: { ...held, ...robs, win: [7, 'bool'] } },
  [ProtoDef.MineLeaveReq]: { request: mine, response: held },
  [ProtoDef.MineGetRewReq]: { request: mine, response: { msgMineOccupyData: [1, MsgMineOccupyData, 'optional'] } },
  [ProtoDef.MineGetBattleLogReq]: logs,
  [ProtoDef.MineRevengeQueryReq]: revengeQuery,
  [ProtoDef.MineWarReportReq]: replay,
  [ProtoDef.JumpMineMapReq]: { request: mine, response: map },
  [ProtoDef.MineBuyRobNumReq]: buy,
  [ProtoDef.MineRevengeReq]: {
    request: { ...attack, logId: [4, 'int64'] },
    response: { ...held, ...revenges, win: [7, 'bool'], logId: [8, 'int64'] },
  },
  [ProtoDef.MineSendMineBeRobbedResp]: { response: { ...held, log: [2, MsgMineBattleLog, 'optional'] } },
  [ProtoDef.MineSendMineDateResp]: changedMine,

  [ProtoDef.MSaveFightInfoReq]: { request: lineUp, response: { result: [1, 'bool'], power: [2, 'int64', 'optional'] } },
  [ProtoDef.MAutoJoinTeamReq]: { request: {}, response: team },
  [ProtoDef.MCreateTeamReq]: {
    request: { teamName: [1, 'string'], power: [2, 'int64'] },
    response: { ...teamId, member: [2, MTMemberInfo, 'optional'], teamName: [3, 'string'], power: [4, 'int64'] },
  },
  /** Goes to every member. The one who left gets no `team`. */
  [ProtoDef.MLeaveTeamReq]: { request: {}, response: { ...team, leaveRid: [2, 'int64'] } },
  [ProtoDef.MTeamAddMemberResp]: { response: { member: [1, MTMemberInfo, 'optional'] } },
  [ProtoDef.MJoinReq]: { request: teamId, response: team },
  /** Goes to the inviter (`rid`) and to the invited (`friendId`), who has saved a line-up if `isSave`. */
  [ProtoDef.MInviteJoinReq]: {
    request: { ...teamId, friendId: [2, 'int64'] },
    response: { ...teamId, friendId: [2, 'int64'], rid: [3, 'int64'], nick: [4, 'string'], isSave: [5, 'bool'] },
  },
  [ProtoDef.MSetLeaderReq]: setLeader,
  [ProtoDef.MKickOutReq]: { request: role },
  [ProtoDef.MReadyReq]: { request: { isReady: [1, 'bool'] }, response: { ...role, isReady: [2, 'bool'] } },
  [ProtoDef.MInviteInfoReq]: {
    request: { type: [1, 'int32'] },
    response: { type: [1, 'int32'], infos: [2, MTMemberInfo, 'list'] },
  },
  [ProtoDef.MineTeamInfoReq]: {
    request: {},
    response: {
      ...lineUp,
      /** The player's team is on the map. */
      isTeam: [3, 'bool'],
      isSave: [4, 'bool'],
      power: [5, 'int64', 'optional'],
    },
  },
  [ProtoDef.onMTShowTeamReq_1259012]: {
    request: {},
    response: { my: [1, MineTeamInfo, 'optional'], isApply: [2, 'bool', 'optional'] },
  },
  [ProtoDef.onMTAllTeamReq_1259013]: {
    request: {},
    response: { applyAll: [1, MineTeamInfo, 'list'], all: [2, MineTeamInfo, 'list'] },
  },
  [ProtoDef.onMTAllApplyReq_1259014]: { request: {}, response: { all: [1, MTMemberInfo, 'list'] } },
  [ProtoDef.onMTDissolveTeamReq_1259015]: { request: {}, response: {} },
  [ProtoDef.onMTApplyTeamReq_1259016]: { request: teamId, response: teamId },
  [ProtoDef.onMTApplyTeamDisposeReq_1259017]: { request: { ...role, isJoin: [2, 'bool'] }, response: role },
  [ProtoDef.onMTApplyAddResp_1259018]: { response: { all: [1, MTMemberInfo] } },
  [ProtoDef.onMTTeamChatReq_1259019]: { request: teamId, response: {} },

  [ProtoDef.MineTeamDataReq]: {
    request: {},
    response: { ...teamHeld, ...robs, ...revenges, ...refreshedMap, team: [7, MineTeamInfo] },
  },
  [ProtoDef.MineTeamRefreshMapReq]: refresh,
  [ProtoDef.MineTeamQueryReq]: query,
  [ProtoDef.MineTeamOccupyReq]: { request: teamAttack, response: { ...teamHeld, ...robs, isOccupy: [7, 'bool'] } },
  [ProtoDef.MineTeamLeaveReq]: { request: mine, response: teamHeld },
  [ProtoDef.MineTeamGetRewReq]: { request: mine, response: { msgMTOccupyData: [1, MsgMTOccupyData, 'optional'] } },
  [ProtoDef.MineTeamGetBattleLogReq]: logs,
  [ProtoDef.MineTeamRevengeQueryReq]: revengeQuery,
  [ProtoDef.MineTeamWarReportReq]: replay,
  /** Names a mine of the map to show, or the member whose map to show. */
  [ProtoDef.MineTeamJumpMapReq]: { request: { ...mine, rid: [2, 'int64'] }, response: map },
  [ProtoDef.MineTeamBuyRobNumReq]: buy,
  [ProtoDef.MineTeamRevengeReq]: {
    request: { ...teamAttack, logId: [4, 'int64'] },
    response: { ...teamHeld, ...revenges, isRevenge: [7, 'bool'], logId: [8, 'int64'] },
  },
  [ProtoDef.MineTeamChatReq]: {
    request: { text: [1, 'string'] },
    response: { text: [1, 'string'], rid: [2, 'int64'] },
  },
  [ProtoDef.MineTeamCfgSetLeaderReq]: setLeader,
  [ProtoDef.MineTeamUpdFightInfoReq]: { request: lineUp, response: {} },
  [ProtoDef.MineTeamUpdMemberInfoResp]: { response: { ...teamHeld, info: [2, MTMemberInfo] } },
  [ProtoDef.MineTeamDataResp]: { response: team },
  [ProtoDef.MineTeamSendBeRobbedResp]: { response: { ...teamHeld, log: [2, MsgMineBattleLog, 'optional'] } },
  [ProtoDef.MineTeamSendDateResp]: changedMine,
  [ProtoDef.MineTeamSendUpdResp]: { response: { ...teamHeld, ...robs, ...revenges } },
});
export default mineWar;

/**
 * Merges the types of this table into the shared `Messages` interface. It exists for the compiler
 * only; at run time the table is reached through the default export.
 */
declare module '../messages' {
  interface Messages extends Described<typeof mineWar> {}
}
