import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { TempleGoodsRecord } from './DungeonShopItem';

export interface DungeonShopPlateItem extends Nodes<'dungeon/DungeonShopPlateItem'> {}

/** A row of up to three goods. */
export class DungeonShopPlateItem extends ItemBox<{ arrData: readonly TempleGoodsRecord[] }> {
  protected override dataChanged(): void {
    const { arrData } = this.item;
    for (const [i, cell] of [this.item_0, this.item_1, this.item_2].entries()) {
      cell.visible = i < arrData.length;
      if (cell.visible) cell.setData(arrData[i]);
    }
  }
}
