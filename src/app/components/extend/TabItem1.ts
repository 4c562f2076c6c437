import type { Nodes } from '#generated/nodes';
import { TextTab, type TextTabLook } from '../base/TextTab';

export interface TabItem1 extends Nodes<'components/TabItem1'> {}

/** A tab on the upper edge of a window, with the red point of its function. */
export class TabItem1 extends TextTab {
  protected readonly look: TextTabLook = { stroke: ['#262941', '#402206'], y: [12, 18] };

  protected override dataChanged(): void {
    super.dataChanged();
    const { funcType } = this.itemData ?? {};
    if (funcType) this.img_red.setKey(funcType);
    else {
      this.img_red.setKeyEmpty();
      this.img_red.setVisible(false);
    }
  }
}
