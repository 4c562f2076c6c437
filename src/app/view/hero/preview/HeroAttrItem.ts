import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface HeroAttrItem extends Nodes<'hero/HeroAttrItem'> {}

export class HeroAttrItem extends ItemBox<{ title: string; value: string }> {
  protected override dataChanged(): void {
    this.lbl_title.text = this.item.title;
    this.lbl_value.text = this.item.value;
  }
}
