import { EEvent } from '#enums/event/EEvent';
import type { ShopGoods } from './shopPurchase';
import { TradePage } from './TradePage';

/** The activity shop as a list, which sells one unit at a time. */
export class ActivityView6011_2 extends TradePage<ShopGoods> {
  protected readonly updateEvent = EEvent.Activity_ShopUpdate;
  protected readonly descStyle = ['#fffdf5', '#1e1c1a', 100] as const;

  protected listItems(): ShopGoods[] {
    return this.configList;
  }
}
