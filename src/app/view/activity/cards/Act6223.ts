import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ActCardsData } from '#app/data/ActCardsData';
import { hasDoneTask, settingOf, turnCost } from '#app/data/activityRows';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActCardsModel } from '#app/model/ActCardsModel';
import { sayError } from '#core/common/log';
import { RequestGuard } from '#core/net/RequestGuard';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EActValueType } from '#enums/activity';
import { CARD_COUNT, DEFAULT_KEY, ECardState } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Data2 } from '#formats/messages/activityGames';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { countDownToEnd } from '../countdowns';

export interface Act6223 extends Nodes<'activity/lucky6223/Act6223'> {}

/** The flip cards: in each turn a chosen big prize lies under one of thirty cards. */
export class Act6223 extends ActivityBase {
  /** A flip was answered, and its info has not come yet. */
  private awaitsFlipInfo = false;
  /** The next refresh, which follows the reward's window, offers the next turn. */
  private offersNextTurn = false;

  protected override onCreate(): void {
    const { activityId: actId, activityNum: actNum } = this;
    countDownToEnd(this.lbl_time, actId, '');
    this.list.on('tap', this, this.onCard);
    this.box_reward.on('click', this, this.onPrize);
    this.btn_next.on('click', this, this.onNextTurn);
    this.img_rule.on('click', this, () => R.notifyView(EEvent.ActRule6223));
    this.img_add.on('click', this, () => R.notifyView(EEvent.ActMission6223, { actId, actNum }));
    ActCardsModel.LuckTreasureReq_1361001(actId);
  }

  override onRefresh(marksSeen = true): void {
    super.onRefresh(marksSeen);
    this.showKeys();
    const isOffered = this.offersNextTurn && !this.isLastTurn;
    this.offersNextTurn = false;
    if (isOffered) askToConfirm('恭喜获得大奖，是否切换到下一轮?', () => this.onNextTurn());
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Activity_1361001, EEvent.Activity_1361002, EEvent.Activity_1361004, EEvent.Activity_1361005];
  }

  override handleMessage(name: string): void {
    this.showKeys();
    if (name === EEvent.Activity_1361005) {
      this.awaitsFlipInfo = true;
    } else if (name === EEvent.Activity_1361002) {
      if (this.awaitsFlipInfo) this.offersNextTurn = ActCardsData.isWon();
      this.awaitsFlipInfo = false;
      this.updateView();
    }
  }

  // --- What is shown -----------------------------------------------------------------------

  private get isLastTurn(): boolean {
    return ActCardsData.turn === settingOf(this.activityId, EActValueType.Turn);
  }

  private showKeys(): void {
    const { attr, id } = turnCost(this.activityId, DEFAULT_KEY);
    const keys = MoneyMgr.getMoneyNum(attr, id);
    this.img_key.src = PathMgr.getIconJSON(attr, id);
    this.lbl_num.text = String(keys);
    this.lbl_num.color = keys ? '#ffffff' : '#f43d29';
    this.img_mission_red.visible = hasDoneTask(ActCardsData.IData_mission_6223[this.activityId]);
  }

  private updateView(): void {
    const { bigPrize, turn, isSearching } = ActCardsData;
    const prize = ActCardsData.getReward(bigPrize)?.reward[0];
    const isWon = ActCardsData.isWon();
    this.lbl_round.text = `第${turn}轮`;
    if (bigPrize && !prize) {
      sayError('LuckTreasureRewardCfg', bigPrize);
      return;
    }
    this.com_reward.setItemJSON(prize);
    this.com_reward.hideNum();
    this.img_red.visible = this.img_add_reward.visible = !prize;
    this.img_change.visible = isSearching;
    this.img_won.visible = isWon;
    this.btn_next.visible = isWon && !this.isLastTurn;
    this.lbl_finish.visible = isWon && this.isLastTurn;

    const listed = ActCardsData.IData_6223?.rewards ?? [];
    const cardAt = (id: number): Data2 =>
      listed.find(card => card.id === id) ?? { id, value: ECardState.FaceDown, value2: 0 };
    this.list.update(Array.from({ length: CARD_COUNT }, (_, i) => cardAt(i + 1)));
  }

  // --- Taps --------------------------------------------------------------------------------

  private onCard(index: number): void {
    const { id, value } = this.list.getItem<Data2>(index)!;
    if (!ActCardsData.bigPrize) this.choosePrize(ActCardsData.turn);
    else if (value !== ECardState.Flipped) ActCardsModel.LuckTreasureDrawReq_1361005(this.activityId, id);
  }

  private onPrize(): void {
    // The card that is being turned may hold it: the choice would then begin the next turn unasked.
    if (RequestGuard.isWaiting(ProtoDef.onLuckTreasureDrawReq_1361005)) return;
    // Before the first info, the turn isn't known.
    if (ActCardsData.IData_6223 && !ActCardsData.isWon()) this.choosePrize(ActCardsData.turn);
  }

  private onNextTurn(): void {
    if (ActCardsData.isWon() && !this.isLastTurn) this.choosePrize(ActCardsData.turn + 1);
  }

  private choosePrize(turn: number): void {
    R.notifyView(EEvent.ActSelect6223, { actId: this.activityId, actNum: this.activityNum, turn });
  }
}
