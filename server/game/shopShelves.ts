import { ShopLimit } from '#enums/shop';
import type { MsgGoods, MsgShop } from '#formats/messages/shop';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';
import { FREE_REFRESH_HOURS, placesOf } from '../tables/shops';
import { drawOther } from './gifts';
import { keep, type Player } from './Player';
import { HOUR, startOfDay, startOfMonth, startOfWeek } from './time/calendar';

type Shop = Cfg<'ShopTypeCfg'>;
type Goods = Cfg<'ShopGoodsCfg'>;

/** What one shop offers one player. */
interface Shelf {
  goods: number[];
  /** Counts the refreshes. */
  round: number;
  sysUpTime: number;
  freeNum: number;
  /** 0 while all free refreshes are held. */
  freeUpTime: number;
}

const FREE_REFRESH_SECONDS = FREE_REFRESH_HOURS * HOUR;
/** The buys left of a goods without a limit. */
const UNLIMITED = 999;

const shelvesOf = keep('shopShelves', (): Record<number, Shelf> => ({}));
/** By goods id. A count of an earlier period is void. */
const purchasesOf = keep('shopPurchases', (): Record<number, { period: number; count: number }> => ({}));

/** All goods without a weight, and others drawn by weight for the places that are left. */
function drawGoods(type: number): number[] {
  const all = [...tables.ShopGoodsCfg.values()].filter(goods => goods.type === type);
  const fixed = all.filter(({ weight }) => !weight);
  const drawn = all
    .filter(({ weight }) => weight)
    .map(({ id, weight }) => ({ id, rank: Math.random() ** (1 / weight) }))
    .sort((a, b) => b.rank - a.rank)
    .slice(0, Math.max(0, placesOf(type) - fixed.length));
  return [...fixed, ...drawn].map(({ id }) => id);
}

export function restock(shelf: Shelf, type: number): void {
  const before = shelf.goods;
  shelf.goods = drawOther(
    () => drawGoods(type),
    goods => goods.every(id => before.includes(id)),
  );
  shelf.round++;
}

/** The shelf as it is now: with the refresh and the free refreshes that have come due. */
export function shelfOf(player: Player, { typeId, autoRef, freeRefMaxNums }: Shop): Shelf {
  const { now } = player.game;
  const shelves = shelvesOf(player);
  shelves[typeId] ??= { goods: drawGoods(typeId), round: 0, sysUpTime: 0, freeNum: freeRefMaxNums, freeUpTime: 0 };
  const shelf = shelves[typeId];
  if (shelf.sysUpTime && shelf.sysUpTime <= now) restock(shelf, typeId);
  if (autoRef) shelf.sysUpTime = startOfDay(now, 1);
  while (shelf.freeUpTime && shelf.freeUpTime <= now)
    shelf.freeUpTime = ++shelf.freeNum < freeRefMaxNums ? shelf.freeUpTime + FREE_REFRESH_SECONDS : 0;
  return shelf;
}

export function useFreeRefresh(shelf: Shelf, now: number): void {
  shelf.freeNum--;
  shelf.freeUpTime ||= now + FREE_REFRESH_SECONDS;
}

function periodOf(player: Player, { limit, type }: Goods): number {
  const { now } = player.game;
  switch (limit) {
    case ShopLimit.Day:
      return startOfDay(now);
    case ShopLimit.Week:
      return startOfWeek(now);
    case ShopLimit.Month:
      return startOfMonth(now);
    case ShopLimit.Round:
      return shelvesOf(player)[type].round;
    default:
      return 0;
  }
}

function boughtOf(player: Player, goods: Goods): number {
  const purchases = purchasesOf(player)[goods.id];
  return purchases?.period === periodOf(player, goods) ? purchases.count : 0;
}

export function countPurchase(player: Player, goods: Goods, num: number): void {
  purchasesOf(player)[goods.id] = { period: periodOf(player, goods), count: boughtOf(player, goods) + num };
}

export const describeGoods = (player: Player, goods: Goods): MsgGoods => ({
  id: goods.id,
  surBuyNum: goods.limit === ShopLimit.None ? UNLIMITED : Math.max(0, goods.numLimit - boughtOf(player, goods)),
});

export function describeShop(player: Player, shop: Shop): MsgShop {
  const { goods, sysUpTime, freeNum, freeUpTime } = shelfOf(player, shop);
  const msgGoods = goods.flatMap(id => tables.ShopGoodsCfg.get(id) ?? []).map(row => describeGoods(player, row));
  return { type: shop.typeId, msgGoods, sysUpTime, freeNum, freeUpTime };
}
