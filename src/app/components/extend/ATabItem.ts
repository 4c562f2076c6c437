import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import { TabCell } from '../base/TabCell';

export interface ATabItem extends Nodes<'a__comp/ATabItem'> {}

/** A tab with a picture and its name, at the foot of a window. */
export class ATabItem extends TabCell {
  protected override dataChanged(): void {
    const { icon = '', myName, isLock = false } = this.itemData ?? {};
    const name = icon.replace('.png', '');
    this.img_icon.src = PathMgr.getTabIcon(`${name}_grey`);
    this.img_icon_sel.src = PathMgr.getTabIcon(name);
    this.nameLb.text = myName ? L.getLan(myName) : '';
    this.img_lock.visible = isLock;
  }

  protected override restyle(): void {
    this.img_sel.visible = this._isSelect;
  }
}
