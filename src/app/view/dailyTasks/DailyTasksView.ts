import type { TabHost } from '#app/components/base/TabHost';
import type { TabInfo } from '#app/components/base/TabInfo';
import { DailyTasksData, TaskList } from '#app/data/DailyTasksData';
import { byState } from '#app/data/taskLists';
import { DailyTasksModel } from '#app/model/DailyTasksModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { isAllDone, type TaskEntry } from './DailyTasksItem';

export interface DailyTasksView extends Nodes<'dailyTasks/DailyTasksView'> {}

const LOOKS = {
  [TaskList.Daily]: { resetText: 1200015, banner: 'tasks_daily' },
  [TaskList.Weekly]: { resetText: 1200016, banner: 'tasks_weekly' },
};
/** The list's bottom margin, with and without the all-done panel. */
const LIST_BOTTOM = { withPanel: 182, alone: 28 };

/** The page of both the daily and the weekly tasks. */
export class DailyTasksView extends AView {
  private hasData = false;

  private get tabList(): TabHost['tabList'] | undefined {
    return (this.tabView as TabHost | null)?.tabList;
  }

  override onRefresh(): void {
    DailyTasksModel.ActiveDataReq();
    this.tabSelect((this.viewInfo as TabInfo | null)?.funcType);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.DailyTasksUpdata, EEvent.DailyTasksTaskUpdata, EEvent.DailyTasksClose];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.DailyTasksClose) {
      this.close();
      return;
    }
    if (name === EEvent.DailyTasksUpdata && !this.hasData) this.onFirstData();
    this.updataTask();
  }

  /** Moves on to the weekly tasks when only they have something to do. */
  private onFirstData(): void {
    this.hasData = true;
    const { getTypeRedPoint } = DailyTasksData;
    const isOnlyWeekly = !getTypeRedPoint(TaskList.Daily) && getTypeRedPoint(TaskList.Weekly);
    if (this.tabList && isOnlyWeekly && FuncUtils.FuncOpen(EFuncType.WeekTasks)) this.tabList.selectedIndex = 1;
  }

  private tabSelect(func?: number): void {
    const list = func === EFuncType.WeekTasks ? TaskList.Weekly : TaskList.Daily;
    if (list !== DailyTasksData.curType) this.list.scrollTo(0);
    DailyTasksData.curType = list;
    this.lbl_reset.text = L.getLan(LOOKS[list].resetText);
    this.img_banner.src = PathMgr.getAImages(`activity/activityBg/${LOOKS[list].banner}.jpg`);
    this.tabList?.redraw();
    if (this.hasData) this.updataTask();
  }

  private updataTask(): void {
    const entries = (DailyTasksData.getCurData()?.msgActiveTask ?? []).flatMap((task): TaskEntry[] => {
      const row = DailyTasksData.getTaskInfoById(task.id);
      return row ? [{ ...task, row }] : [];
    });
    const allDone = entries.find(isAllDone);
    this.box_allDone.visible = allDone !== undefined;
    if (allDone) this.box_allDone.updateCell(allDone);
    this.list.bottom = allDone ? LIST_BOTTOM.withPanel : LIST_BOTTOM.alone;
    this.list.update(entries.filter(entry => entry !== allDone).sort(byState));
  }
}
