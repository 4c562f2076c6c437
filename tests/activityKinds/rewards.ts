import { expect } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { ActivityModel } from '#app/model/ActivityModel';
import { ProtoDef } from '#enums/ProtoDef';
import { PlayerAction, recordAction } from '../../server/game/playerActions';
import { DAY } from '../../server/game/time/calendar';
import { stones, tickets } from '../../server/tables/activityGoods';
import { diamonds } from '../../server/tables/give';
import * as game from '../quietGame';
import { expectClaim, type KindCase, mailedBy, showActivity } from './kindCase';

const recharge = (amount: number): void => recordAction(game.me(), PlayerAction.Recharge, { amount });

async function nextDay(): Promise<void> {
  await game.skipTime(DAY);
  await game.pass(3000);
}

/** Claims the only reward that is ready, which puts the red point out. */
async function claimLast(activityId: number, goods: Parameters<typeof expectClaim>[1]): Promise<void> {
  await game.see('领取');
  expect(RedPointData.check(activityId)).toBe(1);
  await expectClaim('领取', goods);
  expect([game.sees('领取'), RedPointData.check(activityId)]).toEqual([false, 0]);
}

export default [
  {
    activityId: 6001001,
    page: 'LoginActivityView',
    async play() {
      await claimLast(6001001, diamonds(30));
      await nextDay();
      await claimLast(6001001, diamonds(30));
    },
  },
  {
    activityId: 6002001,
    page: 'LevelActivityView',
    async play() {
      await expectClaim('领取', diamonds(50));
      await expectClaim('领取', diamonds(75));
      expect(game.texts('list')[0]).toBe('角色达到20级');
    },
    // It has no countdown that would take the page away.
    async afterEnd() {
      await game.tap('领取');
      await game.until(() => game.toasts.includes('活动已结束'));
    },
  },
  {
    activityId: 6205001,
    page: 'ContinuousLoginView',
    async play() {
      await claimLast(6205001, diamonds(50));
      // The other login activity renews its state at midnight.
      game.me().push(ProtoDef.TotalLoginDataReq, { activityId: 501, loginDays: 7, cells: [] });
      await game.pass(300);
      expect(game.sees('领取')).toBe(false);
      await nextDay();
      await claimLast(6205001, diamonds(100));
    },
  },
  {
    activityId: 501,
    page: 'ContinuousLoginView',
    async play() {
      await claimLast(501, diamonds(60));
      await nextDay();
      await claimLast(501, diamonds(120));
    },
  },
  {
    activityId: 6014001,
    page: 'AccumulativeChargeView',
    async play() {
      recharge(29);
      await claimLast(6014001, stones(200));
      expect(game.sees('进度：29 / 30')).toBe(true);
    },
  },
  {
    activityId: 6105001,
    page: 'CumulateDayRechargeView',
    async play() {
      recharge(1);
      recharge(1);
      await claimLast(6105001, tickets(2));
      await nextDay();
      recharge(1);
      await claimLast(6105001, tickets(4));
    },
  },
  {
    activityId: 6013001,
    page: 'DayChargeView',
    async play() {
      recharge(5);
      recharge(1);
      recharge(6);
      await nextDay();
      await nextDay();
      await game.closeViews();
      await showActivity(6013001);
      expect([mailedBy('每日累充').length, game.sees('img_met'), game.sees('1/5')]).toEqual([1, true, true]);
      for (const day of ['已错过', '第五天']) {
        await game.tap(day);
        await game.tap('前往充值');
      }
      expect(game.toasts.slice(-2)).toEqual(['时间已过', '活动未达到对应天数']);
      // Each answer leads back to today.
      expect(game.sees('0/30')).toBe(true);
      ActivityModel.RequestActivityData(6013001);
      await game.see('0/6');
    },
  },
  {
    activityId: 6240001,
    page: 'DepositMainView',
    async play() {
      await game.setGoods(diamonds(1000));
      expect(game.sees('领取')).toBe(false);
      await game.tap('存入');
      await game.doubleTap('确定');
      await game.see('1000/1000');
      expect(game.owned(diamonds(0))).toBe(0);
      await expectClaim('领取', diamonds(1000));
    },
  },
] satisfies KindCase[];
