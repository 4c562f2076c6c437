/** The daily dungeons. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

const daily = messages({
  /** The reply is also pushed whenever a type's record changes. */
  [ProtoDef.onDailyInfoReq]: {
    request: { type: [1, 'int32'] },
    response: {
      type: [1, 'int32'],
      /** Free attempts left today, and those bought in advance. */
      num: [2, 'int32'],
      /** Attempts that can still be bought today. */
      buyNum: [3, 'int32'],
      /** The next reset, in seconds. */
      time: [4, 'int32'],
      /** The `DailyCfg` ids ever beaten. */
      killTid: [5, 'int32', 'list'],
    },
  },
  /** A fight or a sweep. The record, the reward and the report come before the reply. */
  [ProtoDef.onDailyFightReq]: { request: { tid: [1, 'int32'], isBuy: [2, 'bool'] }, response: {} },
  /** The record follows the reply. */
  [ProtoDef.onDailyBuyReq]: { request: { type: [1, 'int32'], count: [2, 'int32'] }, response: {} },
});
export default daily;

declare module '../messages' {
  interface Messages extends Described<typeof daily> {}
}
