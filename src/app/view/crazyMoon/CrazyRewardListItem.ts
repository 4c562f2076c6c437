import { shine } from '#app/components/icon/lights';
import { ItemBox } from '#core/component/ItemBox';
import type { Skeleton } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface CrazyRewardListItem extends Nodes<'crazyMoon/CrazyRewardListItem'> {}

export interface LevelReward {
  item: GItem;
  isClaimed?: boolean;
  isLocked?: boolean;
}

/** One reward of a level: grey while it is locked, shining while it can be claimed, then ticked. */
export class CrazyRewardListItem extends ItemBox<LevelReward> {
  private light: Skeleton | null = null;

  protected override dataChanged(): void {
    const { item, isClaimed = false, isLocked = false } = this.item;
    this.icon.setItemJSON(item);
    this.icon.showFlog(isClaimed);
    this.icon.setGray(isLocked);
    this.light = shine(this.icon, 'item', this.light, !isClaimed && !isLocked);
  }
}
