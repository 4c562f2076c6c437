import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface ShopTabItem2 extends Nodes<'shop/ShopTabItem2'> {}

/** The title on gold, and on blue. */
const CHOSEN = { color: '#4e0808', stroke: 0 };
const OTHER = { color: '#fffdf5', stroke: 3 };

/** A sub-tab: one of the shops that share a main tab. */
export class ShopTabItem2 extends AComponent {
  show(title: string, isSelected: boolean): void {
    this.lbl_title.text = title;
    Object.assign(this.lbl_title, isSelected ? CHOSEN : OTHER);
    this.img_selected.visible = isSelected;
  }
}
