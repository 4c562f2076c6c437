import { headPicture } from '#app/components/icon/heads';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { HeadEntry } from './headEntries';

export interface RoleHeadItem extends Nodes<'roleSet/RoleHeadItem'> {}

/** A head to choose. */
export class RoleHeadItem extends ItemBox<HeadEntry> {
  protected override dataChanged(): void {
    const { headId, isSelect, isRed } = this.item;
    this.img_head.src = headPicture(headId);
    this.img_sel.visible = isSelect;
    this.img_red.visible = isRed;
  }
}
