/** The chat. `type` is the channel (`ChatType`). */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { ArenaFormationInfo } from './shared';

export const GChatRole = record('GChatRole', {
  rid: [1, 'int64'],
  vipLevel: [2, 'int32', 'optional'],
  level: [3, 'int32'],
  head: [4, 'int32'],
  nick: [5, 'string'],
  serverId: [6, 'int32'],
  headFrame: [7, 'int32'],
  factionName: [8, 'string', 'optional'],
  power: [9, 'int32', 'optional'],
  formationInfo: [10, ArenaFormationInfo, 'optional list'],
  mainLineId: [11, 'int32', 'optional'],
});
export type GChatRole = Shape<typeof GChatRole>;

export const GChatMsg = record('GChatMsg', {
  /** Nobody for the system's lines. */
  role: [1, GChatRole, 'optional'],
  chatData: [2, 'string'],
  /** A row of `MessageCfg`. */
  templateId: [3, 'int32', 'optional'],
  templateFiters: [4, 'string', 'optional list'],
  /** In seconds. */
  time: [5, 'int32'],
  id: [6, 'int64', 'optional'],
});
export type GChatMsg = Shape<typeof GChatMsg>;

const chat = messages({
  [ProtoDef.onChatGroup]: {
    request: {
      type: [1, 'int32'],
      chatData: [2, 'string'],
      monitor: [3, 'int32'],
      /** The players who are mentioned. */
      rids: [4, 'int64', 'optional list'],
      subtype: [5, 'int32', 'optional'],
    },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg], subtype: [3, 'int32', 'optional'] },
  },
  [ProtoDef.onChatGroupLog]: {
    request: { type: [1, 'int32'], subtype: [2, 'int32', 'optional'] },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg, 'list'], subtype: [3, 'int32', 'optional'] },
  },
  [ProtoDef.onGetPrivateRids]: { request: {}, response: { roles: [1, GChatRole, 'list'] } },
  [ProtoDef.onChatRemind]: { response: { type: [1, 'int32'], chatMsg: [2, GChatMsg] } },
  [ProtoDef.onGetChatRemind]: {
    request: {
      type: [1, 'int32'],
      /** Lets the server forget the channel's mentions. */
      remove: [2, 'bool'],
    },
    response: { type: [1, 'int32'], chatMsg: [2, GChatMsg, 'list'] },
  },
  /** Here `type` is 1 to block mentions, 0 to allow them. */
  [ProtoDef.onChatUpRemind]: { request: { type: [1, 'int32'] }, response: { type: [1, 'int32'] } },
});
export default chat;

declare module '../messages' {
  interface Messages extends Described<typeof chat> {}
}
