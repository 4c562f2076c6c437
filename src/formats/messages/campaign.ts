/** The campaign: its stages, idle earnings and rankings. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem } from './shared';

export const ThresholdRewState = record('ThresholdRewState', {
  /** The stage to pass. */
  id: [1, 'int32'],
  state: [2, 'int32'],
});
export type ThresholdRewState = Shape<typeof ThresholdRewState>;

export const ThresholdRankItem = record('ThresholdRankItem', {
  rid: [1, 'int64'],
  rank: [2, 'int32'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  name: [5, 'string'],
  /** The player's stage. */
  value: [6, 'int32'],
  isPass: [7, 'bool'],
  headFrame: [8, 'int32'],
});
export type ThresholdRankItem = Shape<typeof ThresholdRankItem>;

export const ThresholdFriend = record('ThresholdFriend', {
  rid: [1, 'int64'],
  head: [2, 'int32'],
  headFrame: [3, 'int32'],
  level: [4, 'int32'],
  name: [5, 'string'],
  /** The stage on which the player stands. */
  value: [6, 'int32'],
  /** 1 a friend, 2 of the same guild, 3 both. */
  relationship: [7, 'int32'],
});
export type ThresholdFriend = Shape<typeof ThresholdFriend>;

const campaign = messages({
  [ProtoDef.onHangUpInfo]: {
    response: {
      /** The frontier. */
      mainLineId: [1, 'int32'],
      hangUpId: [2, 'int32'],
      /** When the store was settled last, in milliseconds. */
      rewardExpTime: [3, 'int64'],
      accumulateRewards: [4, GItem, 'list'],
      /** The idle time that the store holds, up to `rewardExpTime`. The client adds the time since then. */
      accumulateSeconds: [5, 'int32'],
      isPass: [6, 'bool'],
      maxHangId: [7, 'int32'],
      thresholdRewState: [8, ThresholdRewState, 'list'],
    },
  },
  [ProtoDef.onHangUp]: { request: { mainLineId: [1, 'int32'] }, response: {} },
  /** Collecting and fighting end with a new `onHangUpInfo`. */
  [ProtoDef.onHangUpGiveCoin]: { request: {} },
  [ProtoDef.onHangUpFight]: { request: {} },
  [ProtoDef.getRankItemsReq]: { request: {}, response: { items: [1, ThresholdRankItem, 'list'] } },
  [ProtoDef.ThresholdRewRecResp]: {
    request: { id: [1, 'int32'] },
    response: { thresholdRewState: [1, ThresholdRewState] },
  },
  [ProtoDef.ThresholdChapListResp]: {
    request: { chapId: [1, 'int32'] },
    response: { chapId: [1, 'int32'], list: [2, ThresholdFriend, 'list'] },
  },
});
export default campaign;

declare module '../messages' {
  interface Messages extends Described<typeof campaign> {}
}
