import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ActCardsData, type CardReward } from '#app/data/ActCardsData';
import { type ActivityRef, kindRows } from '#app/data/activityRows';
import { ActCardsModel } from '#app/model/ActCardsModel';
import { AView } from '#core/base/AView';
import { BIG_PRIZE } from '#enums/activityGames';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { type BigPrize, PrizeState } from './ActSelectListItem6223';

export interface ActSelect6223 extends Nodes<'activity/lucky6223/ActSelect6223'> {}

/** Chooses the big prize of a turn of the flip cards. */
export class ActSelect6223 extends AView<ActivityRef & { turn: number }> {
  protected override onCreate(): void {
    const { actId, actNum, turn } = this.data;
    this.popUp.title = turn === ActCardsData.turn && ActCardsData.bigPrize ? '切换大奖' : '选择大奖';
    this.list.array = kindRows<CardReward>(actId, actNum)
      .filter(({ type }) => type === BIG_PRIZE)
      .map(({ id, reward, appearTurn }): BigPrize => {
        const offered = appearTurn.includes(turn) ? PrizeState.Open : PrizeState.Locked;
        return { id, item: reward[0], state: ActCardsData.isWon(id) ? PrizeState.Won : offered };
      })
      .sort((a, b) => a.state - b.state);
    this.btn_ok.on('click', this, this.onConfirm);
    this.closeWhenOwnDone(ProtoDef.onLuckTreasureSelectReq_1361003);
  }

  private onConfirm(): void {
    const { actId } = this.data;
    const prize = this.list.selectedItem as BigPrize | undefined;
    const choose = () => ActCardsModel.LuckTreasureSelectReq_1361003(actId, prize!.id);
    if (!prize) MsgTips.tipsError('请选择一个大奖');
    else if (prize.state === PrizeState.Locked) MsgTips.tipsError('未解锁');
    else if (prize.state === PrizeState.Won) MsgTips.tipsError('已领取');
    else if (ActCardsData.isSearching) askToConfirm('切换大奖会重置所有的格子，是否选择?', choose);
    else choose();
  }
}
