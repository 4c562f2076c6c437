import { askForCount, purchaseText } from '#app/components/pop/purchase';
import type { ActivityRef } from '#app/data/activityRows';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AView } from '#core/base/AView';
import type { NotificationName, Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ActSelectShopItem6018]: TokenGoods;
    [EEvent.ActSelectShopItem6210]: TokenGoods;
  }
}

export interface TokenShop extends AView<ActivityRef>, Nodes<'activity/a6210/ActShop6210'> {}

export interface TokenGoods {
  shop: 'Act6018' | 'Act6210';
  item: GItem;
  cost: GItem;
  /** 0 or less is no cap. */
  limit: number;
  bought: number;
  /** A further condition, which shows its reason when it fails. */
  isAllowed?(): boolean;
  buy(count: number): void;
}

export const isSoldOut = ({ limit, bought }: TokenGoods): boolean => limit > 0 && bought >= limit;

/** Also for sold-out goods, which item tips can offer. The server refuses their purchase. */
export function showBuyTips(goods: TokenGoods): void {
  const { item, cost, limit, bought, buy } = goods;
  const maxNum = limit > 0 ? limit - bought : MoneyMgr.affordable(cost);
  const question = (count: number) => purchaseText(item, cost, count);
  askForCount({ item, cost, rate: cost.num, maxNum, confirmText: '购买' }, question, buy);
}

/** Base of the pop-ups that sell goods for an activity's own prop. */
export abstract class TokenShop extends AView<ActivityRef> {
  /** The notification of a change in the stock, and that of the buy button in an item's tips. */
  protected abstract readonly events: { update: NotificationName; select: NotificationName };

  protected abstract listGoods(activity: ActivityRef): TokenGoods[];
  /** The cost of the first row in table order. */
  protected abstract currencyOf(activity: ActivityRef): GItem | undefined;

  protected override onCreate(): void {
    this.onRefresh();
  }

  protected override reactions(): Reactions {
    return {
      [this.events.update]: () => this.onRefresh(),
      [this.events.select]: showBuyTips,
    };
  }

  override onRefresh(): void {
    const activity = this.data;
    const currency = this.currencyOf(activity);
    this.list.update(this.listGoods(activity));
    if (!currency) return;
    this.img_token.src = PathMgr.getIconJSON(currency.attr, currency.id);
    this.lbl_owned.text = String(ItemData.getItemNum(currency.attr, currency.id));
  }
}
