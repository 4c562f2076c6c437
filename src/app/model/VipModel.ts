import { RewardShowData } from '#app/data/RewardShowData';
import { RoleData } from '#app/data/RoleData';
import { VipData } from '#app/data/VipData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType } from '#enums/view';
import { VipTaskState } from '#enums/vip';
import type { Reply } from '#formats/messages';
import { RedPointModel } from './RedPointModel';
import { TotemModel } from './TotemModel';

/** Reaching this level opens functions whose red flags the server has not sent yet. */
const RED_FLAGS_LEVEL = 3;
/** Lets the reward that raised the level open its window first. */
const LEVEL_UP_DELAY_MS = 500;

/** Messages of VIP levels and tasks. */
export class VipModel extends AModel {
  static register(): void {
    VipModel.addProto(
      ProtoDef.VipData,
      ProtoDef.DrawVipTaskRew,
      ProtoDef.DrawVipRew,
      ProtoDef.VipIntegralDataResp,
      ProtoDef.RecTaskGroupRewResp,
      ProtoDef.VipDataUpdate,
      ProtoDef.VipTaskUpdate,
    );
    VipModel.addClaims(ProtoDef.DrawVipTaskRew, ProtoDef.DrawVipRew);
    VipModel.addGuard(ProtoDef.RecTaskGroupRewResp);
    VipData.init();
    FuncDefinition.addFuncTabCfg(EFuncType.Vip, SkinEnum.VipView);
    FuncDefinition.addFuncTabCfg(EFuncType.VipTask, SkinEnum.VipTaskPage);
    FuncDefinition.addFuncTabCfg(EFuncType.Vip_Act, SkinEnum.VipActMainView);
    FunctionOpen.addTest(
      EFuncType.Vip_Act,
      () => RoleData.openDay <= (C.VipActCfg[1]?.nummin ?? 0) && !RoleData.recVipExp,
    );
  }

  /** At logout. */
  static clear(): void {
    timers.clearAll(VipModel);
  }

  // --- Requests ----------------------------------------------------------------------------

  static onReqVipData(): void {
    VipModel.sendMsg(ProtoDef.VipData);
  }

  static onDrawVipTaskRew(taskId: number): void {
    VipModel.sendMsg(ProtoDef.DrawVipTaskRew, { taskId });
  }

  static onDrawVipRew(level: number): void {
    VipModel.sendMsg(ProtoDef.DrawVipRew, { level });
  }

  static VipIntegralDataReq(): void {
    VipModel.sendMsg(ProtoDef.VipIntegralDataResp);
  }

  static RecTaskGroupRewReq(): void {
    VipModel.sendMsg(ProtoDef.RecTaskGroupRewResp);
  }

  // --- Handlers ----------------------------------------------------------------------------

  static VipData({ msgRewardState, msgVipTask, msgTaskGroupRewState }: Reply<ProtoDef.VipData>): void {
    VipData.vipRewards = msgRewardState;
    VipData.vipTasks = msgVipTask;
    VipData.vipTaskRewardState = msgTaskGroupRewState ?? null;
    R.notifyView(EEvent.msgVipData);
    // A phone that has slept may have marked the gift for time online too early.
    RedPointMgr.updateRedPoint(EFuncType.Vip_Act);
    const secondsToGoal = VipData.onlineGoalTime - TimeUtils.getServerTime();
    if (secondsToGoal > 0) timers.once((secondsToGoal + 1) * 1000, VipModel, VipModel.onOnlineGoal);
  }

  static DrawVipTaskRew(reply: Reply<ProtoDef.DrawVipTaskRew>): void {
    VipData.setTasks(reply);
    R.notifyView(EEvent.msgDrawVipTaskRew);
  }

  static DrawVipRew({ msgRewardState }: Reply<ProtoDef.DrawVipRew>): void {
    VipData.setRewardState(msgRewardState);
    R.notifyView(EEvent.msgDrawVipRew);
  }

  static VipIntegralDataResp(log: Reply<ProtoDef.VipIntegralDataResp>): void {
    VipData.setExpLog(log);
    R.notifyView(EEvent.msgVipExpUpdate);
  }

  static RecTaskGroupRewResp({ msgTaskGroupRewState, newVipTask }: Reply<ProtoDef.RecTaskGroupRewResp>): void {
    const revealed = C.VIPTaskGroupCfg[VipData.getVipTaskRound()]?.show;
    if (revealed) {
      RewardShowData.advTotem = revealed;
      TotemModel.TotemListReq();
    }
    if (newVipTask.length) VipData.vipTasks = newVipTask;
    VipData.vipTaskRewardState = newVipTask.length ? null : (msgTaskGroupRewState ?? null);
    R.notifyView(EEvent.msgDrawVipTaskRew);
    lookForGuide();
  }

  static VipDataUpdate({ vipLevel, vipExp, msgRewardState }: Reply<ProtoDef.VipDataUpdate>): void {
    RoleData.vipExp = vipExp;
    for (const entry of msgRewardState) VipData.setRewardState(entry);
    if (vipLevel !== RoleData.vipLv) {
      if (vipLevel > RoleData.vipLv) announceRise(RoleData.vipLv, vipLevel);
      else cancelLevelUp();
      RoleData.vipLv = vipLevel;
      R.notifyView(EEvent.VipUp);
      lookForGuide();
    }
    R.notifyView(EEvent.msgVipDataUpdate);
  }

  static VipTaskUpdate({ msgVipTask }: Reply<ProtoDef.VipTaskUpdate>): void {
    const { taskId: id, state } = msgVipTask;
    if (C.VIPTaskCfg[id]?.showTips) R.notifyView(EEvent.TaskFinishTips, { id, func: EFuncType.VipTask, state });
    if (VipData.updateTask(msgVipTask)) R.notifyView(EEvent.msgVipDataUpdate);
  }

  /** Any message may change the red points of both tabs, and so that of their button. */
  protected static override onHandled(): void {
    RedPointMgr.updateRedPoint(EFuncType.Vip);
    RedPointMgr.updateRedPoint(EFuncType.VipTask);
    R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.Vip);
  }

  private static onOnlineGoal(): void {
    RedPointMgr.updateRedPoint(EFuncType.Vip_Act);
  }
}

function announceRise(oldLevel: number, newLevel: number): void {
  if (oldLevel < RED_FLAGS_LEVEL && newLevel >= RED_FLAGS_LEVEL) RedPointModel.LoadRedDotReq();
  let id = newLevel;
  while (id > oldLevel && !C.VIPCfg[id]?.showTips) id--;
  if (id > oldLevel) R.notifyView(EEvent.TaskFinishTips, { id, func: EFuncType.Vip, state: VipTaskState.Get });
  VipData.levelUpData = { oldLevel, newLevel };
  timers.once(LEVEL_UP_DELAY_MS, VipModel, queueLevelUp);
}

/** A queued pop-up without data would block the queue. */
function queueLevelUp(): void {
  if (VipData.levelUpData) PopUpMgr.addPopPanel(PanelType.VipLevelUp);
}

function cancelLevelUp(): void {
  VipData.levelUpData = null;
  PopUpMgr.removePop(PanelType.VipLevelUp);
}

/** A guide may start at a VIP level or at a task group. */
function lookForGuide(): void {
  if (!ports.guide.isForceGuide) ports.guide.checkGuide();
}
