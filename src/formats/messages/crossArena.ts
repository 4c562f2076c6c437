/** The cross-server arena. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GAreanPoint } from './ladder';
import { ArenaFormationInfo } from './shared';

export const AthleteInfo = record('AthleteInfo', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  level: [3, 'int32'],
  head: [4, 'int32'],
  power: [5, 'int64'],
  serverId: [6, 'string'],
  /** A row of `CharIconCfg`, or a hero's card. */
  modelId: [7, 'int32'],
  point: [8, 'int32'],
  factionName: [9, 'string'],
});
export type AthleteInfo = Shape<typeof AthleteInfo>;

/** A match. `win` and `reportId` have an entry for each fight. A player without an opponent has 0 as `b`. */
export const AthletePairsInfo = record('AthletePairsInfo', {
  a: [1, 'int64'],
  b: [2, 'int64'],
  win: [3, 'int64', 'list'],
  reportId: [4, 'int64', 'list'],
});
export type AthletePairsInfo = Shape<typeof AthletePairsInfo>;

/** A round; `type` is its `JJCCrossType`. */
const GroupInfo = record('GroupInfo', { pairs: [1, AthletePairsInfo, 'list'], type: [2, 'int32'] });

/** A bracket. */
export const ArenaPromotedViewInfo = record('ArenaPromotedViewInfo', {
  users: [1, AthleteInfo, 'list'],
  groupInfos: [2, GroupInfo, 'list'],
});
export type ArenaPromotedViewInfo = Shape<typeof ArenaPromotedViewInfo>;

/** The slots of the three teams are numbered from 0 to 17. */
export const ArenaFormation3v3WrapInfo = record('ArenaFormation3v3WrapInfo', {
  formations: [1, ArenaFormationInfo, 'list'],
});
export type ArenaFormation3v3WrapInfo = Shape<typeof ArenaFormation3v3WrapInfo>;

export const ArenaTimeItem = record('ArenaTimeItem', {
  type: [1, 'int32'],
  begin: [2, 'int64'],
  end: [3, 'int64'],
});
export type ArenaTimeItem = Shape<typeof ArenaTimeItem>;

export const ArenaKing4Proto = record('ArenaKing4Proto', {
  rid: [1, 'int64'],
  rank: [2, 'int32'],
  name: [3, 'string'],
  level: [4, 'int32'],
  power: [5, 'int64'],
  head: [6, 'int32'],
  /** As in `AthleteInfo`. */
  modelId: [7, 'int32'],
  serverId: [8, 'string'],
});
export type ArenaKing4Proto = Shape<typeof ArenaKing4Proto>;

export const ArenaCrossPreMatchRankItem = record('ArenaCrossPreMatchRankItem', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  head: [3, 'int32'],
  point: [4, 'int32'],
  power: [5, 'int64'],
  rank: [6, 'int32'],
  level: [7, 'int32'],
  vip: [8, 'int32'],
});
export type ArenaCrossPreMatchRankItem = Shape<typeof ArenaCrossPreMatchRankItem>;

/** `athlete` is the opponent, `point` the change of the own points. */
export const CrossArenaChallengeLog = record('CrossArenaChallengeLog', {
  athlete: [1, AthleteInfo],
  point: [2, 'int32'],
  attackId: [3, 'int64'],
  reportId: [4, 'int64'],
  time: [5, 'int32'],
  isWin: [6, 'bool'],
});
export type CrossArenaChallengeLog = Shape<typeof CrossArenaChallengeLog>;

const ArenaGuessTarget = record('ArenaGuessTarget', {
  athlete: [1, AthleteInfo],
  guessTimes: [2, 'int32'],
  total: [3, 'int32'],
});

const REPLAY = { request: { reportId: [1, 'int64'] } } as const;

const crossArena = messages({
  [ProtoDef.onArenaCrossGetGroupInfoReq_261001]: {
    request: { id: [1, 'int32'] },
    response: { id: [1, 'int32'], viewInfos: [2, ArenaPromotedViewInfo] },
  },
  /** Answered by a 261001 message with the king bracket. */
  [ProtoDef.onArenaCrossGetKingInfoReq_261002]: { request: {} },
  /** The reports follow as pushes. */
  [ProtoDef.onArenaCrossPreMatchFightReq_261004]: {
    request: { targetId: [1, 'int64'], heroIds: [2, 'int64', 'list'], totemIds: [3, 'int32', 'list'] },
    response: { points: [1, GAreanPoint, 'list'] },
  },
  [ProtoDef.onArenaCrossPreMatchGetInfoReq_261005]: {
    request: {},
    response: {
      point: [1, 'int32'],
      winNum: [2, 'int32'],
      lostNum: [3, 'int32'],
      /** Free challenges left. */
      challengeNum: [4, 'int32'],
      oppoents: [5, AthleteInfo, 'list'],
    },
  },
  [ProtoDef.onArenaCrossPreMatchGetRankReq_261006]: {
    request: {},
    response: { items: [1, ArenaCrossPreMatchRankItem, 'list'], rank: [2, 'int32'] },
  },
  [ProtoDef.onArenaCrossPreMatchRefreshReq_261007]: {
    request: {},
    response: { opponet: [1, AthleteInfo, 'list'] },
  },
  [ProtoDef.onArenaCrossDeployFormation3v3Req_261008]: {
    request: { heroIds: [1, 'int64', 'list'], totemIds: [2, 'int32', 'list'], type: [3, 'int32'] },
    response: {},
  },
  [ProtoDef.onArenaGetAthleteFormation3V3Req_261010]: {
    request: { rid: [1, 'int64'], type: [2, 'int32'] },
    response: { rid: [1, 'int64'], formation: [2, ArenaFormation3v3WrapInfo, 'optional'], type: [3, 'int32'] },
  },
  [ProtoDef.onArenaGuessReq_261011]: { request: { target: [1, 'int64'], type: [2, 'int32'] }, response: {} },
  /** `phase` is the number of a season; 0 asks for the latest. */
  [ProtoDef.onArenaGetKing4Req_261012]: {
    request: { phase: [1, 'int32'] },
    response: { phase: [1, 'int32'], king4: [2, ArenaKing4Proto, 'list'] },
  },
  [ProtoDef.onArenaGetGuessInfoReq_261013]: {
    request: {},
    response: {
      total: [1, 'int32'],
      king16: [2, ArenaGuessTarget, 'list'],
      guessTarget: [3, 'int64'],
      guessType: [4, 'int32'],
    },
  },
  [ProtoDef.onArenaGetTimeInfoReq_261014]: {
    request: {},
    response: { state: [1, 'int32'], items: [2, ArenaTimeItem, 'list'] },
  },
  [ProtoDef.onArenaGetGroupInfoReq_261015]: { request: {}, response: { groupId: [1, 'int32'] } },
  [ProtoDef.onCrossArenaReportReq_261016]: REPLAY,
  [ProtoDef.onCrossArenaKingFormationReq_261018]: {
    request: { rid: [1, 'int64'], seasonId: [2, 'int32'] },
    response: { rid: [1, 'int64'], formation: [2, ArenaFormation3v3WrapInfo, 'optional'] },
  },
  [ProtoDef.onCrossArenaBeChallengeLogReq_261019]: {
    request: {},
    response: { logs: [1, CrossArenaChallengeLog, 'list'] },
  },
  [ProtoDef.onCrossArenaPreMatchReportReq_261020]: REPLAY,
});
export default crossArena;

declare module '../messages' {
  interface Messages extends Described<typeof crossArena> {}
}
