import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActSelectListItem6254 extends Nodes<'activity/option6254/ActSelectListItem6254'> {}

/** A candidate for a slot. Every tap counts, also on the chosen one. */
export class ActSelectListItem6254 extends ItemBox<{ item: GItem; isSelected: boolean; toggle(): void }> {
  protected override onCreate(): void {
    this.on('click', this, () => this.item.toggle());
  }

  protected override dataChanged(): void {
    this.icon.setItemJSON(this.item.item);
    this.icon.showFlog(this.item.isSelected);
  }
}
