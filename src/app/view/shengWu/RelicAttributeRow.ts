import { attrName, attrValue } from '#app/utils/attrText';
import { ItemBox } from '#core/component/ItemBox';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RelicAttributeRow extends Nodes<'shengWu/RelicAttributeRow'> {}

export const withoutValues = (gains: readonly Gain[] = []): Gain[] => gains.map(gain => ({ ...gain, num: 0 }));

/** The name and the value of one attribute. */
export class RelicAttributeRow extends ItemBox<Gain> {
  protected override dataChanged(): void {
    this.lbl_name.text = attrName(this.item);
    this.lbl_value.text = attrValue(this.item);
  }
}
