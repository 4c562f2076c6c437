import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { GoodsRecord } from './goods';
import type { ShopListItemView } from './ShopListItemView';

export interface ShopPlateItemView extends Nodes<'shop/ShopPlateItem'> {}

export interface GoodsRow {
  /** A null leaves its place empty. */
  arrData: readonly (GoodsRecord | null)[];
}

/** A row of up to three goods. */
export class ShopPlateItemView extends ItemBox<GoodsRow> {
  get cells(): ShopListItemView[] {
    return [this.item_0, this.item_1, this.item_2];
  }

  protected override dataChanged(): void {
    for (const [i, cell] of this.cells.entries()) {
      const record = this.item.arrData[i];
      cell.visible = Boolean(record);
      if (record) cell.setData(record);
    }
  }
}
