import { ActivityData } from '#app/data/ActivityData';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { ActivityDefinition, type KindRow } from '#app/manager/activity/ActivityDefinition';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import type { TabParams } from '#app/manager/activity/ActivityTab';
import { ActivityModel } from '#app/model/ActivityModel';
import { AView } from '#core/base/AView';
import type { Table } from '#core/config/C';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Label, type Node, timers } from '#engine';
import { EActRedType, type EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { BusinessActivity } from '#formats/messages/activities';
import type { Cfg } from '#formats/records';
import type { ActivityBgComp } from './ActivityBgComp';

/**
 * Base of the pages of the activity window. `Row` is the row of the kind's table, `Ext` the opener's parameters.
 * It wires the nodes named "bgcomp" (the header) and "list", where the screen has them.
 *
 * A page never closes itself: the window keeps it. When its offer is over, it calls `sendUpdateMainTab`.
 */
export class ActivityBase<Row extends KindRow = KindRow, Ext = unknown> extends AView<TabParams<Ext>> {
  /** The list starts this far above the header's lower edge. */
  protected readonly bgToCompOffY = 20;

  // --- The activity ------------------------------------------------------------------------

  get activityId(): number {
    return this.viewInfo?.data?.activityId ?? 0;
  }

  get activityNum(): number {
    return this.viewInfo?.data?.activityNum ?? 0;
  }

  get activityData(): BusinessActivity | null {
    return ActivityData.getActivityData(this.activityId);
  }

  get busActConfig(): Cfg<'BusActCfg'> | null {
    return ActivityData.getBusActCfg(this.activityId);
  }

  get showTypeCfg(): Cfg<'BusActShowTypeCfg'> | null {
    return ActivityData.getShowTypeCfg(this.activityId);
  }

  /** The kind's whole table. */
  get activityConfig(): Table<Row> | null {
    return this.activityData && this.busActConfig && ActivityDefinition.getActCfgTableById<Row>(this.activityId);
  }

  /** The rows of the period that runs now, which may be later than `activityNum`. */
  get configList(): Row[] {
    const activity = this.activityData;
    return (activity && ActivityData.getActConfigList<Row>(activity.activityId, activity.num)) ?? [];
  }

  get config(): Row | null {
    return this.configList[0] ?? null;
  }

  get bgSkinPath(): string {
    return ActivityData.getActivityBg(this.activityId);
  }

  /** Seconds left; -1 after the end, and 0 without a record. */
  get endTimeDiff(): number {
    const activity = this.activityData;
    return activity ? Math.max(activity.endTime - TimeUtils.getServerTime(), -1) : 0;
  }

  getBusActCfgValue(key: EActValueType): number {
    return ActivityData.getActCfgValue(this.activityId, key);
  }

  // --- Life --------------------------------------------------------------------------------

  protected override _createComp(): void {
    this.initCompVar();
    super._createComp();
  }

  private initCompVar(): void {
    const header = this.actBgComp;
    if (!header) return;
    header.loadedHandler = () => this.updateCompPos();
    header.activityId = this.activityId;
  }

  /** Runs each time the page is shown, also when a pop-up above the window closes. */
  override onRefresh(marksSeen = true): void {
    if (!this.activityId) return;
    if (marksSeen) this.updateRedPoint();
    ActivityModel.RequestActivityData(this.activityId);
  }

  /** Some pages ask only once, and another window may have shown another activity of the kind since. */
  override showAsPage(index: number): void {
    super.showAsPage(index);
    if (this.isLive && ActivityRedPoint.isReplaced(this.activityId)) ActivityModel.RequestActivityData(this.activityId);
  }

  /** Puts 3D models over the nodes that they belong to. Runs a frame after a resize, when the camera has the new size. */
  protected setModelsPosition(): void {}
  override onResize(): void {
    timers.frameOnce(1, this, this.setModelsPosition);
  }

  /** Runs before a tab is selected. */
  switchOtherTab(): void {}

  protected override onDestroy(): void {
    if (this.activityId) this.updateRedPoint();
    super.onDestroy();
  }

  /** Makes the window build its tabs anew. */
  protected sendUpdateMainTab(): void {
    R.notifyView(EEvent.UpdateActivityMainTab);
  }

  // --- Header ------------------------------------------------------------------------------

  protected get actBgComp(): ActivityBgComp | undefined {
    return (this as { bgcomp?: ActivityBgComp }).bgcomp;
  }

  /** The upper edge of what stands below the header. */
  protected get belowHeader(): number {
    return (this.actBgComp?.height ?? 0) - this.bgToCompOffY;
  }

  protected get listComp(): Node | undefined {
    return (this as { list?: Node }).list;
  }

  protected getTimeLabel(): Label | undefined {
    return this.actBgComp?.timeLabel;
  }

  /** Runs after each load of the header's picture. A page sets a description of its own here. */
  protected updateCompPos(): void {
    if (this.actBgComp && this.listComp) this.listComp.top = this.belowHeader;
  }

  // --- Countdown ---------------------------------------------------------------------------

  /** Starts the countdown to the activity's end, or refreshes it. */
  protected runTimer(): void {
    const activity = this.activityData;
    if (!activity) return;
    this.removeTimer();
    if (!ActivityOpen.checkActTimeOpen(activity)) return;
    ATools.loop(1000, this, this.updateTimer);
  }

  protected removeTimer(): void {
    timers.clear(this, this.updateTimer);
  }

  protected updateTimer(): void {
    const label = this.getTimeLabel();
    const isOver = !this.activityData || this.endTimeDiff < 0;
    if (label && !isOver) {
      label.text = TimeUtils.format2(this.endTimeDiff, true);
      return;
    }
    this.removeTimer();
    if (label) this.sendUpdateMainTab();
  }

  // --- Red point ---------------------------------------------------------------------------

  /** Marks the activity as seen. */
  protected updateRedPoint(): void {
    const red = this.busActConfig?.red;
    if (red === EActRedType.LogicAndLogin) ActivityRedPoint.setFlog(this.activityId);
    else if (red === EActRedType.FristLogin) ActivityRedPoint.addRedPointByTimes(this.activityId);
    this.sendRedPointCheck();
  }

  /** Clears the server's red flag: from now on only the kind's own test decides. */
  protected clearServerFlag(): void {
    ActivityData.updateActRedPoint(this.activityId, false);
    this.sendRedPointCheck();
  }

  protected sendRedPointCheck(): void {
    R.notifyView(EEvent.RedCheck, { key: this.activityId, isAll: false });
  }
}
