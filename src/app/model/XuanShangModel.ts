import { XSTaskData } from '#app/data/XSTaskData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import type { BountyUseType } from '#enums/bounty';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateTaskInfo]: Reply<ProtoDef.onXSAccept>['msgPubTask'];
    [EEvent.AddTask]: Reply<ProtoDef.onXSTaskAdd>['msgPubTask'];
    [EEvent.RemoveTask]: Reply<ProtoDef.onXSTaskSubOne>;
    [EEvent.UpdateLock]: { tId: number; locking: boolean };
  }
}

const GUARDED = [
  ProtoDef.onXSTaskAdd,
  ProtoDef.onXSTaskUpdate,
  ProtoDef.onXSTaskSpeedAll,
  ProtoDef.onXSTaskSubAll,
] as const;
const GUARDED_BY_TASK = [
  ProtoDef.onXSTaskLock,
  ProtoDef.onXSTaskOpen,
  ProtoDef.onXSAccept,
  ProtoDef.onXSTaskSpeedOne,
  ProtoDef.onXSTaskSubOne,
] as const;

/** Messages of the bounty board. */
export class XuanShangModel extends AModel {
  static register(): void {
    XuanShangModel.addProto(ProtoDef.onXSTask, ...GUARDED, ...GUARDED_BY_TASK);
    for (const id of GUARDED) XuanShangModel.addGuard(id);
    for (const id of GUARDED_BY_TASK) XuanShangModel.addGuard(id, { about: 'id' });
    XSTaskData.init();
  }

  // --- Requests ----------------------------------------------------------------------------

  static getTask(): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTask);
  }

  static taskAccept(id: number, hero: number[]): void {
    XuanShangModel.sendMsg(ProtoDef.onXSAccept, { id, hero });
  }

  static taskAdd(useType: BountyUseType, number: number): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskAdd, { useType, number });
  }

  static tasklock(id: number): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskLock, { id });
  }

  /** Unlocks a task. */
  static taskOpen(id: number): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskOpen, { id });
  }

  /** The paid refresh. */
  static taskUpdate(): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskUpdate);
  }

  static taskSpeedOne(id: number): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskSpeedOne, { id });
  }

  static taskSpeedAll(): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskSpeedAll);
  }

  static taskSubmit(id: number): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskSubOne, { id });
  }

  static taskSubmitAll(): void {
    XuanShangModel.sendMsg(ProtoDef.onXSTaskSubAll);
  }

  // --- Handlers ----------------------------------------------------------------------------

  static onXSTask({ msgPubTask }: Reply<ProtoDef.onXSTask>): void {
    XSTaskData.setData(msgPubTask);
    R.notifyView(EEvent.LoadTask);
  }

  static onXSAccept({ msgPubTask }: Reply<ProtoDef.onXSAccept>): void {
    XSTaskData.updateTaskInfo(msgPubTask);
    R.notifyView(EEvent.UpdateTaskInfo, msgPubTask);
  }

  static onXSTaskAdd({ msgPubTask }: Reply<ProtoDef.onXSTaskAdd>): void {
    XSTaskData.addTask(msgPubTask);
    R.notifyView(EEvent.AddTask, msgPubTask);
    R.notifyView(EEvent.UpdateItem);
  }

  static onXSTaskLock({ id }: Reply<ProtoDef.onXSTaskLock>): void {
    XSTaskData.updateTaskLock(id, true);
    R.notifyView(EEvent.UpdateLock, { tId: id, locking: true });
  }

  static onXSTaskOpen({ id }: Reply<ProtoDef.onXSTaskOpen>): void {
    XSTaskData.updateTaskLock(id, false);
    R.notifyView(EEvent.UpdateLock, { tId: id, locking: false });
  }

  static onXSTaskUpdate({ msgPubTask }: Reply<ProtoDef.onXSTaskUpdate>): void {
    XSTaskData.setData(msgPubTask);
    R.notifyView(EEvent.UpdateTask);
  }

  static onXSTaskSpeedOne(reply: Reply<ProtoDef.onXSTaskSpeedOne>): void {
    XuanShangModel.onXSTaskSubOne(reply);
  }

  static onXSTaskSpeedAll(reply: Reply<ProtoDef.onXSTaskSpeedAll>): void {
    XuanShangModel.onXSTaskSubAll(reply);
  }

  static onXSTaskSubOne(reply: Reply<ProtoDef.onXSTaskSubOne>): void {
    XSTaskData.removeTask(reply.id);
    R.notifyView(EEvent.RemoveTask, reply);
  }

  static onXSTaskSubAll({ id }: Reply<ProtoDef.onXSTaskSubAll>): void {
    XSTaskData.removeTasks(id);
    R.notifyView(EEvent.UpdateTask);
  }
}
