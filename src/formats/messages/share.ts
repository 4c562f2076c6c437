/** Invitations. The report of a share is in `host.ts`. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const MsgInviteRoleData = record('MsgInviteRoleData', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  vipLevel: [5, 'int32'],
  headFrame: [6, 'int32'],
});
export type MsgInviteRoleData = Shape<typeof MsgInviteRoleData>;

/** The progress of a `ShareRewardCfg` row. `state` is an `EShareState`. */
export const MsgAchData = record('MsgAchData', {
  achievedId: [1, 'int32'],
  schedule: [2, 'int32'],
  state: [3, 'int32'],
});
export type MsgAchData = Shape<typeof MsgAchData>;

const claim = {
  request: { achievedId: [1, 'int32'] },
  response: { achievedId: [1, 'int32'], msgAchData: [2, MsgAchData, 'optional'] },
} as const;
const shareReward = { request: {}, response: { shareRewState: [1, 'int32', 'optional'] } } as const;

const share = messages({
  [ProtoDef.ShareDataReq]: {
    request: {},
    response: {
      shareCode: [1, 'string'],
      /** The code that the player was bound with, and its owner. */
      inviteCode: [2, 'string', 'optional'],
      inviteRoleData: [3, MsgInviteRoleData, 'optional'],
      /** The players whom this one has invited. */
      shareInviteRoleData: [4, MsgInviteRoleData, 'list'],
      inviteAchData: [5, MsgAchData, 'list'],
      beInviteAchData: [6, MsgAchData, 'list'],
      shareRewState: [7, 'int32', 'optional'],
    },
  },
  [ProtoDef.BinDingInviteReq]: {
    request: { inviteCode: [1, 'string'] },
    response: { inviteCode: [1, 'string'], inviteName: [2, 'string'], inviteServerId: [3, 'int32', 'optional'] },
  },
  [ProtoDef.RecInviteAchRewReq]: claim,
  [ProtoDef.RecBeInviteAchRewReq]: claim,
  /** A share that counts, and the claim of its one reward. */
  [ProtoDef.ShareReq]: shareReward,
  [ProtoDef.RecShareRewReq]: shareReward,
  [ProtoDef.SendInviteAchResp]: { response: { msgAchData: [1, MsgAchData, 'optional'] } },
});
export default share;

declare module '../messages' {
  interface Messages extends Described<typeof share> {}
}
