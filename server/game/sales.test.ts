import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, onTestFinished, test } from 'vitest';
import { EFuncType as F } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../Server';
import { tables } from '../tables';
import { CARD_MAILS } from '../tables/cards';
import { COUPONS } from '../tables/coupons';
import { Refusal } from '../tables/errors';
import { prop } from '../tables/give';
import { goodsAt } from '../tables/payments';
import { openActivity } from './activityPeriods';
import { countOf, reward } from './goods';
import { mailboxOf } from './mail';
import { roleOf } from './role';
import { totalPaid } from './sales';
import { TestClient } from './TestClient';

let server: Server;
let client: TestClient;
let file: string;

beforeEach(async () => {
  file = join(mkdtempSync(join(tmpdir(), 'sales-')), 'state.json');
  server = await Server.start({ file });
  server.game.moveClock('wed 10:00');
  client = await TestClient.enter(server, 'ann');
  await client.ask(ProtoDef.TriggerGiftReq, {});
  await client.ask(ProtoDef.LimitedFundsInfoReq, {});
});
afterEach(() => server.stop());

const me = () => server.game.everybody()[0];
const diamonds = () => countOf(me(), RoleAttrEnum.Diamond);
const platform = async (query: string) => (await fetch(`${server.url}/?action=${query}`)).json();
const order = (func: F, row: number, goods: number) =>
  platform(`pay.order&rid=${me().rid}&fun_id=${func}&menu_id=${row}&act_id=0&goods_id=${goods}`);
const settle = async ({ order_id }: { order_id: string }) => (await platform(`pay.settle&order_id=${order_id}`)).code;
const buy = async (func: F, row: number, goods: number) =>
  expect(await settle(await order(func, row, goods))).toBe(200);

test('an order is delivered once, to a player who is offline, across restarts', async () => {
  const before = diamonds();
  const placed = await order(F.Charge, 2, 2);
  expect(diamonds()).toBe(before);
  for (let i = 0; i < 2; i++) {
    await server.stop();
    server = await Server.start({ file });
    expect([me().connection, await settle(placed)]).toEqual([null, 200]);
    expect([diamonds() - before, totalPaid(me())]).toEqual([600, 30]);
  }
});

test("a tier's bonus comes once a week", async () => {
  const gains = [];
  for (const time of ['+1s', '+1s', '+7d']) {
    server.game.moveClock(time);
    const before = diamonds();
    await buy(F.Charge, 2, 2);
    gains.push(diamonds() - before);
  }
  expect(gains).toEqual([600, 300, 600]);
});

test.each<[string, F, number, number, (() => unknown)?]>([
  ['the goods of a cheaper tier', F.Charge, 6, 1],
  ['goods without a price', F.PrivilegeMall, 1003, 0],
  ['a function that sells nothing', F.Mail, 1, 1],
  ['a row that does not exist', F.Charge, 99, 1],
  ['the coupon price without the coupon', F.Charge, 2, goodsAt(25)],
  ['the first price a second time', F.MoonCard, 1, goodsAt(18), () => buy(F.MoonCard, 1, goodsAt(18))],
  ['a gift that was not triggered', F.TriggerGift, 401, goodsAt(30)],
  ['a discount that has run out', F.TriggerGift, 110, goodsAt(268), () => server.game.moveClock('+2h')],
  ['a gift that has expired', F.TriggerGift, 110, goodsAt(328), () => server.game.moveClock('+12h')],
  ['a fund after its sale', F.Fund, 1, 68, () => server.game.moveClock('+15d')],
  ['a fund whose conditions fail', F.Fund, 3, 328, () => Object.assign(roleOf(me()), { vipLevel: 2 })],
  ['a privilege above the level', F.PrivilegeMall, 1001, goodsAt(68), () => Object.assign(roleOf(me()), { level: 39 })],
])('no order is taken for %s', async (_, func, row, goods, prepare) => {
  await prepare?.();
  expect(await order(func, row, goods)).toEqual({ code: 400, data: expect.stringMatching(/./) });
});

test.each<[string, F, number, number]>([
  ['充值', F.Charge, 2, 2],
  ['召唤礼包', F.WeekGift, 202, goodsAt(25)],
  ['公会宝库', F.Guild, 1, goodsAt(30)],
])('the payment sheet names %s', async (goodsName, func, row, goods) => {
  openActivity(me(), 6101002);
  expect(await order(func, row, goods)).toMatchObject({ ret: { goodsName } });
});

test.each([
  [[{ server: 999 }], 400],
  [[{ power: 99_000_000 }], 400],
  [[{ guild: 1 }], 400],
  [[{ team: 1 }], 400],
  [[{ lv: 1, vip: 99 }], 400],
  [[{ guild: 1 }, { server: 1, power: 1, team: 0 }], 200],
])('a fund with the conditions %j is ordered with the code %d', async (con, code) => {
  const row = tables.LimitedRechargeCfg.get(1)!;
  const before = row.con;
  onTestFinished(() => void Object.assign(row, { con: before }));
  Object.assign(row, { con });
  await client.ask(ProtoDef.QuitFactionReq, {});
  expect((await order(F.Fund, 1, 68)).code).toBe(code);
});

/** The coupons of rewards. Those in shops are the player's own choice. */
const rewarded = Object.entries(COUPONS).filter(([, { id }]) =>
  [
    ...[...tables.TotalChargeCfg.values()].flatMap(row => [row.oneReward, row.twoReward, row.thirdReward]),
    ...[...tables.SparkGiftCfg.values(), ...tables.BusActRecGiftCfg.values()].map(({ reward }) => reward),
  ].some(goods => goods.some(item => item.id === id)),
);

test.each(rewarded)(
  'the coupon %s of a reward also counts on day 40, for who has bought that offer before',
  async (_, coupon) => {
    const { id, func, row, rmb } = coupon;
    server.game.moveClock('+40d');
    const { shopIds } = server.game.sales.get(func)!.offer(me(), { menuId: row, actId: 0 });
    await buy(func, row, shopIds[0]);
    reward(me(), RewardType.GET_ITEM, [prop(id)]);
    await buy(func, row, goodsAt(rmb));
    expect(countOf(me(), RoleAttrEnum.Prop, id)).toBe(0);
  },
);

test.each<[string, F, number, number]>([
  ['the growth fund', F.GroupGift, 1, goodsAt(88)],
  ['a limited fund', F.Fund, 1, 68],
  ['a privilege', F.PrivilegeMall, 1002, goodsAt(30)],
  ['a gift', F.TriggerGift, 110, goodsAt(268)],
  ['one coupon', F.Charge, 2, goodsAt(25)],
])('of two open orders for %s only one can be paid', async (_, func, row, goods) => {
  reward(me(), RewardType.GET_ITEM, [prop(COUPONS.diamonds30.id)]);
  const orders = [await order(func, row, goods), await order(func, row, goods)];
  expect(await settle(orders[0])).toBe(200);
  const state = [diamonds(), totalPaid(me())];
  expect([await settle(orders[1]), await settle(orders[1])]).toEqual([400, 404]);
  expect([diamonds(), totalPaid(me())]).toEqual(state);
});

test('a month card runs 30 days, and 30 more when it is renewed', async () => {
  const daysLeft = async () => {
    await client.ask(ProtoDef.MonthCardInfoResp, {});
    return client
      .bodies(ProtoDef.MonthCardInfoResp)
      .at(-1)!
      .card.map(({ day }) => day);
  };
  await buy(F.MoonCard, 2, goodsAt(45));
  expect(await daysLeft()).toEqual([-1, 29]);
  server.game.moveClock('+29d');
  expect(await daysLeft()).toEqual([-1, 0]);
  await buy(F.MoonCard, 2, goodsAt(68));
  expect(await daysLeft()).toEqual([-1, 30]);
  server.game.moveClock('+31d');
  expect(await daysLeft()).toEqual([-1, -1]);
  const mails = mailboxOf(me()).mails.filter(({ tid }) => tid === CARD_MAILS[2]);
  // The first day came with the purchase.
  expect(mails.map(({ awards }) => awards[0].num / 240)).toEqual([29, 30]);
});

test('rewards are claimed only when they are due, and once', async () => {
  const firstCharge = (charge: number, day: number) => client.ask(ProtoDef.RechargeFirstRewardResp, { charge, day });
  const fund = (type: number, day: number) => client.ask(ProtoDef.LimitedFundsRewardReq, { type, day });
  await buy(F.Fund, 1, 68);
  for (const claim of [firstCharge, fund]) {
    expect(await claim(1, 1)).not.toHaveProperty('error');
    const refused = [await claim(1, 1), await claim(1, 2), await claim(1, 0)];
    expect(refused).toEqual([Refusal.Received, Refusal.NotReached, Refusal.BadRequest].map(error => ({ error })));
  }
  expect([await firstCharge(100, 1), await fund(2, 1)]).toEqual(Array(2).fill({ error: Refusal.NotReached }));
  expect(await client.ask(ProtoDef.PrivilegeBuy, { goodsId: 1002 })).toHaveProperty('error');
});
