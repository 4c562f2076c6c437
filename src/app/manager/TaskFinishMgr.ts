import { TaskFinishData, type TaskNotice } from '#app/data/TaskFinishData';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ScreenShow } from './ScreenShow';

const FINISHED = 1;
const CLAIMED = 2;
/** Notices are gathered for this time: one action often finishes several tasks. */
const GATHERING_MS = 1000;

/** Shows task-complete notices, one after the other. */
export class TaskFinishMgr {
  /** Oldest first. */
  static taskQueue: TaskNotice[] = [];
  /** A notice is on screen. */
  static isPoping = false;
  /** Notices being gathered, by function. */
  static readonly collectMap = new Map<number, TaskNotice[]>();

  static pushPop(notice: TaskNotice): void {
    if (notice.state === CLAIMED) return;
    const key = TaskFinishData.mergeKeyOf(notice);
    if (!key) {
      TaskFinishMgr.taskQueue.push(notice);
      TaskFinishMgr.checkPop();
      return;
    }
    const gathered = TaskFinishMgr.collectMap.get(key) ?? [];
    if (!gathered.length) timers.once(GATHERING_MS, gathered, TaskFinishMgr.release, [key]);
    TaskFinishMgr.collectMap.set(key, gathered);
    add(gathered, notice);
  }

  private static release(key: number): void {
    const gathered = TaskFinishMgr.collectMap.get(key) ?? [];
    TaskFinishMgr.collectMap.delete(key);
    const notice = gathered.length > 1 ? TaskFinishData.parseCollect(gathered) : gathered[0];
    if (notice) TaskFinishMgr.taskQueue.push(notice);
    TaskFinishMgr.checkPop();
  }

  /** Shows the next notice, if now is the time. */
  static checkPop(): void {
    if (ports.battle.isInBattle || TaskFinishMgr.isPoping) return;
    if (ScreenShow.isOn) {
      ScreenShow.atNextChange(TaskFinishMgr.checkPop);
      return;
    }
    const next = TaskFinishMgr.taskQueue.shift();
    // A forced guide allows no notice: the one whose turn it is, is dropped.
    if (!next || ports.guide.isForceGuide) return;
    if (next.state !== FINISHED) {
      TaskFinishMgr.checkPop();
      return;
    }
    TaskFinishMgr.isPoping = true;
    R.notifyView(EEvent.TaskFinishTipsPop, next);
  }

  /** The notice has gone. */
  static endPop(): void {
    TaskFinishMgr.isPoping = false;
    TaskFinishMgr.checkPop();
  }

  static clear(): void {
    for (const gathered of TaskFinishMgr.collectMap.values()) timers.clearAll(gathered);
    TaskFinishMgr.collectMap.clear();
    TaskFinishMgr.taskQueue = [];
    TaskFinishMgr.isPoping = false;
  }
}

/** Of the boot camp's tasks, which follow each other, the first one stands for all. */
function add(gathered: TaskNotice[], notice: TaskNotice): void {
  const at = notice.func === EFuncType.BootCamp ? gathered.findIndex(({ func }) => func === notice.func) : -1;
  if (at < 0) gathered.push(notice);
  else if (notice.id < gathered[at].id) gathered[at] = notice;
}
