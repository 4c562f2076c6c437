import { ActivityData } from '#app/data/ActivityData';
import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ActivityTimer } from '#app/data/ActivityTimer';
import { ActOperationData } from '#app/data/ActOperationData';
import { ItemData } from '#app/data/ItemData';
import { RedPointData } from '#app/data/RedPointData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { recheckRed } from './activityRedTests';

/** The messages that all activities share. Each kind has a model of its own. */
export class ActivityModel extends AModel {
  static register(): void {
    ActivityModel.addProto(
      ProtoDef.LoadOpenActivitiesReq,
      ProtoDef.OpenActivityResp,
      ProtoDef.RedPointResp,
      ProtoDef.CloseActivityResp,
      ProtoDef.ActivityTemplateReq,
      ProtoDef.OnlineRewardInfoReq,
    );
    ActivityModel.addProtoWithoutHandler(ProtoDef.OnlineRewardReq);
    ActivityModel.addGuard(ProtoDef.OnlineRewardReq);
    RedPointData.register(EFuncType.ThresHold, ActivityRedPoint, ActivityRedPoint.isAnyRed);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqLoadOpenActivities(): void {
    ActivityModel.sendMsg(ProtoDef.LoadOpenActivitiesReq);
  }

  static ReqActivityTemplate(): void {
    ActivityModel.sendMsg(ProtoDef.ActivityTemplateReq);
  }

  static ReqOnlineRewardInfo(): void {
    ActivityModel.sendMsg(ProtoDef.OnlineRewardInfoReq);
  }

  static ReqOnlineReward(tid: number): void {
    ActivityModel.sendMsg(ProtoDef.OnlineRewardReq, { tid });
  }

  /** Sends the data request of an activity's kind. Returns whether there is one. */
  static RequestActivityData(activityId: number): boolean {
    ActivityRedPoint.addKnownState(activityId);
    const row = ActivityData.getBusActCfg(activityId);
    if (!row) alog(activityId, '活动未找到配置');
    return row !== null && ActivityModel.ReqActDataByType(row.type, activityId);
  }

  static ReqActDataByType(kind: number, activityId: number): boolean {
    const request = ActivityDefinition.getActDefCfg(kind)?.requestData;
    if (request) request(activityId);
    else alog(kind, '类型活动未添加请求数据');
    return request !== undefined;
  }

  private static onFlag(activityId: number, isRed: boolean, wasRed?: boolean): void {
    recheckRed(activityId);
    if (isRed && wasRed === false) ActivityModel.renewState(activityId);
  }

  /** A red point that is tested with known state ignores the server's flag, which shows that the state is old. */
  private static renewState(activityId: number): void {
    if (!ActivityRedPoint.knownStates.has(activityId)) return;
    const kind = ActivityDefinition.getActDefCfg(ActivityData.getBusActCfg(activityId)?.type ?? 0);
    const request = kind?.requestTasks ?? kind?.requestData;
    if (request) OpeningRequests.sendOnce(() => request(activityId));
  }

  // --- Handlers ----------------------------------------------------------------------------

  static LoadOpenActivitiesReq({ activities }: Reply<ProtoDef.LoadOpenActivitiesReq>): void {
    const wasRed = new Map(ActivityData.getActivityList().map(each => [each.activityId, each.hasRedPoint]));
    ActivityData.setActivityList(activities);
    ActivityTimer.initTimer();
    for (const activity of activities) {
      const row = ActivityData.getBusActCfg(activity.activityId);
      if (row) ActivityDefinition.getActDefCfg(row.type)?.onListed?.(activity);
    }
    ActivityRedPoint.registerRedPoint();
    ActivityModel.ReqActivityTemplate();
    R.notifyView(EEvent.Activity_UpdateList);
    // After a lost connection, the list tells the changes that were not pushed.
    for (const { activityId, hasRedPoint } of activities)
      ActivityModel.onFlag(activityId, hasRedPoint, wasRed.get(activityId));
    ItemData.checkShowCouponTips(true);
  }

  static OpenActivityResp({ activity }: Reply<ProtoDef.OpenActivityResp>): void {
    if (!activity?.activityId) {
      alog('服务端返回开启活动数据为空');
      return;
    }
    ActivityData.updateActivity(activity);
    ActivityTimer.initTimer();
    ActivityRedPoint.registerRedPoint();
    R.notifyView(EEvent.Activity_UpdateList);
    recheckRed(activity.activityId);
    if (activity.startTime <= TimeUtils.getServerTime()) ActivityModel.renewState(activity.activityId);
  }

  static RedPointResp({ activityId, num }: Reply<ProtoDef.RedPointResp>): void {
    // A server may repeat the flag after each request, also after this one.
    const wasRed = ActivityData.getActivityData(activityId)?.hasRedPoint;
    ActivityData.updateActRedPoint(activityId, num > 0);
    ActivityModel.onFlag(activityId, num > 0, wasRed);
    R.notifyView(EEvent.Activity_UpdateList);
  }

  static CloseActivityResp({ activityId }: Reply<ProtoDef.CloseActivityResp>): void {
    if (!activityId) {
      alog('服务端返回关闭活动id数据为空');
      return;
    }
    ActivityData.updateCloseAct(activityId);
    R.notifyView(EEvent.Activity_UpdateList);
  }

  static ActivityTemplateReq({ data }: Reply<ProtoDef.ActivityTemplateReq>): void {
    ActOperationData.receiveTemplateCfg(data);
    R.notifyView(EEvent.Activity_UpdateList);
  }

  static OnlineRewardInfoReq(body: Reply<ProtoDef.OnlineRewardInfoReq>): void {
    ActivityLogicData.setOnlineReward(body);
    R.notifyView(EEvent.UpdateOnlineRewards);
  }
}
