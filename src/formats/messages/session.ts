/** The connection, the login, and the replies that any request can get. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

const session = messages({
  /** Events of the connection itself. They never travel. */
  [ProtoDef.onConnectedLogin]: {},
  [ProtoDef.onConnectedClose]: {},
  [ProtoDef.onConnectedError]: {},
  [ProtoDef.onErrorResq]: {
    response: {
      /** A key of `ErrorCodeCfg`. */
      error: [1, 'int32'],
    },
  },
  /** The bare success. */
  [ProtoDef.onSuccessResq]: {
    response: {
      /** The id of the request. */
      protocal: [1, 'int32'],
      result: [2, 'int32', 'optional'],
    },
  },
  [ProtoDef.onGMSuccessResp_100003]: { response: { gmCmd: [1, 'string'], result: [2, 'int32', 'optional'] } },
  [ProtoDef.onLogin]: {
    request: {
      sign: [1, 'string'],
      login_type: [2, 'int32'],
      time: [3, 'int64'],
      openId: [4, 'string'],
      channel: [5, 'string'],
      deviceType: [6, 'int32'],
      serverId: [7, 'int32'],
      clientPlatform: [8, 'string'],
      serverName: [9, 'string', 'optional'],
    },
    response: {
      result: [1, 'int32'],
      rid: [2, 'int64', 'optional'],
      /** The end of a ban, in seconds. */
      forbidTime: [3, 'int32', 'optional'],
      /** In milliseconds. */
      serverTime: [4, 'int64'],
      remark: [5, 'string', 'optional'],
      /** 0 for a role that this login created. */
      newRole: [6, 'int32', 'optional'],
    },
  },
  [ProtoDef.onOffline]: { response: { action: [1, 'int32'] } },
  /** Resumes a session after a reconnect. */
  [ProtoDef.onTryLine]: { request: { rid: [1, 'int64'] }, response: {} },
  [ProtoDef.onHeartbeat]: {
    request: {},
    response: {
      /** In milliseconds. */
      time: [1, 'int64'],
    },
  },
});
export default session;

declare module '../messages' {
  interface Messages extends Described<typeof session> {}
}
