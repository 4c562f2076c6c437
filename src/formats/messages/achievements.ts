/** The achievements. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const MsgAchieve = record('MsgAchieve', {
  id: [1, 'int32'],
  num: [2, 'int32'],
  /** 0 under way, 1 done, 2 claimed. */
  state: [3, 'int32'],
});
export type MsgAchieve = Shape<typeof MsgAchieve>;

/**
 * Both fields of the claim's reply are optional, so a handler must cope when no successor comes.
 * `onSendAchieveDataResp_1318050` has no `request`, which keeps its id out of `RequestId`: the
 * client can receive it but not send it.
 */
const achievements = messages({
  [ProtoDef.onAchieveDataReq_1318000]: { request: {}, response: { msgAchieve: [1, MsgAchieve, 'list'] } },
  [ProtoDef.onRecAchieveRewReq_1318001]: {
    request: { id: [1, 'int32'] },
    response: {
      oldId: [1, 'int32', 'optional'],
      /** The successor of the claimed one. */
      newMsgAchieve: [2, MsgAchieve, 'optional'],
    },
  },
  [ProtoDef.onSendAchieveDataResp_1318050]: { response: { msgAchieve: [1, MsgAchieve, 'list'] } },
});
export default achievements;

declare module '../messages' {
  // Merges these ids into `Messages`, which is otherwise empty. It is erased on compilation.
  interface Messages extends Described<typeof achievements> {}
}
