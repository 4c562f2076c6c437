import { TabInfo } from '#app/components/base/TabInfo';
import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.DailyTasksMain]: { index?: number } | undefined;
  }
}

const TABS = [
  [SkinEnum.DailyTasksView, EFuncType.DailyTasks_tab, '日常任务'],
  [SkinEnum.DailyTasksView, EFuncType.WeekTasks, '周常任务'],
  [SkinEnum.AchievementMain, EFuncType.Achievement, '成就'],
] as const;

/** Opens the task window. */
export class DailyTaskCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.DailyTasksMain]: wanted => {
      const shown = TABS.filter(([, func], i) => i === 0 || FuncUtils.FuncBtnShow(func));
      const tabs = shown.map(([skin, func, text]) => new TabInfo(skin, '', func, text));
      ViewMgr.popView(this.getTabView(EEvent.DailyTasksMain, tabs, wanted, 0, TabType.borderTop, PopEnum.Comm));
    },
  };
}
