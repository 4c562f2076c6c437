import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HeroResPreviewItem extends Nodes<'hero/HeroResPreviewItem'> {}

/** A hero or an item that comes back, with its count below it. */
export class HeroResPreviewItem extends ItemBox<GItem> {
  static readonly SIZE = { width: 136, height: 150 };

  protected override dataChanged(): void {
    const { attr, id, num } = this.item;
    this.icon.setItem(attr, id, 0);
    this.icon.hideJobIcon();
    this.lbl_count.text = AUtils.numberFormat(Math.floor(num));
  }
}
