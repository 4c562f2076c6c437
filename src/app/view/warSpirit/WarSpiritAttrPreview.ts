import type { HeroInfo } from '#app/data/HeroData';
import { type Attributes, GainType, weights } from '#app/data/hero/attributes';
import { getWarSpiritAttrAddition } from '#app/data/hero/gains';
import { attrName, attrValue } from '#app/utils/attrText';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { showLines } from './attrLines';

export interface WarSpiritAttrPreview extends Nodes<'warSpirit/WarSpiritAttrPreview'> {}

const linesOf = (values: Attributes, type: GainType): string[] =>
  Object.entries(values).flatMap(([attr, num]) => {
    const gain = { type, attr: Number(attr), num };
    return num && gain.attr in weights() ? [`${attrName(gain)}： ${attrValue(gain)}`] : [];
  });

/** What a hero's worn pieces give together. */
export class WarSpiritAttrPreview extends AView<{ heroInfo: HeroInfo }> {
  protected override onCreate(): void {
    const total = getWarSpiritAttrAddition(this.data.heroInfo);
    showLines(
      this,
      total ? [...linesOf(total.attrFixMap, GainType.Fixed), ...linesOf(total.attrRateMap, GainType.Rate)] : ['空'],
    );
  }
}
