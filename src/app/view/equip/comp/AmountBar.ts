import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface AmountBar extends Nodes<'equip/AmountBar'> {}

const RIM = 3;
/** The rounded ends of the fill need this much. */
const MIN_FILL = 22;

/** How much there is of what is needed. */
export class AmountBar extends AComponent {
  show(have: number, need: number): void {
    const { img_fill, lbl_amount } = this;
    const share = need ? Math.min(have / need, 1) : 0;
    img_fill.visible = share > 0;
    img_fill.width = Math.max(MIN_FILL, (this.width - 2 * RIM) * share);
    lbl_amount.text = `${have} / ${need}`;
  }
}
