import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemModel } from '#app/model/ItemModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { TipsProp } from './ItemTips';
import type { GiftChoice } from './SelectGiftItem';

export interface SelectGiftView extends Nodes<'tips/SelectGiftView'> {}

/** Lets the player choose what a gift holds, and how many of the same choice to open. */
export class SelectGiftView extends AView<TipsProp> {
  override $viewName = 'SelectGiftView';
  private items: GItem[] = [];
  /** Places among the items, in the order in which they were chosen. */
  private chosen: number[] = [];
  /** So many have to be chosen. */
  private needed = 1;
  /** How many gifts to open. */
  private count = 1;

  protected override reactions(): Reactions {
    return { [EEvent.SelectGiftSelect]: place => this.choose(place as number) };
  }

  protected override onCreate(): void {
    const { id, num } = this.data;
    const { giftId, value = 1, useNum } = C.PropCfg[id]?.value[0] ?? {};
    this.needed = value;
    this.items = (C.GiftCfg[giftId]?.item ?? []).filter(({ weight }) => weight > 0);
    // Few options, each 134 wide, stand in the middle.
    this.list.width = Math.min(this.list.width, 134 * this.items.length);
    this.lbl_tips.text = `以下物品中选择${TextUtils.setColorString(value, '63be43')}个`;
    this.lbl_left.text = `剩余数量:${num}`;
    this.btn_sure.on('click', this, this.onSure);
    if (num > 1 && useNum !== 1) this.askCount(num);
    this.fill();
  }

  private askCount(most: number): void {
    const { com_selector, com_numIn } = this;
    this.box_count.visible = true;
    com_selector.init(1, Infinity, -Infinity);
    com_selector.setCallback(() => this.setCount(com_selector.value), this);
    this.btn_add10.on('click', this, () => this.setCount(this.count + 10));
    this.btn_sub10.on('click', this, () => this.setCount(this.count - 10));
    com_selector.setNumClickCb(() => com_numIn.isShow(true), this);
    com_numIn.initInput(1, most, count => this.setCount(count));
  }

  /** A step beyond the bounds is refused, not cut. */
  private setCount(count: number): void {
    if (count > this.data.num) MsgTips.tipsError('超过上限');
    else if (count < 1) MsgTips.tipsError('最少使用一个');
    else this.count = count;
    this.com_selector.value = this.count;
  }

  private fill(): void {
    this.list.update(this.items.map((item, i): GiftChoice => ({ item, isChosen: this.chosen.includes(i) })));
  }

  /** A second tap takes a choice back. Where only one is free, it moves. */
  private choose(place: number): void {
    const others = this.chosen.filter(other => other !== place);
    if (others.length < this.chosen.length) this.chosen = others;
    else if (this.needed === 1) this.chosen = [place];
    else if (others.length < this.needed) this.chosen = [...others, place];
    else MsgTips.tipsError2Tag(4000110);
    this.fill();
  }

  private onSure(): void {
    if (this.chosen.length < this.needed) {
      MsgTips.tipsError2Tag(4000113);
      return;
    }
    const { id, propCode = 0 } = this.data;
    ItemModel.use(id, propCode, this.count, this.chosen);
    this.close();
  }
}
