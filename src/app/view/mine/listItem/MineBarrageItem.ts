import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface MineBarrageItem extends Nodes<'mine/listItem/MineBarrageItem'> {}

export class MineBarrageItem extends AComponent {
  show(markup: string): void {
    const { lbl_text } = this;
    lbl_text.text = markup;
    this.resize(lbl_text.contentWidth + 20, Math.max(30, lbl_text.contentHeight + 8));
  }
}
