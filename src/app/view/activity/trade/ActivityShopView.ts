import { EEvent } from '#enums/event/EEvent';
import type { ShopGoods } from './shopPurchase';
import { TradePage } from './TradePage';

/** The activity shop as a grid. */
export class ActivityShopView extends TradePage<ShopGoods> {
  protected readonly updateEvent = EEvent.Activity_ShopUpdate;
  protected readonly descStyle = ['#fffdf5', '#101524', 130] as const;

  protected listItems(): ShopGoods[] {
    return this.configList;
  }
}
