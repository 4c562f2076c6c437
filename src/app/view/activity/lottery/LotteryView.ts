import { ActLotteryData } from '#app/data/ActLotteryData';
import { canPay } from '#app/data/drawPrices';
import { ActivityModel } from '#app/model/ActivityModel';
import { ActLotteryModel } from '#app/model/ActLotteryModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { itemOfSetting, setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Label, timers } from '#engine';
import { LotterySetting } from '#enums/activityGames';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { DrawLock } from '../../reward/draws/DrawLock';
import { scriptFor } from '../../reward/draws/scripts';
import { ActivityBase } from '../ActivityBase';
import type { LotteryRewItem } from './LotteryRewItem';

export interface LotteryView extends Nodes<'activity/lottery/LotteryView'> {}

const TICK_MS = 100;
const IDLE_TICKS = 10;
const LAPS = 2;
const LOG_HEIGHT = { small: 200, large: 450 };

/** The lottery: a light runs twice round the prizes, and then the draw is sent. */
export class LotteryView extends ActivityBase<Cfg<'BusActDrawCfg'>> {
  private litSlot = 0;
  /** Ticks since the last idle step, or since the start of a run. */
  private ticks = 0;
  /** The draws to send when the run ends; 0 while idle. */
  private waitingDraws = 0;
  private readonly lock = new DrawLock([ProtoDef.LotteryDraw]);
  private readonly script = scriptFor(RewardType.Lottery);

  private get slots(): LotteryRewItem[] {
    return this.box_item.children as LotteryRewItem[];
  }

  protected override onCreate(): void {
    const rows = this.configList;
    this.whenDone(ProtoDef.LotteryDraw, () => this.lock.answered());
    this.img_bg.src = this.bgSkinPath;
    for (const [i, slot] of this.slots.entries()) slot.setInfo(rows[i], i);
    this.slots[0].isLit = true;
    this.rew_score.setItemJSON(itemOfSetting(LotterySetting.ScorePrize));
    this.btn_callOne.on('click', this, () => this.draw(1));
    this.btn_callAll.on('click', this, () => this.draw(10));
    this.img_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Lottery));
    this.img_preview.on('click', this, () => ActLotteryModel.heroBattlePreview(this.activityId));
    this.box_bottom.on('click', this, () => this.enlargeLog(true));
    this.mask_log.on('click', this, () => this.enlargeLog(false));
    this.script.showButtons(this.btn_callOne, this.btn_callAll);
    this.showScore(0);
    this.runTimer();
    timers.loop(TICK_MS, this, this.runLight);
    ActivityModel.RequestActivityData(this.activityId);
  }

  override onRefresh(): void {
    this.updateRedPoint();
  }

  protected override doDestroy(): void {
    this.lock.destroy();
  }

  protected override getTimeLabel(): Label {
    return this.m_lblTime;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.LotteryDataUpdate, EEvent.LotteryLogUpdate, EEvent.LotteryAgain];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name !== EEvent.LotteryAgain) this.showRecord();
    else if (ViewMgr.isLastOfKind(this)) this.draw(body === 10 ? 10 : 1);
  }

  // --- What is shown -----------------------------------------------------------------------

  private showRecord(): void {
    const lottery = ActLotteryData.getLotteryData(this.activityId);
    if (!lottery) return;
    this.showScore(lottery.integral);
    this.m_pLogList.update([...lottery.rewLog].reverse().sort((a, b) => b.time - a.time));
    this.lbl_empty.visible = !lottery.rewLog.length;
  }

  private showScore(score: number): void {
    const full = setting(LotterySetting.FullScore) || 1;
    this.pro_score.max = full;
    this.pro_score.value = score % full;
    this.pro_score.setText(`${score % full}/${full}`);
  }

  private enlargeLog(isLarge: boolean): void {
    this.box_bottom.height = isLarge ? LOG_HEIGHT.large : LOG_HEIGHT.small;
    this.mask_log.visible = isLarge;
    this.img_handle.scaleY = isLarge ? -1 : 1;
    if (!isLarge) this.m_pLogList.scrollTo(0);
  }

  // --- A draw ------------------------------------------------------------------------------

  private draw(count: number): void {
    if (this.lock.isDrawing) return;
    if (!canPay(this.script.priceOf(count), TipsType.TIPS)) return;
    if (!this.lock.begin()) return;
    this.waitingDraws = count;
    this.ticks = 0;
  }

  private runLight(): void {
    const { slots, waitingDraws } = this;
    this.ticks++;
    if (!waitingDraws && this.ticks < IDLE_TICKS) return;
    slots[this.litSlot].isLit = false;
    this.litSlot = (this.litSlot + 1) % slots.length;
    slots[this.litSlot].isLit = true;
    if (waitingDraws && this.ticks < LAPS * slots.length) return;
    this.ticks = this.waitingDraws = 0;
    if (!waitingDraws) return;
    this.lock.allowEarlyInput();
    ActLotteryModel.getLottery(this.activityId, waitingDraws);
  }
}
