/** The one push by which the server shows every reward. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem } from './shared';

export const RewardItem = record('RewardItem', {
  item: [1, GItem],
  /** More about it, by the kind of reward. */
  content: [2, 'string', 'optional'],
  /** Its place among the others. */
  order: [3, 'int32', 'optional'],
});
export type RewardItem = Shape<typeof RewardItem>;

const rewards = messages({
  [ProtoDef.onAwardShowResp]: {
    response: {
      awards: [1, RewardItem, 'list'],
      /** A `RewardType`. */
      type: [2, 'int32'],
      params: [3, 'string', 'optional list'],
      /** The sender's name, if a player gave it. */
      sendRname: [4, 'string', 'optional'],
    },
  },
});
export default rewards;

declare module '../messages' {
  interface Messages extends Described<typeof rewards> {}
}
