import { BootCampData } from '#app/data/BootCampData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { BootCampModel } from '#app/model/BootCampModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { clamp } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { TaskState } from '#enums/tasks';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface BootCampMainView extends Nodes<'bootCamp/BootCampMain'> {}

/** Height of a tab, and the most room between two. */
const TAB = { height: 140, gap: 12 };

/** The novice boot camp: tabs at the left, their tasks beside them. */
export class BootCampMainView extends AView {
  private get tab(): number {
    return this.list_tab.getItem<Cfg<'TrainingCampTabCfg'>>(this.list_tab.selectedIndex)?.order ?? 0;
  }

  protected override onCreate(): void {
    BootCampData.isUsePush = false;
    this.showBack();
    this.showCoins(EFuncType.BootCamp);
    this.keepBelowNotch(this.box_page);
    this.offerHelp();
    this.list_tab.selectHandler = () => {
      this.list.scrollTo(0);
      this.showTasks();
    };
    if (BootCampData.data) this.showTabs();
    else BootCampModel.TrainDataReq_1319000();
  }

  /** Where a host's buttons take room, the tabs stand closer together, so that all are in sight. */
  override onResize(): void {
    const { length } = rowsOf(C.TrainingCampTabCfg);
    const spare = this.list_tab.height - length * TAB.height;
    this.list_tab.gapY = clamp(0, TAB.gap, spare / (length - 1));
  }

  override onRefresh(): void {
    if (BootCampData.data) this.showTasks();
  }

  protected override doDestroy(): void {
    if (BootCampData.checkAllFinish()) R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.BootCamp);
    else RedPointMgr.updateRedPoint(EFuncType.BootCamp);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TrainDataReqSucc, EEvent.RecTrainRewSucc];
  }

  /** After the last claim of a tab, the next tab with a claim is selected. After a reconnect the tab stays. */
  override handleMessage(name: string): void {
    const redTab = BootCampData.findShowRedTab();
    if (!this.list_tab.array.length) this.showTabs();
    else if (name === EEvent.RecTrainRewSucc && redTab > 0 && !BootCampData.checkTabShowRed(this.tab))
      this.list_tab.selectedIndex = redTab - 1;
    else this.showTasks();
  }

  private offerHelp(): void {
    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.BootCamp] ?? {};
    this.btn_help.visible = Boolean(desBar && desCon);
    if (desBar && desCon) GameRulesConfig.addRulesConfig(GameRuleType.BootCamp, desBar, desCon);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.BootCamp));
  }

  private showTabs(): void {
    this.list_tab.array = [...rowsOf(C.TrainingCampTabCfg)].sort((a, b) => a.order - b.order);
    this.list_tab.selectQuietly(Math.max(0, BootCampData.findShowRedTab() - 1));
    this.showTasks();
  }

  private showTasks(): void {
    const tasks = BootCampData.getTabTasks(this.tab);
    const all = BootCampData.getAllTasks();
    this.list.visible = tasks.length > 0;
    this.list.update(tasks);
    this.list_tab.redraw();
    this.lbl_count.text = `训练进度 ${all.filter(({ state }) => state === TaskState.Claimed).length}/${all.length}`;
  }
}
