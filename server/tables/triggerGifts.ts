import { TriggerGType } from '#enums/offers';
import { HOUR } from '#enums/time';
import { COUPONS } from './coupons';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { goodsAt } from './payments';
import type { Seed, Seeds } from './seeds';

const secondsAt = (date: string): number => new Date(`${date}T00:00`).getTime() / 1000;

const growGift = (star: number, rmb: number, discounted: number): Seed<'SparkGiftCfg'> => ({
  id: 100 + star,
  type: TriggerGType.Grow,
  star,
  bg: 'grow.png',
  shopId: goodsAt(rmb),
  disShopId: goodsAt(discounted),
  time: 12 * HOUR,
  reward: [
    prop(Item.HighTicket, Math.round(rmb / 6)),
    diamonds(rmb * 10),
    prop(Item.BreakStone, rmb * 20),
    prop(Item.Spirit, rmb * 2000),
  ],
  limit: 1,
  tx: [1],
});

const levelGift = (level: number, rmb: number, discounted: number): Seed<'SparkGiftCfg'> => ({
  id: 200 + level,
  type: TriggerGType.Level,
  level,
  bg: 'level.png',
  shopId: goodsAt(rmb),
  disShopId: goodsAt(discounted),
  time: 24 * HOUR,
  reward: [
    diamonds(rmb * 20),
    prop(Item.HighTicket, Math.round(rmb / 10)),
    gold(rmb * 20_000),
    prop(COUPONS.monthCard.id),
  ],
  limit: 2,
  tx: [1, 2],
});

const festivalGift: Seed<'SparkGiftCfg'> = {
  id: 401,
  type: TriggerGType.Time,
  bg: 'time.png',
  shopId: goodsAt(30),
  time: 72 * HOUR,
  reward: [prop(Item.HighLuckCoin, 3), diamonds(300), prop(COUPONS.goldCard.id)],
  limit: 3,
  startTime: secondsAt('2028-01-26'),
  endTime: secondsAt('2028-02-10'),
  tx: [1],
};

const triggerGifts: Seeds = {
  SparkGiftCfg: [
    growGift(6, 68, 45),
    growGift(8, 128, 98),
    growGift(10, 328, 268),
    levelGift(35, 30, 18),
    levelGift(60, 68, 50),
    levelGift(100, 128, 98),
    festivalGift,
  ],
};

export default triggerGifts;
