import { ItemData } from '#app/data/ItemData';
import { ActGiftModel } from '#app/model/ActGiftModel';
import { AView } from '#core/base/AView';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { candidatesOf, choiceOf, type PackChoice, SLOTS, UNCHOSEN } from './optionalPacks';

export interface ActSelect6254 extends Nodes<'activity/option6254/ActSelect6254'> {}

/** Fills the slots of an optional pack. The stored choice changes only with the server's reply. */
export class ActSelect6254 extends AView<PackChoice> {
  private _subscript: number[] = [];
  private _boxIndex = 0;

  private get pack(): PackChoice {
    return this.data;
  }
  private get slots() {
    return [this.slot0, this.slot1, this.slot2];
  }

  protected override onCreate(): void {
    this._subscript = choiceOf(this.pack.data);
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, () => this.onClickBox(i));
    this.btn_sure.on('click', this, this.onConfirm);
    this.btn_cancel.on('click', this, this.close);
    this.img_look.on('click', this, this.showItemInfo);
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onFitPackActiReq_1331001);
    this.closeWhenOwnDone(ProtoDef.onFitPackActiReq_1331001);
    this.onClickBox(this.pack.index);
  }

  private chosenIn(slot: number): GItem | undefined {
    return candidatesOf(this.pack.row, slot)[this._subscript[slot]];
  }

  private onClickBox(current: number): void {
    const isOther = current !== this._boxIndex;
    this._boxIndex = current;
    for (const [i, slot] of this.slots.entries()) {
      slot.show(this.chosenIn(i));
      slot.isCurrent = i === current;
    }
    const chosen = this.chosenIn(current);
    this.img_look.visible = chosen !== undefined;
    this.lbl_name.text = chosen ? ItemData.getItemNameByJson(chosen) : '';
    this.lbl_des.text = chosen ? ItemData.getItemDesByJson(chosen) : '空';
    const candidates = candidatesOf(this.pack.row, current).map((item, i) => ({
      item,
      isSelected: i === this._subscript[current],
      toggle: () => this.onSelect(i),
    }));
    if (isOther) this.list.array = candidates;
    else this.list.update(candidates);
  }

  private onSelect(index: number): void {
    const { _subscript: choice, _boxIndex: current } = this;
    choice[current] = choice[current] === index ? UNCHOSEN : index;
    this.onClickBox(current);
    this.onSelectFinish();
  }

  /** The button leads from slot to slot until none is empty. */
  private onSelectFinish(): void {
    this.btn_sure.text = this._subscript.includes(UNCHOSEN) ? '下一个' : '确定';
  }

  /** Goes on to the next empty slot, or sends the choice when there is none. */
  private onConfirm(): void {
    const { _subscript: choice, _boxIndex: current, pack } = this;
    const next = SLOTS.map(step => (current + 1 + step) % SLOTS.length).find(slot => choice[slot] === UNCHOSEN);
    if (next === undefined) ActGiftModel.FitPackActiReq_1331001(pack.actId, pack.row.id, choice);
    else this.onClickBox(next);
  }

  private showItemInfo(): void {
    const { attr, id } = this.chosenIn(this._boxIndex)!;
    ItemData.showItemInfo(attr, id);
  }
}
