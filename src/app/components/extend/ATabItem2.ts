import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import { TabCell } from '../base/TabCell';

export interface ATabItem2 extends Nodes<'a__comp/ATabItem2'> {}

/** A tab whose name is painted. */
export class ATabItem2 extends TabCell {
  constructor() {
    super();
    this.soundClose = true;
  }

  protected override dataChanged(): void {
    // The marker took its name in the scene as a key, whose next check would hide it.
    this.img_red.setKeyEmpty();
    this.img_red.setVisible(this.itemData?.showRed ?? false);
    this.restyle();
  }

  protected override restyle(): void {
    const { text = '' } = this.itemData ?? {};
    this.img_sel.visible = this._isSelect;
    this.img_text.src = text && PathMgr.getTabIcon(this._isSelect ? `${text}_2` : text);
  }
}
