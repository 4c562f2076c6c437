import { expect, test } from 'vitest';
import { PropType } from '#enums/ItemEnums';
import type { GItem } from '#formats/records';
import { tables } from '.';
import { prop } from './give';
import { DIAMONDS_PER_YUAN } from './payments';
import { USUAL_PRICES, worthOf } from './prices';
import { texts } from './texts';

interface Sale {
  content: GItem;
  cost: GItem;
  /** In tenths. */
  dis: string;
  /** The former price. */
  oPrice?: GItem;
}

const rows = <T>(table: ReadonlyMap<unknown, T>): T[] => [...table.values()];
const allRows = Object.values(tables).flatMap(table => rows<object>(table));
const sales = allRows.filter((row): row is Sale => 'content' in row && 'cost' in row && 'dis' in row);
const isMarked = ({ dis, oPrice }: Sale): boolean => Number(dis) % 10 > 0 || Boolean(oPrice);

/** The quick purchase opens where a player lacks something to pay with, so it never sells chests. */
const quickGoods = rows(tables.PropCfg).filter(({ type }) => type === PropType.Normal);
/** Shops that are always open, and the quick purchase. */
const usual = [
  ...rows(tables.ShopGoodsCfg),
  ...rows(tables.BusActMonthShopCfg),
  ...quickGoods.map(({ id, buyPrice }) => ({ content: prop(id), cost: buyPrice, dis: '' })),
].filter(sale => sale.cost?.num && !isMarked(sale));

/** The lowest price at which these goods are always sold without a discount; Infinity without any. */
function usualPrice(goods: GItem, { attr, id }: GItem): number {
  const same = usual.filter(
    ({ content, cost }) =>
      content.attr === goods.attr && content.id === goods.id && cost.attr === attr && cost.id === id,
  );
  return Math.min(...same.map(({ content, cost }) => (cost.num * goods.num) / content.num));
}

test('what counts as the usual price is asked every day, and nowhere less without a discount', () => {
  for (const [goods, price] of USUAL_PRICES) expect([goods, usualPrice(goods, price)]).toEqual([goods, price.num]);
});

test('every discount and every former price is taken from what the same goods usually cost', () => {
  const marked = sales.filter(isMarked);
  const wrong = marked.filter(({ content, cost, dis, oPrice }) => {
    const price = usualPrice(content, cost);
    const left = (10 * cost.num) / price;
    return left > Number(dis) || left <= Number(dis) - 0.1 || (oPrice && oPrice.num !== price);
  });
  expect(wrong).toEqual([]);
  expect(marked.length).toBeGreaterThan(50);
});

test('where a shop calls all its goods bargains, each costs less than usual', () => {
  const claims = rows(tables.BusActCfg).filter(({ value }) =>
    value.some(setting => Object.values(setting).some(text => texts.get(text)?.includes('特价'))),
  );
  const goods = rows(tables.ActivityStoresCfg).filter(({ busActId }) => claims.some(({ id }) => id === busActId));
  expect(goods.filter(({ reward, cost }) => cost.num >= usualPrice(reward, cost))).toEqual([]);
  expect(goods).not.toEqual([]);
});

const rmb = (shopId: number): number => tables.RechargeShopCfg.get(shopId)!.rmb;

test('a coupon takes off what its name says, and every other reduced price for money is below the full one', () => {
  const offers = allRows.filter(
    (row): row is { shopId: number; disShopId: number | number[]; disItemId?: number[] } => 'disShopId' in row,
  );
  const reduced = offers.flatMap(({ shopId, disShopId, disItemId = [] }) =>
    [disShopId].flat().flatMap((goods, i) => {
      const name = texts.get(Number(tables.PropCfg.get(disItemId[i])?.name)) ?? '';
      const amount = Number(/减(\d+)元/.exec(name)?.[1] ?? 1);
      const promised = name.includes('八折') ? rmb(shopId) * 0.8 : rmb(shopId) - amount;
      return goods ? [{ name, promised, price: rmb(goods) }] : [];
    }),
  );
  expect(reduced.filter(({ promised, price }) => price > promised)).toEqual([]);
  expect(reduced.length).toBeGreaterThan(10);
  for (const { shopId, firstShopId } of tables.MonthCfg.values()) expect(rmb(firstShopId)).toBeLessThan(rmb(shopId));
});

test('the former price of a pack for money is what its goods usually cost', () => {
  for (const { shopId, showShopId, reward, dis } of tables.SevenTargetChargeCfg.values()) {
    const price = worthOf(reward) / DIAMONDS_PER_YUAN;
    expect(showShopId).toBe(price);
    expect((10 * rmb(shopId)) / price).toBeLessThanOrEqual(Number(dis));
  }
});

test('the dearer a fund, the more it returns for each yuan', () => {
  const funds = rows(tables.LimitedRechargeCfg).sort((a, b) => rmb(a.shopId) - rmb(b.shopId));
  const returns = funds.map(({ value }) => value);
  expect(returns).toEqual([...new Set(returns)].sort((a, b) => a - b));
});
