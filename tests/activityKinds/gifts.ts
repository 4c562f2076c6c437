import { expect } from 'vitest';
import { ActGiftData } from '#app/data/ActGiftData';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import { DAY } from '../../server/game/time/calendar';
import { fiveStar, starCoins, stones, tickets } from '../../server/tables/activityGoods';
import { COUPONS } from '../../server/tables/coupons';
import { diamonds, prop } from '../../server/tables/give';
import * as game from '../quietGame';
import { expectClaim, type KindCase, payFor, showActivity } from './kindCase';

async function expectPurchase(button: string, price: number, goods: GItem): Promise<void> {
  const before = game.owned(goods);
  expect([await payFor(button), game.owned(goods) - before]).toEqual([[price], goods.num]);
}

const expectEnded = (button: string) => async (): Promise<void> => {
  expect([await payFor(button), game.toasts.at(-1)]).toEqual([[], '活动已结束']);
};

/** Fills the first pack's slots with the candidates of these indices. */
async function choose(...indices: number[]): Promise<void> {
  await game.tap('前往自选');
  for (const index of indices) {
    await game.see('ActSelectListItem6254');
    await game.pass(500);
    await game.tap(game.findAll('ActSelectListItem6254')[index]);
    await game.tap('btn_sure');
  }
  await game.miss('ActSelect6254');
}

export default [
  {
    activityId: 6003001,
    page: 'LimitTimeGiftView',
    async play() {
      await expectPurchase('￥68', 68, fiveStar('潮音'));
      await showActivity(6003002);
      // A slow answer must not put the pack back on sale.
      game.delay(ProtoDef.onLimitGiftActiDataReq_1324000, 2000);
      await showActivity(6003001);
      expect([game.sees('限购：0'), await payFor('￥68')]).toEqual([true, []]);
      game.delay(ProtoDef.onLimitGiftActiDataReq_1324000, 0);
    },
    afterEnd: async () =>
      expect([game.sees('LimitTimeGiftView'), game.sees(/\d:\d\d/, 'LimitTimeGiftView')]).toEqual([true, false]),
  },
  {
    activityId: 6003002,
    page: 'LimitTimeGiftView3',
    play: async () => expect(game.findAll('ItemIcon', 'm_ListReward')).toHaveLength(3),
    afterEnd: expectEnded('￥128'),
  },
  {
    activityId: 6101001,
    page: 'WeekGiftView',
    async play() {
      await expectClaim('￥0', diamonds(50));
      await game.tap('￥0');
      expect(game.toasts.at(-1)).toBe('购买次数已用完');
      await game.giveGoods(prop(COUPONS.weekGift.id));
      await expectPurchase('￥18', 18, tickets(3));
      await expectPurchase('￥30', 30, tickets(3));
      expect(ActGiftData.getWeekGiftData(6101001, 103)?.leftTimes).toBe(0);
    },
  },
  {
    activityId: 6101002,
    page: 'WeekGiftView',
    async play() {
      await game.tap('每周礼包');
      await game.see('￥12');
      await game.tap('召唤礼包');
      await expectPurchase('￥25', 25, tickets(4));
      expect([game.sees('￥12'), game.sees('限购：3')]).toEqual([false, false]);
      // Its own week follows at once on the one that the console opened. Only after that is it gone.
      await game.closeViews();
      await game.skipTime(7 * DAY);
    },
    // The other week gift's page may take its place.
    afterEnd: async () => expect([game.sees('召唤礼包'), game.sees('￥25')]).toEqual([false, false]),
  },
  {
    activityId: 6207001,
    page: 'DailyGiftView',
    async play() {
      const heroes = game.owned(fiveStar('曦冠'));
      await expectClaim('￥0', diamonds(10));
      await expectPurchase('￥6', 6, tickets(1));
      for (let day = 1; day <= 7; day++) {
        await payFor('￥1');
        const isLast = day === 7;
        expect([game.sees('奖励明日重置'), game.owned(fiveStar('曦冠')) - heroes]).toEqual([isLast, Number(isLast)]);
        await game.skipTime(DAY);
        await game.closeViews();
        await showActivity(6207001);
      }
      expect([ActGiftData.curTurn, ActGiftData.dailyGiftPurNum]).toEqual([1, 0]);
    },
  },
  {
    activityId: 6254001,
    page: 'Act6254',
    async play() {
      await choose(1, 1, 0);
      await expectPurchase('30元', 30, starCoins(4));
      await expectPurchase('30元', 30, starCoins(4));
      expect([await payFor('30元'), game.toasts.at(-1)]).toEqual([[], '次数不足']);
    },
    afterEnd: async () => expect(game.textOf('m_lblTime')).toBe('活动已结束'),
  },
  {
    activityId: 6254002,
    page: 'Act6254',
    async play() {
      await game.closeViews();
      await showActivity(6254001);
      await game.see('30元定制礼包');
      await game.tap('养成定制');
      await choose(0, 0, 0);
      expect(game.sees('30元定制礼包')).toBe(false);
      await expectPurchase('18元', 18, stones(400));
    },
    afterEnd: expectEnded('18元'),
  },
] satisfies KindCase[];
