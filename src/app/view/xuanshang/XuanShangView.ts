import { onHold } from '#app/components/base/onHold';
import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { showPrizeLight } from '#app/components/icon/prizeLight';
import { MoonCardData } from '#app/data/MoonCardData';
import { starOf, stateOf, XSTaskData } from '#app/data/XSTaskData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { XuanShangModel } from '#app/model/XuanShangModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { settingList } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Node, subjects } from '#engine';
import { BountySetting, BountyUseType } from '#enums/bounty';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { MsgPubTask } from '#formats/messages/bounty';
import type { Nodes } from '#generated/nodes';
import { confirmRefresh, heldItem, refreshCost, speedUpAll, submitAll, useManyItems, useOneItem } from './actions';
import type { XSTaskItem } from './XSTaskItem';

export interface XuanShangView extends Nodes<'xuanshang/XuanShangView'> {}

const TEXT_STATUS = 1050010;
const HOLD_MS = 500;
/** The status line makes room for the privilege icons. */
const STATUS_SHIFT = 75;

/** Offered tasks first, then by state, then the highest star. */
const boardOrder = (a: MsgPubTask, b: MsgPubTask): number =>
  Number(a.locking) - Number(b.locking) || stateOf(a) - stateOf(b) || starOf(b) - starOf(a);

/** Before the tasks have come, a refresh would look free, and nothing rare be lost with it. */
function whenLoaded(act: () => void): void {
  if (XSTaskData.taskData) act();
}

/** The bounty board. */
export class XuanShangView extends AView {
  override $viewName = 'XuanShangView';

  /** The store's tasks in the order shown. */
  private entries: MsgPubTask[] = [];

  protected override onCreate(): void {
    R.notifyView(EEvent.RedCheck, { key: EFuncType.XuanShang, isAll: false });
    XSTaskData.isUsePush = false;
    this.showBack();
    this.showCoins(EFuncType.XuanShang);
    this.keepBelowNotch(this.box_page);
    // Above the footer that `showBack` adds.
    this.addChild(this.box_oneKey);

    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.XuanShange));
    this.btn_refresh.on('click', this, () => whenLoaded(() => confirmRefresh(() => this.refresh())));
    this.btn_speedAll.on('click', this, () => whenLoaded(speedUpAll));
    this.btn_submitAll.on('click', this, () => whenLoaded(submitAll));
    this.bindItemButton(this.btn_use1, BountyUseType.Normal);
    this.bindItemButton(this.btn_use2, BountyUseType.Advanced);
    // A refresh would also replace the tasks that are about to be added, and cost more for them. To speed up all would also
    // pay for the whole time of a task that is about to start.
    this.dimWhileWaiting(this.btn_refresh, ProtoDef.onXSTaskUpdate, ProtoDef.onXSTaskAdd, ProtoDef.onXSTaskOpen);
    this.dimWhileWaiting(this.btn_speedAll, ProtoDef.onXSAccept);
    RequestGuard.watch(ProtoDef.onXSTaskUpdate, this, state => {
      this.btn_refresh.currentState = state === 'waiting' ? ButtonState.Gray : ButtonState.Yellow;
    });

    this.createPrivileges();
    this.onRefresh();
    XuanShangModel.getTask();
    // From now on the red point rests on the board, so it is requested again also when this screen is closed.
    OpeningRequests.during(R.app.menu!, () => OpeningRequests.record(XuanShangModel.getTask));
    ATools.loop(1000, this, this.tick);
  }

  /** Items, diamonds and month cards may have been bought under another screen. */
  override onRefresh(): void {
    this.showCosts();
    for (const { tid, day } of MoonCardData.cardData) {
      const icon = this.privilegeIcons[tid - 1];
      if (icon) showPrizeLight(icon.parent!, day >= 0);
    }
  }

  protected override doDestroy(): void {
    RedPointMgr.updateRedPoint(EFuncType.XuanShang);
  }

  protected override reactions(): Reactions {
    return {
      ...whenGoodsChange(() => this.showCosts()),
      [EEvent.LoadTask]: () => this.sortBoard(),
      [EEvent.UpdateTask]: () => this.sortBoard(),
      [EEvent.UpdateLock]: () => this.showTasks(),
      [EEvent.RemoveTask]: () => this.showTasks(),
      [EEvent.UpdateItem]: () => this.showCosts(),
      [EEvent.UpdateTaskInfo]: () => {
        this.showTasks();
      },
      [EEvent.AddTask]: added => {
        this.entries.unshift(...added.toReversed());
        this.showTasks();
        this.list.scrollTo(0);
      },
    };
  }

  /** A tap uses one item, and holding the button asks how many. */
  private bindItemButton(button: Node, useType: BountyUseType): void {
    let wasHeld = false;
    const askCount = () => {
      wasHeld = true;
      useManyItems(useType);
    };
    onHold(button, askCount, HOLD_MS);
    button.on('down', this, () => (wasHeld = false));
    button.on('click', this, () => wasHeld || useOneItem(useType));
    this.dimWhileWaiting(button, ProtoDef.onXSTaskAdd);
  }

  private get privilegeIcons() {
    return [this.img_card1, this.img_card2];
  }

  private createPrivileges(): void {
    const isShown = FuncUtils.FuncOpen(EFuncType.MoonCard);
    const props = settingList(BountySetting.PrivilegeProps);
    this.box_cards.visible = isShown;
    this.box_status.centerX = isShown ? STATUS_SHIFT : 0;
    for (const [i, icon] of this.privilegeIcons.entries()) {
      const data = { attr: RoleAttrEnum.Prop, id: props[i], num: 0 };
      icon.src = PathMgr.getIconJSON(data.attr, data.id);
      icon.on('click', this, () => R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource.XuanShang }));
    }
  }

  private refresh(): void {
    XuanShangModel.taskUpdate();
    this.list.scrollTo(0);
  }

  private sortBoard(): void {
    this.entries = XSTaskData.tasks.toSorted(boardOrder);
    this.showTasks();
  }

  private showTasks(): void {
    this.entries = this.entries.filter(task => XSTaskData.tasks.includes(task));
    this.list.update([...this.entries]);
    this.showCosts();
    this.showStatus();
  }

  private showCosts(): void {
    if (XSTaskData.taskData) this.btn_refresh.setItemJSON(refreshCost());
    this.btn_use1.setItemJSON(heldItem(BountyUseType.Normal));
    this.btn_use2.setItemJSON(heldItem(BountyUseType.Advanced));
    subjects.set(this.btn_refresh, this.entries);
    for (const button of [this.btn_use1, this.btn_use2]) subjects.set(button, this.entries, 'plain');
  }

  private showStatus(): void {
    const offered = `${XSTaskData.getUnLockNum()}/${XSTaskData.dailyCount}`;
    const untilMidnight = TimeUtils.format(TimeUtils.getZeroClock() - TimeUtils.getServerTime());
    this.lbl_status.text = L.getLanFM(TEXT_STATUS, offered, untilMidnight, XSTaskData.getLockNum());
  }

  private tick(): void {
    if (!XSTaskData.taskData) return;
    this.showStatus();
    for (const cell of this.list.cells) (cell as XSTaskItem).tick();
  }
}
