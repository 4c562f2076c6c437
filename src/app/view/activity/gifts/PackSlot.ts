import { AComponent } from '#core/component/AComponent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface PackSlot extends Nodes<'activity/option6254/PackSlot'> {}

/** A slot of an optional pack. Taps go to the slot, not to its icon. */
export class PackSlot extends AComponent {
  /** Without an item it shows a plus sign. `canChange` marks a filled one as changeable. */
  show(item: GItem | undefined, canChange = false): void {
    const { icon, img_plus, img_change } = this;
    icon.setItemJSON(item);
    img_plus.visible = !item;
    img_change.visible = canChange && item !== undefined;
  }

  set isCurrent(isCurrent: boolean) {
    this.img_frame.visible = isCurrent;
  }
}
