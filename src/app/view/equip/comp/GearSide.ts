import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import { EItemCilckType } from '#enums/EItemCilckType';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { attrLines } from './attrText';

export interface GearSide extends Nodes<'equip/GearSide'> {}

/** One side of a before-and-after comparison: a piece with its name and attributes. */
export class GearSide extends AComponent {
  /** Without `gains` a question mark stands for attributes that the server will roll. */
  show(kind: RoleAttrEnum, id: number, gains?: readonly Gain[]): void {
    const { icon, lbl_name, lbl_attrs, img_unknown } = this.build();
    icon.clickType = EItemCilckType.None;
    icon.setItem(kind, id, 0);
    lbl_name.text = ItemData.getItemName(kind, id);
    lbl_name.color = ItemData.getColorByQua(ItemData.getItemQuality(kind, id), true);
    lbl_attrs.text = attrLines(gains);
    img_unknown.visible = !gains;
  }
}
