import { FastExpData } from '#app/data/FastExpData';
import { diamonds } from '#app/data/item/diamonds';
import { MoonCardData } from '#app/data/MoonCardData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FastExpModel } from '#app/model/FastExpModel';
import { MoonCardModel } from '#app/model/MoonCardModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { ports } from '#core/ports';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Node, subjects, timers, tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';

export interface FastExpView extends Nodes<'fastExp/FastExpView'> {}

const TEXT_ACTIVE = 3000203;
const TEXT_LEFT = 3010002;
const TEXT_SILVER_CARD = 3010003;
const TEXT_GOLD_CARD = 3010004;
const TEXT_TITLE = 3010008;
const TEXT_FREE = 3010009;
const TEXT_PRICE = 3010010;

const FADE_MS = 500;
const CLOCK_MS = 1500;

/** Buys two hours of idle earnings at once. */
export class FastExpView extends AView {
  override $viewName = 'FastExpView';

  /** True while the shown price is the one that a tap would pay. */
  private canBuy = false;

  protected override onCreate(): void {
    this.com_title.setTextCon(L.getLan(TEXT_TITLE), 28, '#6C3A2A');
    this.box_cards.visible = GameConst.isPay() && !GameConst.isIosTrial();
    this.btn_buy.on('click', this, this.onBuy);
    // Prices that were requested before a purchase may come while it is on its way.
    this.dimWhileWaiting(this.btn_buy, ProtoDef.AdventureBuyResp);
    for (const link of [this.link1, this.link2])
      link.on('click', this, () => ports.activities.openFunction(EFuncType.MoonCard));
    this.onNoReply(ProtoDef.AdventureBuyResp, () => FastExpModel.AdventureDataReq());
    this.setCanBuy(false);
    MoonCardModel.MonthCardInfoReq();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.FastExp, EEvent.MoonCardData];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.MoonCardData) FastExpModel.AdventureDataReq();
    else this.updataLabels();
  }

  private updataLabels(): void {
    const { price } = FastExpData;
    const left = FastExpData.fastExpCount ?? 0;
    subjects.set(this.btn_buy, price, price ? 'decision' : 'plain');
    this.setCanBuy(left > 0);
    this.lbl_count.text = L.getLanFM(TEXT_LEFT, left);
    this.showCard(1, TEXT_SILVER_CARD);
    this.showCard(2, TEXT_GOLD_CARD);
    this.img_diamond.visible = price !== undefined && price > 0;
    if (price === undefined) this.lbl_cost.text = '已到上限';
    else this.lbl_cost.text = price > 0 ? L.getLanFM(TEXT_PRICE, price) : L.getLan(TEXT_FREE);
    RedPointMgr.updateRedPoint(EFuncType.FastExp);
  }

  private showCard(id: 1 | 2, text: number): void {
    const isActive = MoonCardData.isActive(id);
    this[`lbl_card${id}`].text = L.getLanFM(text, C.MonthCfg[id]?.addNum ?? 0);
    this[`lbl_state${id}`].text = isActive ? L.getLan(TEXT_ACTIVE) : '未激活';
    this[`lbl_state${id}`].color = isActive ? '#008409' : '#6c3a2a';
    this[`link${id}`].visible = !isActive;
  }

  private setCanBuy(canBuy: boolean): void {
    this.canBuy = canBuy;
    this.btn_buy.currentState = canBuy ? ButtonState.Yellow : ButtonState.Gray;
  }

  // --- Buying ------------------------------------------------------------------------------

  private onBuy(): void {
    const cost = diamonds(FastExpData.price ?? 0);
    if (!this.canBuy || !MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
    ports.guide.onActionBegun();
    this.setCanBuy(false);
    this.showClock(true);
    SoundUtils.play(SoundIds.Sound_1055);
    this.box_clock.alpha = 0;
    tweens.to(this.box_clock, { alpha: 1 }, FADE_MS, { done: () => this.turnClock() });
  }

  private turnClock(): void {
    this.turning.play();
    timers.once(CLOCK_MS, this, () => tweens.to(this.box_clock, { alpha: 0 }, FADE_MS, { done: () => this.buy() }));
  }

  private buy(): void {
    this.setCanBuy(false);
    this.showClock(false);
    FastExpModel.AdventureBuyReq();
    if (ports.guide.isForceGuide) this.close();
  }

  private showClock(isShown: boolean): void {
    this.box_clock.visible = isShown;
    this.popUp.visible = this.box_content.visible = this.closesBeside = !isShown;
  }

  // --- The guide ---------------------------------------------------------------------------

  /** Only a free exploration. */
  get sureBtnNode(): Node | null {
    return FastExpData.price === 0 ? this.btn_buy : null;
  }
}
