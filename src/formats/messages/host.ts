/** What concerns the host: play-time limits, notices of the device, advertisements and sharing. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';
import { GItem } from './shared';

const advOnline = {
  /** How many were claimed. */
  recNum: [1, 'int32'],
  rew: [2, GItem, 'list'],
  /** When the next one can be claimed, in server seconds. */
  cdTime: [3, 'int32'],
} as const;

const host = messages({
  [ProtoDef.RolePlayTimeResp]: {
    response: {
      /** In minutes. */
      playtime: [1, 'int32', 'optional'],
      isCertified: [2, 'int32', 'optional'],
      loginType: [3, 'int32', 'optional'],
      isHoliday: [4, 'int32', 'optional'],
      isPop: [5, 'int32'],
      msg: [6, 'string'],
      timestamp: [7, 'int64', 'optional'],
      sign: [8, 'string', 'optional'],
    },
  },
  [ProtoDef.RolePushMessage]: {
    response: {
      id: [1, 'int32'],
      /** Fills the placeholders of the text. */
      filter: [2, 'string', 'list'],
    },
  },
  [ProtoDef.ShareDotReq]: {
    request: {
      dotType: [1, 'int32'],
      event: [2, 'int32'],
      tid: [3, 'int32'],
      imgId: [4, 'int32'],
      channel: [5, 'string'],
      platform: [6, 'string'],
    },
    hasNoReply: true,
  },
  [ProtoDef.AdvOnlineData]: { request: {}, response: advOnline },
  [ProtoDef.AdvLevelUpRew]: { request: {}, response: {} },
  [ProtoDef.AdvOnlineRew]: { request: {}, response: advOnline },
});
export default host;

declare module '../messages' {
  interface Messages extends Described<typeof host> {}
}
