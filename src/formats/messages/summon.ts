/** The summon, its bad-luck ranking and the void array. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `time` is in milliseconds. */
export const SummonRecordInfo = record('SummonRecordInfo', {
  time: [1, 'int64'],
  name: [2, 'string'],
  cardId: [3, 'int32'],
});
export type SummonRecordInfo = Shape<typeof SummonRecordInfo>;

export const GSummonHeroBadLuckRank = record('GSummonHeroBadLuckRank', {
  rid: [1, 'int64'],
  rank: [2, 'int32'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  name: [5, 'string'],
  /** Draws in a row without a five-star hero. */
  value: [6, 'int32'],
  headFrame: [7, 'int32'],
});
export type GSummonHeroBadLuckRank = Shape<typeof GSummonHeroBadLuckRank>;

/** Costs, heroes and the reward come before the reply; the new summon info follows it. */
const draw = { request: { count: [1, 'int32'] }, response: {} } as const;

const summon = messages({
  [ProtoDef.SummonHeroGetInfo]: {
    request: {},
    response: {
      nFreeCount: [1, 'int32'],
      /** The start of the wait for the next free draw, in milliseconds. */
      nTimeStamp: [2, 'int64'],
      hFreeCount: [3, 'int32'],
      hTimeStamp: [4, 'int64'],
      hPoint: [5, 'int32'],
      /** Today's draws. */
      normalCount: [6, 'int32'],
      hightCount: [7, 'int32'],
      loveCount: [8, 'int32'],
      /** High draws, and high ten-draws, ever made. */
      totalHight: [9, 'int32'],
      tenHightNum: [10, 'int32'],
    },
  },
  [ProtoDef.SummonNormalHero]: draw,
  [ProtoDef.SummonHighHero]: draw,
  [ProtoDef.SummonLoveHero]: draw,
  [ProtoDef.SummonGetRecord]: {
    request: { type: [1, 'int32'] },
    response: {
      type: [1, 'int32'],
      selfRecords: [2, SummonRecordInfo, 'list'],
      serverRecords: [3, SummonRecordInfo, 'list'],
    },
  },
  [ProtoDef.SummonHeroBadLuckRankResp]: {
    request: {},
    response: { ranks: [1, GSummonHeroBadLuckRank, 'list'], value: [2, 'int32'] },
  },
  [ProtoDef.SummonXKInfo]: { request: {}, response: { dirCount: [1, 'int32'] } },
  [ProtoDef.SummonDirHero]: {
    request: { count: [1, 'int32'], dirType: [2, 'int32'] },
    response: { dirCount: [1, 'int32'] },
  },
  /** The replacement that waits to be saved or cancelled, if any. */
  [ProtoDef.HeroGetReplaceHeroResp]: {
    request: {},
    response: { heroId: [1, 'int64', 'optional'], cardId: [2, 'int32', 'optional'] },
  },
  [ProtoDef.SummonHeroReplace]: {
    request: { oldHeroId: [1, 'int64'] },
    response: { oldHeroId: [1, 'int64'], newCardId: [2, 'int32'] },
  },
  /** The changed hero is pushed before the reply. */
  [ProtoDef.SummonReplaceSave]: { request: {}, response: {} },
  [ProtoDef.HeroCancelReplaceReq]: { request: {} },
});
export default summon;

declare module '../messages' {
  interface Messages extends Described<typeof summon> {}
}
