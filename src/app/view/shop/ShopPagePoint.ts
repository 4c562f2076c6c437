import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface ShopPagePoint extends Nodes<'shop/ShopPagePoint'> {}

/** The dot of one page. */
export class ShopPagePoint extends AComponent {
  set selected(selected: boolean) {
    this.img_selected.visible = selected;
  }
}
