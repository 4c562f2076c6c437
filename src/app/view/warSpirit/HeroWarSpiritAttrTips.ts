import { getAttrName } from '#app/data/hero/strength';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { rolledValue, showLines } from './attrLines';

export interface HeroWarSpiritAttrTips extends Nodes<'warSpirit/WarSpiritAttrTips'> {}

/** The random attributes that a piece of one part and star can roll. */
export class HeroWarSpiritAttrTips extends AView<{ part: number; star: number }> {
  protected override onCreate(): void {
    const { part, star } = this.data;
    const rows = rowsOf(C.WarSpiritAttrCfg).filter(row => row.star === star && row.part.includes(part));
    const lineOf = (row: Cfg<'WarSpiritAttrCfg'>) =>
      `${L.getLan(getAttrName(row.attrId))}： ${rolledValue(row, row.attrMin)} ~ ${rolledValue(row, row.attrMax)}`;
    showLines(this, rows.map(lineOf));
  }
}
