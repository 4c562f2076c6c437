import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GrayDwarfExchangeItem extends Nodes<'activity/grayDwarf/GrayDwarfExchangeItem'> {}

export interface ForgeSlot {
  need: GItem;
  /** None until a suit is chosen. */
  result?: GItem;
  recipeId: number;
  isSuit: boolean;
}

/** From the result's middle to its corner, where the select box stands once there is a result. */
const CORNER = 34;

/** One piece that is handed in, above the piece that it becomes. */
export class GrayDwarfExchangeItem extends ItemBox<ForgeSlot> {
  protected override onCreate(): void {
    this.box_select.on('click', this, () => R.notifyView(EEvent.Activity_GrayDwarfSleSuit, this.item.recipeId));
  }

  protected override dataChanged(): void {
    const { need, result, isSuit } = this.item;
    const owned = ItemData.getItemNum(need.attr, need.id);
    this.icon_need.setItemJSON(need);
    this.icon_need.hideNum();
    this.lbl_count.text = `${owned}/${need.num}`;
    this.lbl_count.color = owned >= need.num ? '#ffffff' : '#F43D29';
    this.icon_result.setItemJSON(result);
    this.icon_result.mouseEnabled = result !== undefined;
    this.box_select.visible = isSuit;
    this.box_select.centerX = this.box_select.centerY = result ? CORNER : 0;
  }
}
