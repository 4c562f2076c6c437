import { ActivityData, type ButtonEntry } from '#app/data/ActivityData';
import { ChargeData } from '#app/data/ChargeData';
import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { later, Skeleton, timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CLOCKS, type Clock, timeLeft } from './countdowns';

export interface MainActItem extends Nodes<'a__main/MainActItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShowFirstAd]: { x: number; y: number };
  }
}

type Row = Cfg<'MainUiBtnTempalte'>;

/** A button of the main screen: it opens the window of its activities, or does what its function does. */
export class MainActItem extends ItemBox<ButtonEntry> {
  /** In low cells the countdowns of activities have no room. */
  private get isLow(): boolean {
    return this.height < 110;
  }
  private m_pAsk: Skeleton | null = null;
  private clock: (() => Clock) | null = null;

  /** Its row in the table of buttons. */
  get row(): Row | undefined {
    return this.itemData && C.MainUiBtnTempalte[this.itemData.mainUICfgId];
  }

  protected override onCreate(): void {
    this.box.on('click', this, this.onTap);
  }

  // --- Look --------------------------------------------------------------------------------

  protected override dataChanged(): void {
    const { row } = this;
    this.stopClock();
    this.m_lblFuncName.text = row ? ActivityData.getIconName(row) : '';
    if (!row) {
      alog('id为', this.item.mainUICfgId, '的主界面按钮配置为空');
      return;
    }
    this.visible = true;
    this.showEffect(row);
    this.m_lblFuncName.y = 65;
    if (row.solo) this.showActivity(row);
    else this.showFunction(row, row.funId[0]);
    if (this.isLow) this.m_lblTime.visible = false;
  }

  private showActivity(row: Row): void {
    const { activityId, redPoint } = this.item;
    this.m_imgIcon.src = PathMgr.getActivityIcon(ActivityData.getIconStr(row));
    this.m_funRedPoint.setKeyEmpty();
    this.m_funRedPoint.setVisible(false);
    this.m_actRedPoint.visible = redPoint;
    if (row.time !== 1 || !activityId || this.isLow) return;
    const end = () => ActivityData.getActivityData(activityId)?.endTime ?? 0;
    this.startClock(() => timeLeft(end()));
  }

  private showFunction(row: Row, func: EFuncType): void {
    this.m_actRedPoint.visible = false;
    this.m_funRedPoint.setKey(func);
    const command = FuncDefinition.getFuncCfgByType(func);
    if (!command) return;
    this.m_imgIcon.src = PathMgr.getActivityIcon(row.btn);
    if (func === EFuncType.FirstCharge) this.showFirstCharge();
    // Its own event may be over while the list still has it.
    if (func === EFuncType.DarkWalk) later.call(this, this.hideOver);
    const { endTime } = command;
    const clock = CLOCKS[func] ?? (endTime && (() => timeLeft(endTime())));
    if (clock) this.startClock(clock);
  }

  private showFirstCharge(): void {
    if (ChargeData.chargeNum > 0) {
      this.m_imgIcon.src = PathMgr.getActivityIcon('icon_mainUi_2_1_1.png');
    }
    this.m_lblFuncName.y = 75;
    R.notifyView(EEvent.ShowFirstAd, { x: this.x, y: this.y });
  }

  private hideOver(): void {
    const isDarkWalk = this.row?.funId[0] === EFuncType.DarkWalk;
    if (isDarkWalk) this.visible = DarkWalkerData.isOpen();
  }

  /** The glow effect of a highlighted button. */
  private showEffect({ id, funId }: Row): void {
    const wanted = ActivityData.isShowBtnEff(id);
    if (!wanted && !this.m_pAsk) return;
    this.m_pAsk ??= new Skeleton(PathMgr.getDragonbone('XuanZhong1'));
    const effect = this.m_pAsk;
    const isFirstCharge = funId[0] === EFuncType.FirstCharge;
    (isFirstCharge ? this.pointAsk : this.m_imgIcon).addChild(effect);
    effect.moveTo(40, isFirstCharge ? 61 : 40);
    effect.setScale(isFirstCharge ? 0.65 : 0.5);
    effect.visible = wanted;
    if (wanted) effect.play(0, true);
    else effect.stop();
  }

  // --- Countdown ---------------------------------------------------------------------------

  private startClock(clock: () => Clock): void {
    this.clock = clock;
    ATools.loop(1000, this, this.tick);
  }

  private stopClock(): void {
    this.clock = null;
    timers.clear(this, this.tick);
    this.m_lblTime.visible = false;
  }

  private tick(): void {
    const { text, colour, icon, isOver } = this.clock!();
    const wasRunning = this.m_lblTime.visible;
    this.m_lblTime.visible = text !== '';
    this.m_lblTime.text = text;
    if (colour) {
      this.m_lblTime.color = colour.fill;
      this.m_lblTime.strokeColor = colour.line;
    }
    if (icon) this.m_imgIcon.src = icon;
    if (!isOver) return;
    this.stopClock();
    this.hideOver();
    // The button goes with its offer, or counts down to the next one.
    if (wasRunning) R.notifyView(EEvent.Activity_UpdateList);
  }

  // --- Tap ---------------------------------------------------------------------------------

  private onTap(): void {
    const { row, itemData } = this;
    if (!row) return;
    const func = row.funId[0];
    if (func === EFuncType.CrazyMoon) R.notifyView(EEvent.CrazyMoonView, { activityId: itemData!.activityId });
    else if (row.solo) R.notifyView(EEvent.Activity_OpenView, itemData!);
    else {
      const command = FuncDefinition.getFuncCfgByType(func);
      if (command && FuncUtils.FuncOpen(func, true)) command.command();
    }
  }
}
