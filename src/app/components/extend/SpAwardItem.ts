import { ItemBox } from '#core/component/ItemBox';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SpAwardItem extends Nodes<'components/SpAwardItem'> {}

/** One of a fight's rewards. */
export interface SpAward {
  item: GItem;
  /** "1" for what is given only once. */
  content?: string;
  rType?: RewardType;
}

const SCALE = 0.9;

/** A reward of a fight, which may be a special one. */
export class SpAwardItem extends ItemBox<SpAward> {
  static readonly sizeW = 121 * SCALE;
  static readonly sizeH = 151 * SCALE;

  protected override dataChanged(): void {
    const { item, content, rType } = this.item;
    this.itemIcon.setItemJSON(item);
    this.img_spTips.visible = rType === RewardType.TOWER_1 && content === '1';
  }
}
