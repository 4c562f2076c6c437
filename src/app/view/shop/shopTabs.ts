import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { isMarketPlate } from '#enums/shop';
import type { Cfg } from '#formats/records';

export type ShopRow = Cfg<'ShopTypeCfg'>;

/** Shops that are shown in windows of their own. */
const WITHOUT_TAB = [90, 91, 92];

/** The shops of each main tab, in the tabs' order. `types` must be ascending. */
export function groupIntoTabs(types: readonly number[]): ShopRow[][] {
  const shown = types
    .filter(type => !isMarketPlate(type) && !WITHOUT_TAB.includes(type))
    .flatMap(type => C.ShopTypeCfg[type] ?? [])
    .filter(({ show, funId }) => show === 1 && FuncUtils.FuncBtnShow(funId));
  const orders = [...new Set(shown.map(({ order }) => order))].sort((a, b) => a - b);
  return orders.map(order => shown.filter(shop => shop.order === order));
}
