import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { CHOICE, HERO_PIECES, SUPPLIES, TREASURE } from './chests';
import { diamonds, gold, prop } from './give';
import { Item, QUICK_PRICES } from './items';

/**
 * What goods usually cost. Former prices and discounts are calculated from these, so each of them must really be asked:
 * by the quick purchase, or by a shop without a discount.
 */
export const USUAL_PRICES: [goods: GItem, price: GItem][] = [
  ...Object.entries(QUICK_PRICES).map(([id, price]): [GItem, GItem] => [prop(Number(id)), diamonds(price)]),
  [prop(TREASURE), diamonds(100)],
  [prop(SUPPLIES), diamonds(30)],
  [prop(CHOICE), diamonds(600)],
  [prop(HERO_PIECES, 10), diamonds(280)],
  [prop(Item.VoidCrystal), diamonds(400)],
  [prop(Item.BreakStone, 100), diamonds(100)],
  [prop(Item.CrystalPowder, 100), diamonds(160)],
  [prop(Item.Spirit, 10_000), diamonds(50)],
  [gold(100_000), diamonds(50)],
  [prop(Item.CommonTicket), gold(25_000)],
  [prop(Item.BreakStone, 20), gold(30_000)],
  [prop(Item.Spirit, 2000), gold(20_000)],
];

const isSame = (a: GItem, b: GItem): boolean => a.attr === b.attr && a.id === b.id;

/** What the goods usually cost in the currency of `cost`. */
export function usualPrice(goods: GItem, cost: GItem): GItem | undefined {
  const found = USUAL_PRICES.find(([unit, price]) => isSame(unit, goods) && isSame(price, cost));
  if (!found) return undefined;
  const [unit, price] = found;
  return { ...price, num: (price.num * goods.num) / unit.num };
}

/** What is left of the usual price, in tenths, rounded up to one decimal; '0' without a discount. */
export function discountOf(goods: GItem, cost: GItem): string {
  const usual = usualPrice(goods, cost)?.num ?? 0;
  return cost.num < usual ? String(Math.ceil((100 * cost.num) / usual) / 10) : '0';
}

/** What the goods usually cost together, in diamonds. */
export function worthOf(goods: readonly GItem[]): number {
  const each = goods.map(item => {
    const price = item.attr === RoleAttrEnum.Diamond ? item : usualPrice(item, diamonds(0));
    if (!price) throw new Error(`no usual price for ${item.attr}:${item.id}`);
    return price.num;
  });
  return each.reduce((sum, price) => sum + price, 0);
}
