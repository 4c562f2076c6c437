import { ItemIcon } from '#app/components/extend/ItemIcon';
import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RewardSmallItem extends Nodes<'bag/comp/RewardSmallItem'> {}

interface SmallReward {
  item: GItem;
  scale: number;
  /** Marked as done. */
  flog: boolean;
}

const SCALE = 0.8;
/** Of the number, however small the icon is. */
const FONT = 18;

/** A reward in the line of a list. */
export class RewardSmallItem extends ItemBox<SmallReward> {
  static getSmallItemList(items: readonly GItem[], scale = SCALE, flog = false): SmallReward[] {
    return items.map(item => ({ item, scale: scale || SCALE, flog }));
  }

  protected override dataChanged(): void {
    const { item, scale, flog } = this.item;
    this.icon.setScale(scale);
    this.resize(ItemIcon.SizeWidth * scale, ItemIcon.SizeHeight * scale);
    this.icon.showFlog(flog);
    this.icon.setNumSize(FONT / scale);
    this.icon.setItemJSON(item);
  }
}
