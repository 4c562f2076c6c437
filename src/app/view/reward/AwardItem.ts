import { ItemData } from '#app/data/ItemData';
import { RewardItem } from '#app/view/bag/comp/RewardItem';
import type { Nodes } from '#generated/nodes';

export interface AwardItem extends Nodes<'reward/AwardItem'> {}

/** A reward with its name. */
export class AwardItem extends RewardItem {
  static readonly height = 152;

  protected override dataChanged(): void {
    super.dataChanged();
    const { attr, id } = this.item;
    this.lbl_name.text = ItemData.getItemNameByJson(this.item);
    this.lbl_name.color = ItemData.getColorByQua(ItemData.getItemQuality(attr, id), true);
  }
}
