import { getAttrName, getAttrStr } from '#app/data/hero/strength';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RelicAttributeRow extends Nodes<'shengWu/RelicAttributeRow'> {}

export const withoutValues = (gains: readonly Gain[] = []): Gain[] => gains.map(gain => ({ ...gain, num: 0 }));

export const nameOfGain = ({ attr }: Gain): string => L.getLan(getAttrName(attr));
export const valueOfGain = ({ type, attr, num }: Gain): string => getAttrStr(type, attr, num);

/** The name and the value of one attribute. */
export class RelicAttributeRow extends ItemBox<Gain> {
  protected override dataChanged(): void {
    this.lbl_name.text = nameOfGain(this.item);
    this.lbl_value.text = valueOfGain(this.item);
  }
}
