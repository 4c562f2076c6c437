/*
 * Describes the messages of the active tasks, the trains and the seven-target event. Field tables
 * become named records through `record`, and `messages` ties those records to the ids of
 * `ProtoDef`. The types are derived from the same values, and the declaration at the end merges
 * them into `Messages`.
 */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** `state` is a `TaskState`. */
const PROGRESS = { id: [1, 'int32'], num: [2, 'int32'], state: [3, 'int32'] } as const;

export const MsgActiveTask = record('MsgActiveTask', PROGRESS);
export type MsgActiveTask = Shape<typeof MsgActiveTask>;

/** `type` is a `TaskPeriod`. */
export const MsgActiveData = record('MsgActiveData', { type: [1, 'int32'], msgActiveTask: [2, MsgActiveTask, 'list'] });
export type MsgActiveData = Shape<typeof MsgActiveData>;

/**
 * Has the same fields as `MsgActiveTask`, since both are built from `PROGRESS`; a change there
 * alters both.
 */
export const MsgTrain = record('MsgTrain', PROGRESS);
export type MsgTrain = Shape<typeof MsgTrain>;

/** A task with its progress and `TargetStatus`, or a row of the shop with its purchases. */
export const SevenTarget = record('SevenTarget', { templateId: [1, 'int32'], num: [2, 'int32'], status: [3, 'int32'] });
export type SevenTarget = Shape<typeof SevenTarget>;

/**
 * Shared by two claims and the shop purchase, whose replies are empty. Without `as const` the pair
 * would widen to an array of strings and numbers, and the field's type would be lost.
 */
const TARGET_ROW = { request: { templateId: [1, 'int32'] }, response: {} } as const;

/**
 * `tasks` is a list in `QiriTargetInfoReq` but one `SevenTarget` in `QiriTargetTaskUpdate`,
 * despite the plural name.
 */
const tasks = messages({
  [ProtoDef.ActiveDataResp]: { request: {}, response: { msgActiveData: [1, MsgActiveData, 'list'] } },
  [ProtoDef.RecActiveTaskRewResp]: { request: { id: [1, 'int32'] }, response: { msgActiveTask: [1, MsgActiveTask] } },
  [ProtoDef.SendActiveTaskResp]: { response: { msgActiveTask: [1, MsgActiveTask, 'list'] } },
  [ProtoDef.SendActiveTaskRedResp]: { response: {} },

  [ProtoDef.onTrainDataReq_1319000]: { request: {}, response: { msgTrain: [1, MsgTrain, 'list'] } },
  [ProtoDef.onRecTrainRewReq_1319001]: { request: { id: [1, 'int32'] }, response: { msgTrain: [1, MsgTrain] } },
  [ProtoDef.onSendTrainDataResp_1319050]: { response: { msgTrain: [1, MsgTrain, 'list'] } },

  [ProtoDef.QiriTargetInfoReq]: {
    request: {},
    response: {
      tasks: [1, SevenTarget, 'list'],
      shops: [2, SevenTarget, 'list'],
      finalRewards: [3, 'int32', 'list'],
      startTime: [4, 'int32'],
      recharges: [5, SevenTarget, 'list'],
    },
  },
  [ProtoDef.QiriTargetTaskRew]: TARGET_ROW,
  [ProtoDef.QiriTargetFinalRew]: TARGET_ROW,
  [ProtoDef.QiriTargetShopBuy]: TARGET_ROW,
  [ProtoDef.QiriTargetTaskUpdate]: { response: { tasks: [1, SevenTarget] } },
});
export default tasks;

declare module '../messages' {
  interface Messages extends Described<typeof tasks> {}
}
