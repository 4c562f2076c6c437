/** Friends, their hearts and their good news. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { RoleBase } from './shared';

export const MsgRoleInfo = record('MsgRoleInfo', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  /** When the player went offline, in seconds; 0 while online. */
  lineTime: [5, 'int32', 'optional'],
  /** Only in entries of the black list. */
  serverId: [6, 'int32', 'optional'],
  headFrame: [7, 'int32', 'optional'],
});
export type MsgRoleInfo = Shape<typeof MsgRoleInfo>;

export const MsgFriendInfo = record('MsgFriendInfo', {
  msgRoleInfo: [1, MsgRoleInfo],
  /** A `HeartState`. */
  receive: [2, 'int32'],
  /** A heart may be given to this friend now. */
  give: [3, 'bool'],
});
export type MsgFriendInfo = Shape<typeof MsgFriendInfo>;

/** A friend's lucky summon, of which the player may claim a share. */
export const OuQiData = record('OuQiData', {
  id: [1, 'int64'],
  roleBase: [2, RoleBase],
  /** A `LuckySummon`. */
  type: [3, 'int32'],
  /** The first is the chat segment that completes the entry's line. */
  content: [4, 'string', 'list'],
  endTime: [5, 'int32'],
  /** The share is claimed. */
  state: [6, 'bool'],
  /** The claimed share, joined by "_": its third to fifth fields are kind, id and amount. */
  rew: [7, 'string'],
});
export type OuQiData = Shape<typeof OuQiData>;

const fid = { fid: [1, 'int64'] } as const;
const oneFriend = { msgFriendInfo: [1, MsgFriendInfo] } as const;
/** `loveNum` is the number of hearts that the player may still take today. */
const hearts = { ...oneFriend, loveNum: [2, 'int32'] } as const;
const goodNews = { ouQiData: [1, OuQiData, 'list'] } as const;

const friends = messages({
  [ProtoDef.onFriendDataReq]: {
    request: {},
    response: {
      msgFriendInfo: [1, MsgFriendInfo, 'list'],
      friendApply: [2, MsgRoleInfo, 'list'],
      friendBlack: [3, MsgRoleInfo, 'list'],
      friendRec: [4, MsgRoleInfo, 'list'],
      loveNum: [5, 'int32'],
      recTime: [6, 'int32', 'optional'],
    },
  },
  /** `content` is a name or a role id. `apply`: an application may be sent. */
  [ProtoDef.onQueryPlayerReq]: {
    request: { content: [1, 'string'] },
    response: { friendRec: [1, MsgRoleInfo], apply: [2, 'bool'] },
  },
  /** `recTime`: from when the next refresh is allowed. */
  [ProtoDef.onFriendRecUpReq]: {
    request: {},
    response: { friendRec: [1, MsgRoleInfo, 'list'], recTime: [2, 'int32'] },
  },
  [ProtoDef.onFriendApplyReq]: { request: fid, response: fid },
  /** These two take `ALL_APPLICANTS` as well. */
  [ProtoDef.onDelFriendApplyReq]: { request: fid, response: { fid: [1, 'int64', 'list'] } },
  [ProtoDef.onFriendAddReq]: { request: fid, response: { msgFriendInfo: [1, MsgFriendInfo, 'list'] } },
  [ProtoDef.onDelFriendReq]: { request: fid, response: fid },
  [ProtoDef.onBlackFriendReq]: {
    request: { ...fid, serverId: [2, 'int32'] },
    response: { friendBlack: [1, MsgRoleInfo] },
  },
  [ProtoDef.onGiveLoveReq]: { request: fid, response: hearts },
  [ProtoDef.onReceiveLoveReq]: { request: fid, response: hearts },
  /** The report comes before the reply. */
  [ProtoDef.onFriendBattleReq]: { request: fid, response: {} },
  [ProtoDef.onAllFriendGiveReceiveReq]: {
    request: {},
    response: { loveNum: [1, 'int32'], msgFriendInfo: [2, MsgFriendInfo, 'list'] },
  },
  [ProtoDef.onDelBlackFriendReq]: { request: fid, response: fid },
  /** `black`: one of the two has the other on the black list. */
  [ProtoDef.FriendPrivateChatReq_1303013]: { request: fid, response: { ...fid, black: [2, 'bool'] } },
  /** Claims a share from a chat line: `fid` is its sender, `id` the line. */
  [ProtoDef.RecFriendOuQiResp]: { request: { ...fid, id: [2, 'int64'] }, response: { id: [1, 'int64'] } },
  [ProtoDef.onSendAddFriendApplyResp]: { response: { friendApply: [1, MsgRoleInfo] } },
  [ProtoDef.onSendDelFriendApplyResp]: { response: { rid: [1, 'int64'] } },
  [ProtoDef.onSendFriendAddResp]: { response: oneFriend },
  [ProtoDef.onSendDelFriendReq]: { response: fid },
  [ProtoDef.onSendGiveLoveResp]: { response: oneFriend },
  [ProtoDef.onSendFriendInfoTurnResp]: { response: oneFriend },
  [ProtoDef.onOuQiDataReq]: { request: {}, response: goodNews },
  /** The reply holds the changed entries. */
  [ProtoDef.onOuQiRecReq]: { request: { id: [1, 'int64'] }, response: goodNews },
  [ProtoDef.onOuQiDataUpdateResp]: {
    response: { addOuQiData: [1, OuQiData, 'optional'], deleteId: [2, 'int64', 'optional'] },
  },
});
export default friends;

declare module '../messages' {
  interface Messages extends Described<typeof friends> {}
}
