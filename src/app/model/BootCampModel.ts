import { BootCampData } from '#app/data/BootCampData';
import { isClaimable } from '#app/data/taskLists';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TrainDataReqSucc]: Reply<ProtoDef.onTrainDataReq_1319000>;
    [EEvent.RecTrainRewSucc]: Reply<ProtoDef.onRecTrainRewReq_1319001>;
    [EEvent.SendTrainDataSucc]: Reply<ProtoDef.onSendTrainDataResp_1319050>;
  }
}

/** Messages of the novice boot camp. */
export class BootCampModel extends AModel {
  static register(): void {
    BootCampModel.addProto(
      ProtoDef.onTrainDataReq_1319000,
      ProtoDef.onRecTrainRewReq_1319001,
      ProtoDef.onSendTrainDataResp_1319050,
    );
    BootCampModel.addClaims(ProtoDef.onRecTrainRewReq_1319001);
    BootCampData.init();
    FunctionOpen.addTest(EFuncType.BootCamp, () => !BootCampData.checkAllFinish());
  }

  /** Only the list contains whether the camp is finished, which removes its button. */
  static requestAtEntry(): void {
    if (FuncUtils.FuncBtnShow(EFuncType.BootCamp)) BootCampModel.TrainDataReq_1319000();
  }

  static TrainDataReq_1319000(): void {
    BootCampModel.sendMsg(ProtoDef.onTrainDataReq_1319000);
  }

  static RecTrainRewReq_1319001(id: number): void {
    BootCampModel.sendMsg(ProtoDef.onRecTrainRewReq_1319001, { id });
  }

  static onTrainDataReq_1319000(reply: Reply<ProtoDef.onTrainDataReq_1319000>): void {
    BootCampData.setData(reply);
    R.notifyView(EEvent.TrainDataReqSucc, reply);
    if (BootCampData.checkAllFinish()) R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.BootCamp);
  }

  static onRecTrainRewReq_1319001(reply: Reply<ProtoDef.onRecTrainRewReq_1319001>): void {
    BootCampData.updateData(reply);
    R.notifyView(EEvent.RecTrainRewSucc, reply);
  }

  static onSendTrainDataResp_1319050(push: Reply<ProtoDef.onSendTrainDataResp_1319050>): void {
    const tasks = [...push.msgTrain].sort((a, b) => a.id - b.id);
    if (!tasks.length) return;
    BootCampData.updateDataList(push);
    for (const { id, state } of tasks) R.notifyView(EEvent.TaskFinishTips, { id, func: EFuncType.BootCamp, state });
    R.notifyView(EEvent.SendTrainDataSucc, push);
    if (tasks.some(isClaimable)) RedPointMgr.updateRedPoint(EFuncType.BootCamp);
  }
}
