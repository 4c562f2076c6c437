import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import type { Label } from '#engine';
import { TipsType } from '#enums/common';
import type { GItem } from '#formats/records';

/** Where a cost stands. */
export type CostPlace = readonly [icon: ItemIcon, amount: Label];

/** The colours of what the player has, and of what is missing. */
export type CostColours = readonly [held: string, short: string];

/** Shows as many costs as there are. */
export function showCosts(costs: readonly GItem[], places: readonly CostPlace[], [held, short]: CostColours): void {
  for (const [i, [icon, amount]] of places.entries()) {
    const cost = costs[i];
    icon.visible = amount.visible = cost !== undefined;
    if (!cost) continue;
    icon.setItem(cost.attr, cost.id, 0);
    icon.iconStateOnly();
    amount.text = ` ${AUtils.numberFormat(cost.num)}`;
    amount.color = MoneyMgr.checkMoneyJSON(cost) ? held : short;
  }
}

/** Whether all costs can be paid. Offers the first missing item. */
export const canPay = (costs: readonly GItem[]): boolean => MoneyMgr.checkJsonList(costs, TipsType.TIPS);
