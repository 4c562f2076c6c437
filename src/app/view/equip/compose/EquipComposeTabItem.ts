import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface EquipComposeTabItem extends Nodes<'equip/EquipComposeTabItem'> {}

/** The tab of an equipment part. It slides in with its first data. */
export class EquipComposeTabItem extends ItemBox<{ part: number; showRed: boolean }> {
  protected override onCreate(): void {
    this.soundClose = false;
  }

  protected override dataChanged(): void {
    if (!this.lbl_text.text) {
      this.box_tab.y = this.height;
      tweens.to(this.box_tab, { y: 0 }, 200, { delay: 500 + 100 * this.index });
    }
    this.lbl_text.text = ItemData.getPartName(this.item.part);
    this.img_red.visible = this.item.showRed;
  }

  protected override showSelected(selected: boolean): void {
    this.img_sel.visible = selected;
  }
}
