import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface RewardItem extends Nodes<'bag/comp/RewardItem'> {}

export interface RewardEntry extends ItemEntry {
  /** 0.9 unless it says otherwise. */
  scale?: number;
}

/** One thing that was won, or is to be. */
export class RewardItem extends ItemBox<RewardEntry> {
  protected override dataChanged(): void {
    const entry = this.itemData!;
    this.icon.setItemJSON(entry);
    this.icon.hideJobIcon();
    if (entry.scale) this.icon.setScale(entry.scale);
  }
}
