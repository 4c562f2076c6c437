import { MsgTips } from '#app/components/pop/MsgTips';
import { ChargeData } from '#app/data/ChargeData';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { checkRunning } from '../checkRunning';
import { candidatesOf, choiceOf, type OptionalPack, offerOf, UNCHOSEN } from './optionalPacks';

export interface ActListItem6254 extends Nodes<'activity/option6254/ActListItem6254'> {}

/** An optional pack: one fixed reward, and three slots that the player fills before buying. */
export class ActListItem6254 extends ItemBox<OptionalPack> {
  private get slots() {
    return [this.slot0, this.slot1, this.slot2];
  }
  private get isSoldOut(): boolean {
    const { row, data } = this.item;
    return data.buyNum >= row.limit;
  }
  private get isChosen(): boolean {
    return !choiceOf(this.item.data).includes(UNCHOSEN);
  }

  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onButton);
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, () => this.openSelectView(i));
  }

  protected override dataChanged(): void {
    const { row, data } = this.item;
    const price = ChargeData.getRmb(row.shopId);
    const choice = choiceOf(data);
    this.lbl_title.text = `${price}元定制礼包`;
    this.icon_fixed.setItemJSON(row.reward1[0]);
    this.lbl_limit.text = `限购${row.limit}次（${data.buyNum}/${row.limit}）`;
    this.lbl_limit.color = this.isSoldOut ? '#ff0000' : '#6c3a2a';
    this.btn_buy.text = this.isChosen ? `${price}元` : '前往自选';
    this.btn_buy.currentState = this.isChosen ? ButtonState.YellowSmall : ButtonState.BlueSmall;
    this.btn_buy.gray = this.isSoldOut;
    for (const [i, slot] of this.slots.entries()) slot.show(candidatesOf(row, i)[choice[i]], true);
  }

  private onButton(): void {
    const { actId, row } = this.item;
    if (this.isSoldOut || !this.isChosen) this.openSelectView(0);
    else if (checkRunning(actId)) offerOf(row, actId).buy(() => this.dataChanged());
  }

  private openSelectView(index: number): void {
    if (this.isSoldOut) MsgTips.tipsError('次数不足');
    else R.notifyView(EEvent.ActSelect6254, { ...this.item, index });
  }
}
