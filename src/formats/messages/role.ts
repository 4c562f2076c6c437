/** The player's own record, name, heads and frames, and the cards of other players. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { ArenaFormationInfo } from './shared';

/**
 * One amount, keyed by its kind. `onRoleInfo` brings a list of them at the start, and
 * `onPropertyUpdate` brings a list again when amounts change.
 */
export const PropertyPro = record('PropertyPro', {
  /** The kind of asset (`RoleAttrEnum`). */
  id: [1, 'int32'],
  num: [2, 'int64'],
});
export type PropertyPro = Shape<typeof PropertyPro>;

/**
 * A head with an end. It appears alone as the one being shown, and in a list in the reply of
 * `ActivationHeadResp`, beside the plain ids in `head`.
 */
export const MsgLimitHead = record('MsgLimitHead', { head: [1, 'int32'], endTime: [2, 'int32'] });
export type MsgLimitHead = Shape<typeof MsgLimitHead>;

export const MsgFrame = record('MsgFrame', {
  id: [1, 'int32'],
  /** In seconds; -1 is for ever. */
  endTime: [2, 'int32'],
});
export type MsgFrame = Shape<typeof MsgFrame>;

/**
 * The reply both to choosing a head and to activating a limited one. `onRoleInfo` has the same
 * three fields under 17 to 19, so it cannot spread this group; a change here has to be repeated
 * there by hand.
 */
const shownHead = {
  defaultHead: [1, 'int32'],
  showHead: [2, 'int32'],
  /** Only while a limited head is shown. */
  msgLimitHead: [3, MsgLimitHead, 'optional'],
} as const;

/**
 * `onRoleInfo` carries the whole record, and smaller messages then renew parts of it: `onLevelUp`
 * the level and experience, `onPropertyUpdate` the assets, `TotalPowerResp` the power. The ending
 * of a name does not give the direction: `RoleRenameResp` has a request, while `AddHeadResp` is
 * only pushed. `ModifyShowModelResp` calls its value `head`, although it belongs to the model and
 * not to the portrait. In the reply of `FitFrameResp` all fields are optional, so a missing one
 * should leave the stored value alone.
 */
const role = messages({
  [ProtoDef.onRoleInfo]: {
    response: {
      rid: [1, 'int64'],
      nick: [2, 'string'],
      level: [3, 'int32'],
      exp: [4, 'int64'],
      pro: [5, PropertyPro, 'list'],
      vipLevel: [6, 'int32'],
      vipExp: [7, 'int64'],
      factionId: [8, 'int64'],
      power: [9, 'int32'],
      showModelId: [10, 'int32', 'optional'],
      inviteCode: [11, 'string'],
      largeGuide: [12, 'int32', 'list'],
      smallGuide: [13, 'int32', 'list'],
      serverOpenDay: [14, 'int32'],
      firstRename: [15, 'bool'],
      factionName: [16, 'string'],
      defaultHead: [17, 'int32'],
      showHead: [18, 'int32'],
      msgLimitHead: [19, MsgLimitHead, 'optional'],
      headFrame: [20, 'int32', 'optional'],
      headFrameTime: [21, 'int32', 'optional'],
      defaultFrame: [22, 'int32'],
      showFrame: [23, 'int32'],
      msgFrame: [24, MsgFrame, 'optional'],
      actOnLineTime: [25, 'int32'],
      recVipExp: [26, 'bool'],
    },
  },
  [ProtoDef.RoleRenameResp]: {
    request: {
      nick: [1, 'string'],
      inviteCode: [2, 'string'],
      inviteName: [3, 'string'],
      inviteServerId: [4, 'int32'],
    },
    response: { nick: [1, 'string'] },
  },
  [ProtoDef.onLevelUp]: { response: { level: [1, 'int32'], exp: [2, 'int64'] } },
  [ProtoDef.onPropertyUpdate]: { response: { pro: [1, PropertyPro, 'list'] } },
  [ProtoDef.onOtherPlayerInfoReq]: {
    request: { rid: [1, 'int64'] },
    response: {
      rid: [1, 'int64'],
      nick: [2, 'string'],
      level: [3, 'int32'],
      head: [4, 'int32'],
      factionName: [5, 'string', 'optional'],
      power: [6, 'int32'],
      formationInfo: [7, ArenaFormationInfo, 'list'],
      /** A friend request may be sent. */
      isApply: [8, 'bool'],
      headFrame: [9, 'int32'],
      mainLineId: [10, 'int32'],
    },
  },
  [ProtoDef.ModifyHeadResp]: { request: { head: [1, 'int32'] }, response: shownHead },
  [ProtoDef.GiftPackConvertResp]: { request: { content: [1, 'string'] }, response: {} },
  [ProtoDef.ActivationHeadResp]: {
    request: {},
    response: { head: [1, 'int32', 'list'], msgLimitHead: [2, MsgLimitHead, 'list'] },
  },
  [ProtoDef.ModifyShowModelResp]: { request: { head: [1, 'int32'] }, response: { head: [1, 'int32'] } },
  [ProtoDef.ActivationLimitHeadResp]: { request: { head: [1, 'int32'] }, response: shownHead },
  [ProtoDef.AddHeadFrameResp]: { response: { headFrame: [1, 'int32'], headFrameTime: [2, 'int32'] } },
  [ProtoDef.AddHeadResp]: { response: { type: [1, 'int32'], head: [2, 'int32', 'list'] } },
  [ProtoDef.FrameDataResp]: { request: {}, response: { msgFrame: [1, MsgFrame, 'list'] } },
  /** The reply to activating brings `msgFrame` alone. */
  [ProtoDef.FitFrameResp]: {
    request: {
      /** 1 activates, 2 wears. */
      type: [1, 'int32'],
      id: [2, 'int32'],
    },
    response: {
      defaultFrame: [1, 'int32', 'optional'],
      showFrame: [2, 'int32', 'optional'],
      msgFrame: [3, MsgFrame, 'optional'],
    },
  },
  [ProtoDef.onVipExpGet]: { request: {}, response: { recVipExp: [1, 'bool'] } },
  [ProtoDef.TotalPowerResp]: { response: { power: [1, 'int32'], arenaPower: [2, 'int32'] } },
});
export default role;

/**
 * Adds these messages to the `Messages` interface by declaration merging, so a new entry in the
 * table above needs no second declaration.
 */
declare module '../messages' {
  interface Messages extends Described<typeof role> {}
}
