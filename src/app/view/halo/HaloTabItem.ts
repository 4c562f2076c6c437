import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface HaloTabItem extends Nodes<'halo/HaloTabItem'> {}

export class HaloTabItem extends ItemBox<{ name: string }> {
  protected override dataChanged(): void {
    this.lbl_normalName.text = this.lbl_selectName.text = this.itemData!.name;
  }

  override get selected(): boolean {
    return this._isSelect;
  }
  override set selected(selected: boolean) {
    this._isSelect = selected;
    this.build().tab_select.visible = selected;
  }
}
