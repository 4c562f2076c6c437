import { ItemData } from '#app/data/ItemData';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { itemLook } from '../icon/itemLook';

export interface ItemNum extends Nodes<'components/ItemNum'> {}

/** A ticket count with a button to buy more. */
export class ItemNum extends AComponent {
  private data: { attr: number; id: number } | null = null;

  protected override onCreate(): void {
    this.img_add.on('click', this, this.onAdd);
  }

  /** `other` is the picture for an entry without an icon. */
  setIcon(entry: { attr: number; id: number }, other = ''): void {
    this.data = entry;
    this.img_icon.src = itemLook({ ...entry, num: 0 })?.picture ?? other;
  }

  setNum(count: number): void {
    this.lbl_num.text = count;
  }

  private onAdd(): void {
    if (this.data) ItemData.QuickBuy(this.data.id);
    else sayError('nothing to buy was set');
  }
}
