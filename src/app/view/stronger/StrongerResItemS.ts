import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Pointer } from '#engine';
import { JUMP_BACK } from '#enums/stronger';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface StrongerResItemS extends Nodes<'stronger/StrongerResItemS'> {}

/** One way to get a resource. */
export class StrongerResItemS extends ItemBox<Cfg<'StrengthzytjCfg'>> {
  protected override onCreate(): void {
    this.btn_go.on('click', this, (pointer: Pointer) => {
      // The row around it would fold.
      pointer.stopPropagation();
      const { getPath } = this.item;
      if (getPath === JUMP_BACK) ViewMgr.history();
      else FuncUtils.funJump(getPath);
    });
  }

  protected override dataChanged(): void {
    const { nameId, desId, star } = this.item;
    this.lbl_name.text = L.getLan(nameId);
    this.lbl_des.text = L.getLan(desId);
    for (const [i, icon] of this.box_stars.children.entries()) icon.visible = i < star;
  }
}
