import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface ShopTabItem2 extends Nodes<'shop/ShopTabItem2'> {}

/** A sub-tab: one of the shops that share a main tab. */
export class ShopTabItem2 extends AComponent {
  show(title: string, isSelected: boolean): void {
    this.lbl_title.text = title;
    this.img_selected.visible = isSelected;
  }
}
