import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import type { RandomAttr } from '#app/data/warSpiritPieces';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { rolledValue } from './attrLines';

export interface WarSpiritXiLianRow extends Nodes<'warSpirit/WarSpiritXiLianRow'> {}

/** A random attribute, and where its value lies in its range. */
export class WarSpiritXiLianRow extends AComponent {
  /** Without an attribute the row is hidden. */
  show(attr: RandomAttr | undefined, isKnown = true): void {
    const row = attr && C.WarSpiritAttrCfg[attr.id];
    this.visible = row !== undefined;
    if (!row) return;
    const { lbl_name, lbl_value, bar, lbl_max } = this;
    lbl_name.text = HeroWarSpiritData.getAttrName(attr);
    lbl_value.text = isKnown ? rolledValue(row, attr.num) : '???';
    lbl_max.visible = isKnown && attr.num >= row.attrMax;
    bar.color = lbl_max.visible ? 'gold' : 'green';
    bar.max = row.attrMax - row.attrMin;
    bar.value = isKnown ? attr.num - row.attrMin : 0;
    bar.setLabelShow(false);
  }
}
