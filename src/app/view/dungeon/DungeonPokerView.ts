import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { ALL_CARDS, DungeonData } from '#app/data/DungeonData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { DungeonModel } from '#app/model/DungeonModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { type NoReplyReason, RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { easing, subjects, timers, tweens } from '#engine';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply, RequestOf } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import type { DungeonCard } from './DungeonCard';
import { showHeldReward } from './templeUi';

export interface DungeonPokerView extends Nodes<'dungeon/DungeonPokerView'> {}

const TEXT_ASK_NO_MORE = 1050018;
const TEXT_LEAVE = 1170039;

const SHUFFLE = { stackStep: 10, waitMs: 400, stepMs: 25, flightMs: 300 };
const CLOSE_DELAY_MS = 2000;

/** Five face-down cards: flipped one by one at rising prices, or taken all at once. */
export class DungeonPokerView extends AView {
  private isDealt = false;
  /** The cards whose flip has not ended. */
  private openNum = 0;
  /** Leaving takes the free card only once: a server that refuses it must not keep the player here. */
  private hasTriedFreeCard = false;
  private asked: RequestOf<ProtoDef.DungeonTurnCardReq> | null = null;
  /** The answer to `asked` was lost. */
  private isLost = false;

  private get cards(): DungeonCard[] {
    return [this.card1, this.card2, this.card3, this.card4, this.card5];
  }

  /** Also false while a request waits: the next card would cost a price that was never shown. */
  private get takesTaps(): boolean {
    return this.isDealt && !this.openNum && !RequestGuard.isWaiting(ProtoDef.DungeonTurnCardReq);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.DungeonPoker_Update]: reply => this.turn(reply),
      [EEvent.DungeonPoker_CardOpen]: () => {
        if (--this.openNum === 0 && DungeonData.getPokerTimes() === DungeonData.IGPokerMaxTimes)
          timers.once(CLOSE_DELAY_MS, this, this.close);
      },
    };
  }

  protected override onCreate(): void {
    this.showCoins(EFuncType.Dungeon);
    this.btn_all.setItemJSON(DungeonData.getPokerCost(ALL_CARDS));
    this.btn_all.on('click', this, this.takeAll);
    this.box_beside.on('click', this, this.leave);
    this.dimWhileWaiting(this.btn_all, ProtoDef.DungeonTurnCardReq);
    this.onNoReply(ProtoDef.DungeonTurnCardReq, reason => this.onNoAnswer(reason));
    for (const [i, card] of this.cards.entries()) {
      card.setIndex(i);
      card.on('click', this, () => this.flip(i));
      this.deal(card, i);
    }
  }

  override onRefresh(): void {
    if (this.isLost) this.ask(this.asked!);
  }

  override toDestroy(): void {
    DungeonData.clearPoker();
    if (!LoginMgr.isOffLine) showHeldReward('dungeonPokerData');
  }

  private deal(card: DungeonCard, index: number): void {
    const { x, y, width, height } = card;
    const { stackStep, waitMs, stepMs, flightMs } = SHUFFLE;
    const done = () => {
      this.isDealt = this.box_all.visible = index === DungeonData.IGPokerMaxTimes - 1;
      subjects.set(this.box_all, this.isDealt, 'decision');
    };
    card.moveTo((this.box_cards.width - width) / 2, (this.box_cards.height - height) / 2 + index * stackStep);
    tweens.to(card, { x, y }, flightMs, { delay: waitMs + index * stepMs, ease: easing.back.out, done });
  }

  private flip(index: number): void {
    if (!this.takesTaps) return;
    if (DungeonData.isPokerTurned(index)) alog('已经翻牌');
    else if (MoneyMgr.checkMoneyJSON(DungeonData.getPokerCost(), TipsType.TIPS)) this.ask({ isAll: false, pos: index });
  }

  private takeAll(): void {
    if (this.takesTaps && MoneyMgr.checkMoneyJSON(DungeonData.getPokerCost(ALL_CARDS), TipsType.TIPS))
      this.ask({ isAll: true, pos: -1 });
  }

  private ask(request: RequestOf<ProtoDef.DungeonTurnCardReq>): void {
    this.asked = request;
    DungeonModel.ReqDungeonTurnCard(request.isAll, request.pos);
  }

  /** No message tells which cards are turned. So a lost request is repeated: the server turns no card twice. */
  private onNoAnswer(reason: NoReplyReason): void {
    if (reason !== 'refused') this.isLost = true;
    else if (this.isLost) this.turn({ ...this.asked!, awards: [] });
  }

  private turn({ isAll, pos, awards }: Reply<ProtoDef.DungeonTurnCardReq>): void {
    this.isLost = false;
    const turned = isAll ? this.cards : [this.cards[pos]];
    for (const i of turned.keys()) DungeonData.setPokerReward(isAll ? i : pos, awards[i] ?? null);
    this.openNum += turned.length;
    this.box_all.visible = DungeonData.getPokerTimes() === 0;
    for (const card of this.cards) card.updateInfo();
    for (const card of turned) card.playOpenEff();
  }

  private leave(): void {
    if (!this.takesTaps) return;
    const turned = DungeonData.getPokerTimes();
    if (!turned && !DungeonData.getPokerCost().num && !this.hasTriedFreeCard) {
      this.hasTriedFreeCard = true;
      this.ask({ isAll: false, pos: AUtils.random(0, DungeonData.IGPokerMaxTimes - 1) });
    } else if (turned === DungeonData.IGPokerMaxTimes || DungeonData.PokerCloseTips) this.close();
    else this.askToLeave();
  }

  private askToLeave(): void {
    askToConfirm(TEXT_LEAVE, () => this.close(), {
      ...checkBox(TEXT_ASK_NO_MORE, isTicked => (DungeonData.PokerCloseTips = isTicked)),
      cancelHandler: () => (DungeonData.PokerCloseTips = false),
      insists: true,
    });
  }
}
