/** VIP levels, their rewards, the task road and the experience log. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** The one-time reward of a level. `state` is a `VipTaskState`. */
export const MsgRewardState = record('MsgRewardState', { level: [1, 'int32'], state: [2, 'int32'] });
export type MsgRewardState = Shape<typeof MsgRewardState>;

/** One goal of a task: its kind and the progress. */
export const MsgContainTask = record('MsgContainTask', { type: [1, 'int32'], schedule: [2, 'int32'] });

export const MsgVipTask = record('MsgVipTask', {
  taskId: [1, 'int32'],
  msgContainTask: [2, MsgContainTask, 'list'],
  state: [3, 'int32'],
});
export type MsgVipTask = Shape<typeof MsgVipTask>;

export const MsgTaskGroupRewState = record('MsgTaskGroupRewState', { group: [1, 'int32'], state: [2, 'int32'] });
export type MsgTaskGroupRewState = Shape<typeof MsgTaskGroupRewState>;

export const MsgVipIntegral = record('MsgVipIntegral', {
  time: [1, 'int32'],
  change: [2, 'int64'],
  changeAfter: [3, 'int64'],
  /** A `VipExpSource`; any other value is a recharge. */
  source: [4, 'int32'],
});
export type MsgVipIntegral = Shape<typeof MsgVipIntegral>;

const vip = messages({
  [ProtoDef.VipData]: {
    request: {},
    response: {
      /** Every level: pushes only change entries. */
      msgRewardState: [1, MsgRewardState, 'list'],
      msgVipTask: [2, MsgVipTask, 'list'],
      msgTaskGroupRewState: [3, MsgTaskGroupRewState, 'optional'],
    },
  },
  [ProtoDef.DrawVipTaskRew]: {
    request: { taskId: [1, 'int32'] },
    response: { msgVipTask: [1, MsgVipTask], newVipTask: [2, MsgVipTask, 'list'] },
  },
  [ProtoDef.DrawVipRew]: { request: { level: [1, 'int32'] }, response: { msgRewardState: [1, MsgRewardState] } },
  [ProtoDef.VipIntegralDataResp]: { request: {}, response: { msgVipIntegral: [1, MsgVipIntegral, 'list'] } },
  [ProtoDef.RecTaskGroupRewResp]: {
    request: {},
    response: { msgTaskGroupRewState: [1, MsgTaskGroupRewState, 'optional'], newVipTask: [2, MsgVipTask, 'list'] },
  },
  [ProtoDef.VipDataUpdate]: {
    response: { vipLevel: [1, 'int32'], vipExp: [2, 'int64'], msgRewardState: [3, MsgRewardState, 'list'] },
  },
  [ProtoDef.VipTaskUpdate]: { response: { msgVipTask: [1, MsgVipTask] } },
});
export default vip;

declare module '../messages' {
  interface Messages extends Described<typeof vip> {}
}
