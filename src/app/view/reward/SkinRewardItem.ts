import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SkinRewardItem extends Nodes<'reward/SkinRewardItem'> {}

export class SkinRewardItem extends ItemBox<GItem> {
  static readonly SizeWidth = 184;
  static readonly SizeHeight = 175;

  protected override dataChanged(): void {
    const { id, num } = this.item;
    this.card.updateCell({ skinId: id });
    this.lbl_num.text = `x${num}`;
  }
}
