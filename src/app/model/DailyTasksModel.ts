import { DailyTasksData } from '#app/data/DailyTasksData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Messages of the daily and weekly tasks. */
export class DailyTasksModel extends AModel {
  static register(): void {
    DailyTasksModel.addProto(
      ProtoDef.ActiveDataResp,
      ProtoDef.RecActiveTaskRewResp,
      ProtoDef.SendActiveTaskResp,
      ProtoDef.SendActiveTaskRedResp,
    );
    DailyTasksModel.addClaims(ProtoDef.RecActiveTaskRewResp);
    DailyTasksData.init();
  }

  static ActiveDataReq(): void {
    DailyTasksModel.sendMsg(ProtoDef.ActiveDataResp);
  }

  static RecActiveTaskRewReq(id: number): void {
    DailyTasksModel.sendMsg(ProtoDef.RecActiveTaskRewResp, { id });
  }

  static ActiveDataResp(reply: Reply<ProtoDef.ActiveDataResp>): void {
    DailyTasksData.setRedPoint(false);
    DailyTasksData.setData(reply);
    R.notifyView(EEvent.DailyTasksUpdata);
    checkRed();
  }

  static RecActiveTaskRewResp({ msgActiveTask }: Reply<ProtoDef.RecActiveTaskRewResp>): void {
    DailyTasksData.setTaskData(msgActiveTask);
    R.notifyView(EEvent.DailyTasksTaskUpdata);
    checkRed();
  }

  static SendActiveTaskResp(push: Reply<ProtoDef.SendActiveTaskResp>): void {
    DailyTasksData.updataData(push);
    R.notifyView(EEvent.DailyTasksUpdata);
  }

  static SendActiveTaskRedResp(): void {
    DailyTasksData.setRedPoint(true);
    checkRed();
  }
}

/** Not left to the window, which may be closed when an answer comes. */
const checkRed = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.DailyTasks, isAll: true });
