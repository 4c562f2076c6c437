import { ShopData } from '#app/data/ShopData';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import type { GoodsRecord } from './goods';

export interface ShopPlateItemView1 extends Nodes<'shop/ShopPlateItem1'> {}

/** The super market's upper plate. A locked goods leaves its place empty. */
export class ShopPlateItemView1 extends AComponent {
  setData(records: readonly GoodsRecord[]): void {
    const arrData = records.map(record => (ShopData.checkUnLock(record.goodsId) ? record : null));
    this.row.updateCell({ arrData });
  }
}
