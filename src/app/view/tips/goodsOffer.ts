import { checkInStock, checkOnSale, type GoodsRecord } from '#app/view/shop/goods';
import { C } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';

/** The record of the shop cell from which tips were opened. Each kind of shop names its row in its own way. */
export interface OfferedGoods extends Partial<GoodsRecord> {
  id?: number;
  /** Of an activity's goods: those of a template are in no table. */
  cost?: GItem;
}

interface Seller {
  row(goods: OfferedGoods): { cost: GItem } | undefined;
  /** Shows the reason when it fails. */
  check?(goods: GoodsRecord): boolean;
  event: NotificationName;
}

const withPrice = ({ cost }: OfferedGoods) => cost && { cost };

/** By the name of the click source, which is the same for props, equipment and artifacts. */
const SELLERS: Record<string, Seller | undefined> = {
  Shop: { row: ({ goodsId = 0 }) => C.ShopGoodsCfg[goodsId], check: checkOnSale, event: EEvent.ShopSelectGoods },
  DungeoShop: {
    row: ({ goodsId = 0 }) => C.TempleShopCfg[goodsId],
    check: checkInStock,
    event: EEvent.ShopSelectGoods,
  },
  Act6210: { row: withPrice, event: EEvent.ActSelectShopItem6210 },
  Act6018: { row: withPrice, event: EEvent.ActSelectShopItem6018 },
  WarSpirit: { row: ({ id = 0 }) => C.WarSpiritExchangeCfg[id], event: EEvent.WarSpiritSelectShopItem },
};

/** The price of the goods, and `buy`, which hands it to its shop or returns false. Null for a source that sells nothing. */
export function goodsOffer(source: string, goods: OfferedGoods): { cost: GItem; buy(): boolean } | null {
  const seller = SELLERS[source];
  const row = seller?.row(goods);
  if (!seller || !row) return null;
  const buy = () => {
    if (seller.check?.(goods as GoodsRecord) === false) return false;
    R.notifyView(seller.event, goods);
    return true;
  };
  return { cost: row.cost, buy };
}
