import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GProp } from '#formats/messages/props';
import type { Nodes } from '#generated/nodes';

export interface SendPropItem extends Nodes<'chat/SendPropItem'> {}

/** A stack of props, or a single one, that can be given away. */
export class SendPropItem extends ItemBox<GProp> {
  protected override dataChanged(): void {
    const { propId, num, propCode } = this.item;
    this.icon.setItem(RoleAttrEnum.Prop, propId, num, propCode);
    this.lbl_name.text = ItemData.getItemName(RoleAttrEnum.Prop, propId);
    this.lbl_name.color = ItemData.getItemQuaColor(RoleAttrEnum.Prop, propId);
  }
}
