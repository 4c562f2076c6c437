import type { Nodes } from '#generated/nodes';
import { TextTab, type TextTabLook } from '../base/TextTab';

export interface TabItem4 extends Nodes<'components/TabItem4'> {}

const TEXT_SHIFT = 20;

/** One of two tabs that face each other: the first one is the other's mirror image. */
export class TabItem4 extends TextTab {
  protected readonly look: TextTabLook = { stroke: ['#272a41', '#042c64'] };

  protected override dataChanged(): void {
    super.dataChanged();
    const side = this.index ? -1 : 1;
    this.lbl_text.centerX = TEXT_SHIFT * side;
    this.img_bg.scaleX = this.img_sel.scaleX = side;
  }

  protected override restyle(): void {
    super.restyle();
    this.img_bg.visible = !this._isSelect;
  }
}
