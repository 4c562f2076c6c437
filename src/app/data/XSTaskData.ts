import { RedPointMgr } from '#app/manager/RedPointMgr';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { BountySetting, type BountyState } from '#enums/bounty';
import { EFuncType } from '#enums/EFuncType';
import { bountyStateAt, speedUpPrice } from '#formats/bounty';
import type { MsgPubTask } from '#formats/messages/bounty';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

/** The bounty board. It is loaded when its screen opens. */
export class XSTaskData {
  static taskData: MsgPubTask[] | null = null;
  /** Confirmations that the player has switched off: of an advanced item, a refresh, a speed-up, a submission. */
  static autoNoTips = false;
  static updateNoTips = false;
  static speedNoTips = false;
  static submitNoTips = false;
  /** Set by `RedPointData`: the server's own flag counts too. */
  static isUsePush = false;

  static readonly clear = fresh(XSTaskData);

  static init(): void {
    RedPointData.register(EFuncType.XuanShang, XSTaskData, XSTaskData.checkXSRed);
  }

  static get tasks(): readonly MsgPubTask[] {
    return XSTaskData.taskData ?? [];
  }

  static setData(tasks: MsgPubTask[]): void {
    XSTaskData.taskData = tasks;
    RedPointMgr.updateRedPoint(EFuncType.XuanShang);
  }

  static addTask(tasks: readonly MsgPubTask[]): void {
    XSTaskData.taskData?.push(...tasks);
  }

  static removeTask(id: number): void {
    XSTaskData.removeTasks([id]);
  }

  static removeTasks(ids: readonly number[]): void {
    XSTaskData.taskData &&= XSTaskData.taskData.filter(({ id }) => !ids.includes(id));
  }

  static getTaskInfo(id: number): MsgPubTask | undefined {
    return XSTaskData.tasks.find(task => task.id === id);
  }

  /** A started task has no empty fields: those that arrive empty were left out, and stay as they were. */
  static updateTaskInfo(task: MsgPubTask): void {
    const given = Object.entries(task).filter(([, value]) => (Array.isArray(value) ? value.length : value));
    const stored = XSTaskData.getTaskInfo(task.id);
    if (stored) Object.assign(stored, Object.fromEntries(given));
  }

  static updateTaskLock(id: number, locking: boolean): void {
    const stored = XSTaskData.getTaskInfo(id);
    if (stored) stored.locking = locking;
    RedPointMgr.updateRedPoint(EFuncType.XuanShang);
  }

  /** Whether the hero is on a task. */
  static checkHeroUp(heroId: number): boolean {
    return XSTaskData.tasks.some(task => task.msgPartakeHero.some(hero => hero.heroId === heroId));
  }

  static getLockNum(): number {
    return XSTaskData.tasks.filter(task => task.locking).length;
  }

  static getUnLockNum(): number {
    return XSTaskData.tasks.length - XSTaskData.getLockNum();
  }

  static get dailyCount(): number {
    return (C.VIPCfg[RoleData.vipLv]?.BMNum ?? 0) + setting(BountySetting.DailyCount);
  }

  static getSpeedDia(seconds: number): number {
    return speedUpPrice(rowsOf(C.BouMisAccCfg), seconds);
  }

  static checkXSRed(): boolean {
    if (!XSTaskData.taskData) return RedPointData.getLoginRedDot(EFuncType.XuanShang);
    XSTaskData.isUsePush = false;
    return XSTaskData.getUnLockNum() > 0;
  }
}

export const starOf = ({ taskId }: MsgPubTask): number => C.BouMisCfg[taskId]?.star ?? 0;
export const stateOf = (task: MsgPubTask): BountyState => bountyStateAt(task, TimeUtils.getServerTime());
export const secondsLeftOf = ({ endTime }: MsgPubTask): number => Math.max(0, endTime - TimeUtils.getServerTime());
/** In seconds. */
export const durationOf = (task: MsgPubTask): number => (C.BouMisStarCfg[starOf(task)]?.time ?? 0) * 60;
