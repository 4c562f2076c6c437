import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { CampGoal, TaskState } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { MsgTrain } from '#formats/messages/tasks';
import type { Cfg } from '#formats/records';
import { stageProgress } from '#formats/stage';
import { RedPointData } from './RedPointData';
import { byState, isClaimable, loggedRow, updateHeld } from './taskLists';

type Row = Cfg<'TrainingCampCfg'>;

/** The goals whose target is their row's second number. */
const WITH_DETAIL: readonly CampGoal[] = [
  CampGoal.HeroesOfLevel,
  CampGoal.HeroesOfStar,
  CampGoal.Summon,
  CampGoal.Wish,
];

export const campTargetOf = ({ type, con }: Row): number => con[WITH_DETAIL.includes(type) ? 1 : 0] ?? 0;

export const campProgressText = (row: Row, num: number): string =>
  row.type === CampGoal.Stage ? stageProgress(num, campTargetOf(row)) : `${num}/${campTargetOf(row)}`;

const orderOf = ({ id }: MsgTrain): number => C.TrainingCampCfg[id]!.order;

/** The tasks of the novice boot camp. */
export class BootCampData {
  /** By tab number. */
  static data: Map<number, MsgTrain[]> | null = null;
  static isUsePush = false;
  static readonly clear = fresh(BootCampData);

  static init(): void {
    RedPointData.register(EFuncType.BootCamp, BootCampData, BootCampData.checkShowRed);
  }

  static setData({ msgTrain }: Reply<ProtoDef.onTrainDataReq_1319000>): void {
    const tabs = new Map<number, MsgTrain[]>();
    for (const task of msgTrain) {
      const row = loggedRow(C.TrainingCampCfg, task.id);
      if (row) tabs.set(row.tab, [...(tabs.get(row.tab) ?? []), task]);
    }
    BootCampData.data = tabs;
    BootCampData.isUsePush = false;
  }

  static updateData({ msgTrain }: Reply<ProtoDef.onRecTrainRewReq_1319001>): void {
    BootCampData.updateDataList({ msgTrain: [msgTrain] });
  }

  static updateDataList({ msgTrain }: Reply<ProtoDef.onSendTrainDataResp_1319050>): void {
    const { data } = BootCampData;
    // A push may arrive before the list does.
    if (!data) {
      alog('训练营列表未加载');
      return;
    }
    for (const task of msgTrain) {
      const row = loggedRow(C.TrainingCampCfg, task.id);
      if (row) updateHeld(data.get(row.tab) ?? [], task);
    }
  }

  /** In the order of the list. */
  static getTabTasks(tab: number): MsgTrain[] {
    return [...(BootCampData.data?.get(tab) ?? [])].sort((a, b) => byState(a, b) || orderOf(a) - orderOf(b));
  }

  static getAllTasks(): MsgTrain[] {
    return [...(BootCampData.data?.values() ?? [])].flat();
  }

  static checkAllFinish(): boolean {
    return BootCampData.data !== null && BootCampData.getAllTasks().every(({ state }) => state === TaskState.Claimed);
  }

  // --- Red points --------------------------------------------------------------------------

  static checkShowRed(): boolean {
    return BootCampData.data ? BootCampData.findShowRedTab() >= 0 : RedPointData.getLoginRedDot(EFuncType.BootCamp);
  }

  static checkTabShowRed(tab: number): boolean {
    return BootCampData.data?.get(tab)?.some(isClaimable) ?? false;
  }

  /** The lowest tab number with a claimable task, or -1. */
  static findShowRedTab(): number {
    const tabs = [...(BootCampData.data?.keys() ?? [])].sort((a, b) => a - b);
    return tabs.find(BootCampData.checkTabShowRed) ?? -1;
  }
}
