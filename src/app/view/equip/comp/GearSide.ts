import { ItemData } from '#app/data/ItemData';
import { attrLines } from '#app/utils/attrText';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GearSide extends Nodes<'equip/GearSide'> {}

/** One side of a before-and-after comparison: a piece with its name and attributes. */
export class GearSide extends AComponent {
  /** Without `gains` a question mark stands for attributes that the server will roll. */
  show(kind: RoleAttrEnum, id: number, gains?: readonly Gain[]): void {
    const { icon, lbl_name, lbl_attrs, img_unknown } = this;
    icon.clickType = EItemCilckType.None;
    icon.setItem(kind, id, 0);
    const [name = 0, quality = 0] = nameAndQuality(kind, id);
    lbl_name.text = name ? L.getLan(name) : '';
    lbl_name.color = ItemData.getColorByQua(quality, true);
    lbl_attrs.text = attrLines(gains);
    img_unknown.visible = !gains;
  }
}

/** From the rows: the item store has no names of single crystals and inscriptions. */
function nameAndQuality(kind: RoleAttrEnum, id: number): [name?: number, quality?: number] {
  if (kind === RoleAttrEnum.Crystal) return [C.CrisCfg[id]?.crisName, C.CrisCfg[id]?.quality];
  if (kind === RoleAttrEnum.Ming) return [C.MingCfg[id]?.mingName, C.MingCfg[id]?.quality];
  return [C.ChuringaCfg[id]?.churName, C.ChuringaCfg[id]?.quality];
}
