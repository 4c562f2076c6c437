/** The ladder arena. The shown defence of a player is in `playerCards.ts`. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { FightReport } from './fights';

export const ArenaOpponentInfo = record('ArenaOpponentInfo', {
  id: [1, 'int64'],
  name: [2, 'string'],
  point: [3, 'int32'],
  head: [4, 'int32'],
  rank: [5, 'int32'],
  power: [6, 'int64'],
  level: [7, 'int32'],
  headFrame: [8, 'int32'],
});
export type ArenaOpponentInfo = Shape<typeof ArenaOpponentInfo>;

export const ArenaFightRecordInfo = record('ArenaFightRecordInfo', {
  reportId: [1, 'int64'],
  opponent: [2, ArenaOpponentInfo],
  /** Won, or lost if negative. */
  point: [3, 'int32'],
  time: [4, 'int32'],
  attackId: [5, 'int64'],
  isWin: [6, 'bool'],
});
export type ArenaFightRecordInfo = Shape<typeof ArenaFightRecordInfo>;

/** What a fight did to one player's points: `point` is the change. */
export const GAreanPoint = record('GAreanPoint', { rid: [1, 'int64'], point: [2, 'int32'], currPoint: [3, 'int32'] });
export type GAreanPoint = Shape<typeof GAreanPoint>;

const ladder = messages({
  [ProtoDef.onArenaGetInfoReq_110001]: {
    request: {},
    response: {
      /** Fights of this week. */
      pkCount: [1, 'int32'],
      point: [2, 'int32'],
      /** The claimed week boxes. */
      pkCountBoxIds: [3, 'int32', 'list'],
      power: [4, 'int64'],
      rank: [5, 'int32'],
      opponents: [6, ArenaOpponentInfo, 'list'],
      pkCountToday: [7, 'int32'],
      bestRank: [8, 'int32'],
    },
  },
  [ProtoDef.onArenaGetInfoReq_110002]: { request: {}, response: { ranks: [1, ArenaOpponentInfo, 'list'] } },
  [ProtoDef.onArenaRefreshOpponentInfoReq_110003]: {
    request: {},
    response: { opponents: [1, ArenaOpponentInfo, 'list'] },
  },
  [ProtoDef.onArenaPkReq_110004]: {
    request: { target: [1, 'int64'] },
    response: {
      result: [1, FightReport, 'optional'],
      points: [2, GAreanPoint, 'list'],
      /** A `PkType`. */
      type: [3, 'int32'],
      oldRank: [4, 'int32', 'optional'],
      newRank: [5, 'int32', 'optional'],
      /** Diamonds for a new best rank. */
      gold: [6, 'int32', 'optional'],
    },
  },
  [ProtoDef.onArenaGetPkCountRewardsReq_110005]: {
    request: { boxId: [1, 'int32'] },
    response: { pkCountBoxIds: [1, 'int32', 'list'] },
  },
  [ProtoDef.onArenaGetFightReportReq_110007]: { request: {}, response: { records: [1, ArenaFightRecordInfo, 'list'] } },
  /** Answered by a fight message of the type `Replay`. */
  [ProtoDef.onArenaGetFightReportReq_110008]: { request: { reportId: [1, 'int64'] } },
  [ProtoDef.onArenaGetSeasonReq_110011]: { request: {}, response: { begin: [1, 'int32'], end: [2, 'int32'] } },
  /** The player was attacked. */
  [ProtoDef.onArenaReportRedDotReq_110012]: { response: {} },
});
export default ladder;

declare module '../messages' {
  interface Messages extends Described<typeof ladder> {}
}
