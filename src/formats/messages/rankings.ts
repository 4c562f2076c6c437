/** The level ranking and the milestones. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const GRankRole = record('GRankRole', {
  rid: [1, 'int64'],
  head: [2, 'int32'],
  level: [3, 'int32'],
  name: [4, 'string'],
  headFrame: [5, 'int32'],
});
export type GRankRole = Shape<typeof GRankRole>;

const GLevelRank = record('GLevelRank', { role: [1, GRankRole], rank: [2, 'int32'] });

/** A player who has reached a milestone. */
export const GHistoryRank = record('GHistoryRank', {
  role: [1, GRankRole, 'optional'],
  /** Of `ListRewardCfg`. */
  id: [2, 'int32'],
  /** 0 until the viewer has claimed the reward. */
  status: [3, 'int32'],
  time: [4, 'int32'],
});
export type GHistoryRank = Shape<typeof GHistoryRank>;

/** A milestone is named by the `type` and the `value` of its row. */
const MILESTONE = { type: [1, 'int32'], subtype: [2, 'int32'] } as const;
const TYPES = { type: [1, 'int32', 'list'] } as const;

const rankings = messages({
  [ProtoDef.onGetLvRank]: { request: {}, response: { ranks: [1, GLevelRank, 'list'] } },
  /** The first player of each milestone that somebody has reached. */
  [ProtoDef.onHistoryRank]: { request: TYPES, response: { ...TYPES, ranks: [2, GHistoryRank, 'list'] } },
  [ProtoDef.onHistoryRankRoles]: { request: MILESTONE, response: { ...MILESTONE, ranks: [3, GHistoryRank, 'list'] } },
  [ProtoDef.onHistoryRankRew]: { request: MILESTONE, response: { ...MILESTONE, result: [3, 'int32'] } },
  /** The types that have something to claim. */
  [ProtoDef.onHistoryRankRed]: { response: TYPES },
});
export default rankings;

declare module '../messages' {
  interface Messages extends Described<typeof rankings> {}
}
