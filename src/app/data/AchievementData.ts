import { FuncUtils } from '#app/utils/FuncUtils';
import { alog, sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgAchieve } from '#formats/messages/achievements';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { byState, isClaimable, loggedRow, updateHeld } from './taskLists';

/** Pushes arrive without a list for a player who unlocked the achievements after the login. */
function heldList(): MsgAchieve[] | null {
  if (!AchievementData.data) alog('成就列表未加载');
  return AchievementData.data;
}

const rankOf = ({ id }: MsgAchieve): number => C.AchieveSortCfg[C.AchieveCfg[id]!.showType]?.request ?? 0;

/** The current achievement of each chain. `HangUpModel` handles their messages. */
export class AchievementData {
  static data: MsgAchieve[] | null = null;
  static isUsePush = true;
  static readonly clear = fresh(AchievementData);

  static init(): void {
    RedPointData.register(EFuncType.Achievement, AchievementData, AchievementData.checkShowRed);
    // The button of the task window leads there, too.
    RedPointData.registerAlso(EFuncType.DailyTasks, AchievementData, AchievementData.checkShowRed);
  }

  static setData({ msgAchieve }: Reply<ProtoDef.onAchieveDataReq_1318000>): void {
    AchievementData.data = msgAchieve;
    AchievementData.isUsePush = false;
  }

  static addData(achievement: MsgAchieve): void {
    const list = heldList();
    if (list?.some(({ id }) => id === achievement.id)) sayError('成就已存在', achievement.id);
    else list?.push(achievement);
  }

  static updateData(achievement: MsgAchieve): void {
    updateHeld(heldList() ?? [], achievement);
  }

  static removeData(removed: number): void {
    AchievementData.data = heldList()?.filter(({ id }) => id !== removed) ?? null;
  }

  /** Those that the role's level shows, in the order of the list. */
  static getShown(): MsgAchieve[] {
    return (AchievementData.data ?? [])
      .filter(({ id }) => (loggedRow(C.AchieveCfg, id)?.request ?? Infinity) <= RoleData.level)
      .sort((a, b) => byState(a, b) || rankOf(a) - rankOf(b));
  }

  static checkShowRed(): boolean {
    return FuncUtils.FuncOpen(EFuncType.Achievement) && AchievementData.getShown().some(isClaimable);
  }

  /** The windows and buttons that lead there show it, too. */
  static updateRedPoint(): void {
    const key = C.FunctionOpenCfg[EFuncType.Achievement]?.parentFunId ?? EFuncType.Achievement;
    R.notifyView(EEvent.RedCheck, { key, isAll: true });
  }
}
