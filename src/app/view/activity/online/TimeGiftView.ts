import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { RoleData } from '#app/data/RoleData';
import { ActivityModel } from '#app/model/ActivityModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EOnlineRewardType } from '#enums/activity';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import type { TimeGift } from './TimeGiftItem';

export interface TimeGiftView extends Nodes<'timeGift/TimeGiftView'> {}

const TEXT_WAIT = 1860007;
const TEXT_ALL_TAKEN = 1860008;

/** Lists all rewards for time online. They start anew each Monday. */
export class TimeGiftView extends AView {
  /** The row that the button takes. */
  private curRecive?: number;
  /** The list has gone to this row. */
  private current?: number;

  protected override onCreate(): void {
    this.helpBtn.visible = Boolean(C.FunctionOpenCfg[EFuncType.OnlineReward]?.desBar);
    this.helpBtn.on('click', this, this.onHelp);
    this.getBtn.on('click', this, this.getReward);
    this.dimWhileWaiting(this.getBtn, ProtoDef.OnlineRewardReq);
    timers.loop(1000, this, this.countOnlineTime);
    ActivityModel.ReqOnlineRewardInfo();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.UpdateOnlineRewards];
  }

  override handleMessage(): void {
    this.updateView();
    this.countOnlineTime();
  }

  /** A row that the server does not list counts as taken. */
  private updateView(): void {
    const { level } = RoleData;
    const gifts = rowsOf(C.OnlineRewardsCfg)
      .filter(({ minLevel, maxLevel }) => minLevel <= level && level <= maxLevel)
      .map(
        (row): TimeGift => ({ row, type: ActivityLogicData.getOnlineInfo(row.id)?.type ?? EOnlineRewardType.Received }),
      );
    const running = gifts.findLast(({ type }) => type === EOnlineRewardType.Unlocked)?.row.id;
    this.curRecive = running && ActivityLogicData.getCanReceive(running) ? running : undefined;
    this.getBtn.currentState = this.curRecive ? ButtonState.Yellow : ButtonState.Gray;
    this.getBtn.mouseEnabled = this.curRecive !== undefined;
    this.GiftList.update(gifts);
    const isBegun = ({ row, type }: TimeGift) =>
      ActivityLogicData.getOnlineInfo(row.id) && type !== EOnlineRewardType.Lock;
    const current = Math.max(0, gifts.findLastIndex(isBegun));
    if (current !== this.current) this.GiftList.scrollTo(current);
    this.current = current;
  }

  private countOnlineTime(): void {
    const next = ActivityLogicData.getNextOnlineInfo();
    const left = (next ? next.time : TimeUtils.getNextWeekClock()) - TimeUtils.getServerTime();
    this.onlineTime.text = left > 0 ? L.getLanFM(next ? TEXT_WAIT : TEXT_ALL_TAKEN, TimeUtils.format(left)) : '可领奖';
  }

  private onHelp(): void {
    const { desBar = 0, desCon = 0 } = C.FunctionOpenCfg[EFuncType.OnlineReward]!;
    R.notifyView(EEvent.RulesView, { title: desBar, content: desCon });
  }

  private getReward(): void {
    if (this.curRecive) ActivityModel.ReqOnlineReward(this.curRecive);
  }
}
