import { MsgTips } from '#app/components/pop/MsgTips';
import { DAY_MS, QiriData } from '#app/data/QiriData';
import { byState } from '#app/data/taskLists';
import { QiriModel } from '#app/model/QiriModel';
import { PayUtils } from '#app/utils/PayUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import type { Nodes } from '#generated/nodes';
import type { DayTab } from './QiriDayTabItem';
import { packOffer, type ShopEntry } from './QiriShopItem';
import { targetTaskOf } from './QiriTaskItem';
import { QiriTaskNumComp } from './QiriTaskNumComp';
import { SHOP_TAB, type TypeTab } from './QiriTypeTabItem';

export interface QiriMainView extends Nodes<'qiri/QiriMainView'> {}

const TEXT_NOT_YET = 1260005;
const TEXT_TASK_TIME = 1260006;
const TEXT_SHOP_TIME = 1260007;
const TEXT_TASKS_OVER = 1260008;
const TEXT_COUNT = 1260010;
const TEXT_FIRST_DAY = 1260011;
const TEXT_SHOP = 1260021;

/** Half the width of a marker. */
const MARKER_OFFSET = 60;

function dayTab(day: number): DayTab {
  const red = QiriData.checkTaskRed(day) || QiriData.checkShopRed(day);
  return { day, red, text: L.getLan(TEXT_FIRST_DAY + day - 1), lock: day > QiriData.day };
}

function typeTabs(day: number): TypeTab[] {
  const tasks = QiriData.getTabs(day).map(tabIndex => ({
    tabIndex,
    text: L.getLan(C.SevenTargetTabCfg[tabIndex]?.name ?? 0),
    red: QiriData.checkTaskRed(day, tabIndex),
  }));
  return [...tasks, { tabIndex: SHOP_TAB, text: L.getLan(TEXT_SHOP), red: QiriData.checkShopRed(day) }];
}

const isSoldOut = ({ id, isCharge }: ShopEntry): boolean => QiriData.getLeftNum(id, isCharge) === 0;

function timeUntil(endMs: number): string {
  return TimeUtils.format2(Math.max(0, Math.ceil((endMs - TimeUtils.getServerTimeMill()) / 1000)), true);
}

/** The seven-day targets: a tab for each day, and in it tabs of tasks and a shop. */
export class QiriMainView extends AView {
  private day = 1;
  private tab = SHOP_TAB;
  private markers: QiriTaskNumComp[] = [];
  /** The days whose packs were reported as seen. */
  private readonly reported = new Set<number>();

  protected override onCreate(): void {
    // As a tab of the activity window, it has that window's bars.
    if (this.viewInfo?.popType !== PopEnum.Null) {
      this.showCoins(EFuncType.QiriTarget, GameRuleType.QiriTarget);
      this.showBack();
      this.keepBelowNotch(this.box_page);
    }
    QiriModel.getQiriData();
    this.list_day.selectHandler = index => this.onDayTab(index);
    this.list_type.selectHandler = index => this.selectType(index);
    this.addMarkers();

    const days = QiriData.getDays().map(dayTab);
    const first = Math.max(
      0,
      days.findIndex(({ red }) => red),
    );
    this.list_day.array = days;
    this.list_day.selectQuietly(first);
    this.list_day.scrollTo(first);
    this.selectDay(days[first]?.day ?? 1);
    timers.loop(1000, this, this.showTimes);
  }

  override onRefresh(): void {
    QiriModel.getQiriData();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.QiriDataUpdate];
  }

  override handleMessage(): void {
    this.showAll();
  }

  // --- Selection ---------------------------------------------------------------------------

  /** Tomorrow can be looked at, later days cannot. */
  private onDayTab(index: number): void {
    const days = QiriData.getDays();
    if (days[index] <= QiriData.day + 1) {
      this.selectDay(days[index]);
      return;
    }
    MsgTips.tipsError2Tag(TEXT_NOT_YET);
    this.list_day.selectQuietly(days.indexOf(this.day));
  }

  private selectDay(day: number): void {
    this.day = day;
    this.list_type.array = typeTabs(day);
    this.list_type.selectQuietly(0);
    this.selectType(0);
  }

  private selectType(index: number): void {
    this.tab = typeTabs(this.day)[index].tabIndex;
    this.showAll();
    this.list_task.scrollTo(0);
    this.list_shop.scrollTo(0);
  }

  // --- What is shown -----------------------------------------------------------------------

  private showAll(): void {
    const isShop = this.tab === SHOP_TAB;
    // Also at midnight, which marks every shop again.
    if (isShop) QiriData.setShopEnter(this.day);
    this.list_day.update(QiriData.getDays().map(dayTab));
    this.list_type.update(typeTabs(this.day));
    this.list_shop.visible = isShop;
    this.list_task.visible = !isShop;
    if (isShop) this.showShop();
    else this.list_task.update(QiriData.getTaskIds(this.day, this.tab).map(targetTaskOf).sort(byState));
    this.showFinalRewards();
    this.showTimes();
  }

  private showShop(): void {
    const { day } = this;
    const packs = GameConst.isPay() ? QiriData.getChargeIds(day).map(id => ({ id, isCharge: true })) : [];
    const goods = QiriData.getShopIds(day).map(id => ({ id, isCharge: false }));
    this.list_shop.update([...packs, ...goods].sort((a, b) => Number(isSoldOut(a)) - Number(isSoldOut(b))));
    if (this.reported.has(day) || day > QiriData.day) return;
    this.reported.add(day);
    for (const pack of packs) if (!isSoldOut(pack)) PayUtils.payReport([packOffer(pack.id).showDot]);
  }

  /** They are evenly spaced, whatever counts they need. */
  private addMarkers(): void {
    const { length } = rowsOf(C.SevenTargetFinalRCfg);
    this.markers = Array.from({ length }, (_, i) => {
      const marker = this.box_markers.addChild(new QiriTaskNumComp());
      marker.x = ((i + 1) * this.bar.width) / length - MARKER_OFFSET;
      return marker;
    });
    this.bar.setLabelShow(false);
  }

  private showFinalRewards(): void {
    const rows = rowsOf(C.SevenTargetFinalRCfg);
    const count = QiriData.getFinalNum();
    this.bar.max = Math.max(...rows.map(({ con }) => con));
    this.bar.value = count;
    this.lbl_count.text = L.getLanFM(TEXT_COUNT, count);
    for (const [i, marker] of this.markers.entries()) marker.updateCell(rows[i]);
  }

  private showTimes(): void {
    const { endTime } = QiriData;
    if (!endTime) return;
    const tasksEnd = endTime - DAY_MS;
    this.lbl_time.text = timeUntil(endTime);
    if (this.tab === SHOP_TAB) this.lbl_partTime.text = L.getLanFM(TEXT_SHOP_TIME, timeUntil(endTime));
    else if (TimeUtils.getServerTimeMill() < tasksEnd)
      this.lbl_partTime.text = L.getLanFM(TEXT_TASK_TIME, timeUntil(tasksEnd));
    else this.lbl_partTime.text = L.getLan(TEXT_TASKS_OVER);
  }
}
