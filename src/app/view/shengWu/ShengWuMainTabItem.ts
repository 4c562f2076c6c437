import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface ShengWuMainTabItem extends Nodes<'shengWu/ShengWuMainTabItem'> {}

export interface RelicTab {
  text: string;
  isRed: boolean;
}

export class ShengWuMainTabItem extends ItemBox<RelicTab> {
  override soundClose = false;

  protected override showSelected(selected: boolean): void {
    const { img_bg, lbl_text } = this;
    img_bg.src = PathMgr.getComUiPath(selected ? 'com_tab6' : 'com_tab5');
    lbl_text.color = selected ? '#e6e3e2' : '#d8d1c1';
  }

  protected override dataChanged(): void {
    this.lbl_text.text = this.item.text;
    this.img_red.visible = this.item.isRed;
  }
}
