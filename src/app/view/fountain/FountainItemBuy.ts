import { MoneyMgr } from '#app/manager/MoneyMgr';
import { FountainModel } from '#app/model/FountainModel';
import { CountDialog } from '#app/view/tips/CountDialog';
import type { GItem } from '#formats/records';

export interface FountainPurchase {
  buyItem: Pick<GItem, 'attr' | 'id'>;
  /** Of one. */
  price: GItem;
}

/** Sells coins for the wishing pool, as many as the player can pay. */
export class FountainItemBuy extends CountDialog<FountainPurchase> {
  protected override onCreate(): void {
    const { buyItem, price } = this.data;
    const max = MoneyMgr.affordable(price);
    const item = { ...buyItem, num: 1 };
    this.ask({ item, button: '购买', min: 0, max, value: Math.min(1, max), typed: false, tips: false });
  }

  protected override onCount(): void {
    const { price } = this.data;
    this.showCost({ ...price, num: price.num * this.count });
  }

  protected override confirm(): void {
    FountainModel.itemBuy(this.count);
    this.close();
  }
}
