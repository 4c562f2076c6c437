import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface HaloTabItem extends Nodes<'halo/HaloTabItem'> {}

export class HaloTabItem extends ItemBox<{ name: string }> {
  protected override dataChanged(): void {
    this.lbl_normalName.text = this.lbl_selectName.text = this.item.name;
  }

  protected override showSelected(selected: boolean): void {
    this.tab_select.visible = selected;
  }
}
