import { ItemData } from '#app/data/ItemData';
import { countOwned } from '#app/data/item/owned';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SelectGiftItem extends Nodes<'tips/SelectGiftItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SelectGiftSelect]: number;
  }
}

export interface GiftChoice {
  item: GItem;
  isChosen: boolean;
}

/** One option of a choice box. A tap on its icon opens its tip. */
export class SelectGiftItem extends ItemBox<GiftChoice> {
  protected override onCreate(): void {
    this.box.on('click', this, () => R.notifyView(EEvent.SelectGiftSelect, this.index));
  }

  protected override dataChanged(): void {
    const { item, isChosen } = this.item;
    this.icon.setItemJSON(item);
    this.lbl_name.text = ItemData.getItemNameByJson(item);
    this.lbl_owned.text = `拥有:${AUtils.numberFormat(countOwned(item))}`;
    this.img_chosen.visible = this.img_mark.visible = isChosen;
  }
}
