/** The list of open activities, their templates, the online rewards and the calendar. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const BusinessActivity = record('BusinessActivity', {
  /** The period that is open. It selects the rows of the kind's table. */
  num: [1, 'int32'],
  startTime: [2, 'int32'],
  endTime: [3, 'int32'],
  activityId: [4, 'int32'],
  hasRedPoint: [5, 'bool'],
});
export type BusinessActivity = Shape<typeof BusinessActivity>;

/** Rows of one table, each a JSON array of its cells. */
export const GActivityData = record('GActivityData', { name: [1, 'string'], data: [2, 'string', 'list'] });
export type GActivityData = Shape<typeof GActivityData>;

export const OnlineRewardInfo = record('OnlineRewardInfo', {
  tid: [1, 'int32'],
  /** An `EOnlineRewardType`. */
  type: [2, 'int32'],
  /** From when it can be claimed, in seconds. */
  time: [3, 'int32'],
});
export type OnlineRewardInfo = Shape<typeof OnlineRewardInfo>;

export const MsgActivityNotice = record('MsgActivityNotice', {
  /** A `RegularActCfg` id. */
  id: [1, 'int32'],
  readytime: [2, 'int32'],
  starttime: [3, 'int32'],
  endtime: [4, 'int32'],
});
export type MsgActivityNotice = Shape<typeof MsgActivityNotice>;

const activities = messages({
  [ProtoDef.LoadOpenActivitiesReq]: { request: {}, response: { activities: [1, BusinessActivity, 'list'] } },
  [ProtoDef.OpenActivityResp]: { response: { activity: [1, BusinessActivity, 'optional'] } },
  /** The server's flag is set while `num` is above 0. */
  [ProtoDef.RedPointResp]: { response: { num: [1, 'int32'], activityId: [2, 'int32'] } },
  [ProtoDef.CloseActivityResp]: { response: { activityId: [1, 'int32'] } },
  [ProtoDef.ActivityTemplateReq]: { request: {}, response: { data: [1, GActivityData, 'list'] } },
  /** The reply is also pushed after each claim. */
  [ProtoDef.OnlineRewardInfoReq]: { request: {}, response: { info: [1, OnlineRewardInfo, 'list'] } },
  [ProtoDef.OnlineRewardReq]: { request: { tid: [1, 'int32'] }, response: { resp: [1, 'bool'] } },
  [ProtoDef.ActivityNoticeDataResp]: { request: {}, response: { msgActivityNotice: [1, MsgActivityNotice, 'list'] } },
});
export default activities;

declare module '../messages' {
  interface Messages extends Described<typeof activities> {}
}
