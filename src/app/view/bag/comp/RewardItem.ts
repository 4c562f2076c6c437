import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface RewardItem extends Nodes<'bag/comp/RewardItem'> {}

interface RewardEntry extends ItemEntry {
  /** By default 0.9. */
  scale?: number;
}

/** A list cell with one reward. */
export class RewardItem extends ItemBox<RewardEntry> {
  protected override dataChanged(): void {
    const entry = this.item;
    this.icon.setItemJSON(entry);
    this.icon.hideJobIcon();
    if (entry.scale) this.icon.setScale(entry.scale);
  }
}
