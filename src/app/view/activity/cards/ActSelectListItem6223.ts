import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActSelectListItem6223 extends Nodes<'activity/lucky6223/ActSelectListItem6223'> {}

/** In the order of the list. */
export enum PrizeState {
  Open,
  Locked,
  Won,
}

export interface BigPrize {
  id: number;
  item: GItem;
  state: PrizeState;
}

export class ActSelectListItem6223 extends ItemBox<BigPrize> {
  protected override dataChanged(): void {
    const { item, state } = this.item;
    const mark = state === PrizeState.Won ? PathMgr.getComMainPath('com_has_get') : PathMgr.getComUiPath('com_lock2');
    this.itemIcon.setItemJSON(item);
    this.itemIcon.showFlog(state !== PrizeState.Open, mark);
    this.lbl_name.text = ItemData.getItemNameByJson(item);
  }

  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
  }
}
