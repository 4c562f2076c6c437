import { ItemData } from '#app/data/ItemData';
import { Mark } from '#app/data/item/marks';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GProp } from '#formats/messages/props';
import type { Nodes } from '#generated/nodes';

export interface PropItem extends Nodes<'bag/PropItem'> {}

/** A prop in the bag. */
export class PropItem extends ItemBox<{ data: GProp }> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { propId, num } = this.item.data;
    this.icon.setItem(RoleAttrEnum.Prop, propId, num);
    this.img_red.visible = ItemData.propRedData[propId] === Mark.Shown;
  }

  private onTap(): void {
    const { propId: id, num, propCode, overDueTime, sendRname } = this.item.data;
    const data = { attr: RoleAttrEnum.Prop, id, num, propCode, overDueTime, sendRname };
    R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource.Bag });
  }
}
