import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { ChargeData } from '#app/data/ChargeData';
import { FundData } from '#app/data/FundData';
import { HangUpData } from '#app/data/HangUpData';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { FuncUtils } from '#app/utils/FuncUtils';
import { PayUtils } from '#app/utils/PayUtils';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { EPayDotType } from '#client/net/DotPlatformUtils';
import { PlatformUtils } from '#client/net/PlatformUtils';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { OrderReply } from '#formats/platform';
import { stageId } from '#formats/stage';
import { campaignOf } from '../server/game/features/campaign';
import { mailboxOf } from '../server/game/mail';
import { actionTotal, PlayerAction } from '../server/game/playerActions';
import { roleOf } from '../server/game/role';
import { totalPaid } from '../server/game/sales';
import { DAY, HOUR } from '../server/game/time/calendar';
import { COUPONS } from '../server/tables/coupons';
import { levelOfFunction } from '../server/tables/functions';
import { GROWTH_FUND_MAIL } from '../server/tables/funds';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { TestSocket } from './quiet/TestSocket';
import * as game from './quietGame';
import { rows } from './rows';
import { hasRedPoint } from './tour/entrances';

game.useGame();

/** What the game has handed to its host for payment. */
let payments: { order_id: string; price: number }[];

beforeEach(() => {
  payments = [];
  vi.spyOn(SDKUtils, 'sendPay').mockImplementation(order => void payments.push(order as never));
});
afterEach(() => {
  GameConst._isPay = true;
  vi.restoreAllMocks();
});

const prices = () => payments.map(({ price }) => price);

/** The player confirms the last payment in the host. */
async function settle(): Promise<void> {
  await game.settle(payments.at(-1)!.order_id);
  await game.pass(3000);
}

async function closeRewards(): Promise<void> {
  for (let i = 0; i < 4 && /^(AwardTips|VipLevelUp)/.test(game.topView() ?? ''); i++) {
    game.tapAt({ x: 4, y: 4 });
    await game.pass(1500);
  }
}

async function open(func: F): Promise<void> {
  ports.activities.openFunction(func);
  await game.pass(1000);
}

async function buy(price: string): Promise<void> {
  await game.tap(price);
  await game.pass(200);
  await settle();
  await closeRewards();
}

async function triggerGift(id: number): Promise<void> {
  game.server.game.commands.get('gift')!(game.me(), String(id));
  await game.pass(1000);
}

test.each<[string, F, string, string]>([
  ['diamonds', F.Charge, '￥6', 'VIP经验+60'],
  ['a month card', F.MoonCard, '￥18', '剩余29天'],
  ['the gold card', F.GoldMoon, '￥98', '剩余领取次数：29'],
  ['the growth fund', F.GroupGift, '￥88', '已激活'],
  ['a privilege', F.PrivilegeMall, '￥30', 'img_soldOut'],
  ['a limited fund', F.Fund, '￥68', '领取'],
  ['a triggered gift', F.TriggerGift, '￥98', '剩余1次'],
])('%s: a double tap orders once, and nothing arrives before the payment', async (_, func, price, after) => {
  const before = game.owned(diamonds(0));
  await open(func);
  await game.doubleTap(price);
  await game.pass(1000);
  const rmb = Number(price.slice(1));
  expect([prices(), game.owned(diamonds(0)), totalPaid(game.me())]).toEqual([[rmb], before, 0]);

  await settle();
  expect(game.sees('AwardTips')).toBe(true);
  expect(RoleData.getProperty(diamonds(0).attr)).toBeGreaterThan(before);
  await closeRewards();
  if (func === F.PrivilegeMall) await game.drag('PrivilegeMallView', 0, -400);
  await game.see(after);
  expect(ChargeData.chargeNum).toBe(rmb);
});

test.each([
  [15, [98]],
  [60, []],
])('a finger that moves by %i units on the price of a triggered gift orders: %j', async (distance, ordered) => {
  await open(F.TriggerGift);
  await game.drag('￥98', distance, 0);
  expect(prices()).toEqual(ordered);
});

test('a refused order shows the reason, and pays nothing', async () => {
  await open(F.GroupGift);
  roleOf(game.me()).level = 1;
  await game.tap('￥88');
  await game.see('等级不足');
  expect(payments).toEqual([]);
  game.expectError(/平台创建订单失败/);
});

test.each<[string, OrderReply, failed: boolean, lockMs: number]>([
  ['accepted', { code: 200, ret: {} }, false, 1000],
  ['lost', {} as OrderReply, true, 0],
])('an order that is %s after 4 s is sent once, and the next tap orders again', async (_, reply, failed, lockMs) => {
  const ordered = vi.spyOn(PlatformUtils, 'getPayOrder').mockReturnValue();
  await open(F.Charge);
  await game.tap('￥6');
  await game.pass(3500);
  await game.tap('￥6');
  expect([ordered.mock.calls.length, game.toasts]).toEqual([1, ['点的太快了']]);
  ordered.mock.calls[0][1](reply, failed);
  if (lockMs) {
    // The host's payment does not cover the game yet.
    await game.tap('￥6');
    expect(ordered).toHaveBeenCalledTimes(1);
    await game.pass(lockMs);
  }
  await game.tap('￥6');
  expect(ordered).toHaveBeenCalledTimes(2);
  ordered.mock.calls[1][1](reply, failed);
  game.takeErrors(/平台创建订单失败/);
});

test('a payment that is settled while the connection is down shows after the reconnect, once', async () => {
  await open(F.GroupGift);
  await game.tap('￥88');
  await game.pass(200);
  const before = game.owned(diamonds(0));
  game.me().connection = null;
  await settle();
  await game.reconnect();
  await game.see('AwardTips');
  await closeRewards();
  await game.see('已激活');
  await game.reconnect();
  expect([game.topView(), RoleData.getProperty(diamonds(0).attr) - before]).toEqual([
    'ActivityMainView',
    240 + 300 + 360 + 420 + 480 + 540,
  ]);
});

test('a payment that is settled on a dead line, before the server notices, shows after the reconnect, once', async () => {
  await open(F.TriggerGift);
  await game.tap('￥98');
  await game.pass(200);
  for (const wire of TestSocket.all) wire.pause();
  await game.settle(payments[0].order_id);
  for (const wire of TestSocket.all) wire.terminate();
  await game.reconnect();
  await game.see('AwardTips');
  await closeRewards();
  await game.see('剩余1次');
  await game.reconnect();
  expect(game.topView()).toBe('TriggerGiftMain');
});

test('a payment that is settled while the page is closed shows at the next login, once', async () => {
  await open(F.Charge);
  await game.tap('￥6');
  await game.pass(200);
  game.me().connection = null;
  await settle();
  await game.enterAs();
  await game.see('AwardTips');
  await closeRewards();
  await game.enterAs();
  expect(game.sees('AwardTips')).toBe(false);
});

test.each(['awake', 'asleep', 'asleep for too long', 'frozen for too long', 'cut off', 'closed'])(
  'payments that are settled together while the game is %s show one after the other, once',
  async state => {
    for (const [func, price] of [
      [F.MoonCard, '￥18'],
      [F.MoonCard, '￥45'],
      [F.GroupGift, '￥88'],
    ] as const) {
      await open(func);
      await game.tap(price);
      await game.pass(3000);
    }
    // The device goes on answering for a frozen page.
    if (state === 'asleep' || state === 'frozen for too long') TestSocket.isDeaf = true;
    else if (state === 'asleep for too long') for (const wire of TestSocket.all) wire.pause();
    else if (state !== 'awake') game.me().connection = null;
    for (const { order_id } of payments) await game.settle(order_id);
    if (state === 'asleep') TestSocket.deliver();
    if (state === 'frozen for too long') await game.pass(200);
    if (state.endsWith('for too long')) {
      game.server.game.drop();
      TestSocket.deliver();
      // It reads what had come before, and only then that the connection has ended.
      for (const wire of TestSocket.all) wire.resume();
      await game.reconnect();
    }
    if (state === 'cut off') await game.reconnect();
    if (state === 'closed') await game.enterAs();
    const diamondsShown: string[] = [];
    for (await game.see('AwardTips'); /^(AwardTips|VipLevelUp)/.test(game.topView() ?? ''); await game.pass(1500)) {
      await game.pass(1500);
      if (game.topView() === 'AwardTips') diamondsShown.push(game.texts('AwardTips')[0]);
      game.tapAt({ x: 4, y: 4 });
    }
    expect(diamondsShown).toEqual(['450', '920', '2340']);
    await game.reconnect();
    expect(game.sees('AwardTips')).toBe(false);
  },
);

test('the coupon card leads to its offer, where its coupon wins over a better one', async () => {
  await game.giveGoods(prop(COUPONS.diamonds98.id), prop(COUPONS.diamonds98Small.id));
  await game.tap('前往使用');
  await buy('券后价:￥88');
  expect([prices(), game.owned(prop(COUPONS.diamonds98Small.id))]).toEqual([[88], 0]);
  await game.see('券后价:￥78');
});

test('at the login one coupon of each offer, that for the dearer goods, is pointed out, one after the other', async () => {
  const { diamonds98, diamonds98Small, growthFund } = COUPONS;
  await game.giveGoods(prop(diamonds98.id), prop(diamonds98Small.id));
  await game.skipTime(HOUR);
  await game.giveGoods(prop(growthFund.id));
  await game.enterAs();
  for (const { name } of [diamonds98Small, growthFund]) {
    await game.see(new RegExp(name), 'CouponView');
    await game.tap('btn_close', 'CouponView');
  }
  expect(game.sees('CouponView')).toBe(false);
});

test('a coupon that is used up while it waits does not keep the next one back', async () => {
  const { diamonds98, growthFund, monthCard } = COUPONS;
  for (const { id } of [diamonds98, growthFund, monthCard]) {
    await game.giveGoods(prop(id));
    await game.skipTime(HOUR);
  }
  await game.enterAs();
  await game.setGoods(prop(growthFund.id, 0));
  await game.tap('btn_close', 'CouponView');
  await game.giveGoods(prop(Item.Spirit));
  await game.see(new RegExp(monthCard.name), 'CouponView');
});

test('coupons that expire in the queue are not pointed out', async () => {
  await game.giveGoods(prop(COUPONS.diamonds98.id), prop(COUPONS.growthFund.id));
  await game.enterAs();
  await game.see('CouponView');
  await game.skipTime(4 * DAY);
  await game.miss('CouponView');
});

test('a tap on a price that has run out redraws it, and orders nothing', async () => {
  await open(F.TriggerGift);
  const { x, y } = game.middleOf(await game.see('￥98'));
  // The clock jumps, and the tap comes before the page's next refresh.
  vi.spyOn(TimeUtils, 'getServerTime').mockReturnValue(game.server.game.now + HOUR);
  game.tapAt({ x, y });
  await game.pass(1000);
  expect([payments, game.sees('￥98'), game.sees('￥128')]).toEqual([[], false, true]);
});

test("a triggered gift's discount that ends under the finger orders nothing", async () => {
  await open(F.TriggerGift);
  const place = game.middleOf(await game.see('￥98'));
  await game.skipTime(HOUR - 5);
  await game.miss('￥98');
  game.tapQuickly(place);
  await game.pass(500);
  expect([game.sees('￥128'), prices()]).toEqual([true, []]);
});

test("a tap on a diamond tier's picture orders nothing when its coupon expires under the finger", async () => {
  await game.giveGoods(prop(COUPONS.diamonds98.id));
  await open(F.Charge);
  const tier = game.findAll('ChargeItem').find(item => game.sees('券后价:￥78', item));
  const picture = game.middleOf(await game.see('img_goods', tier));
  await game.skipTime(3 * DAY - 5);
  await game.miss('券后价:￥78');
  game.tapQuickly(picture);
  await game.pass(500);
  expect(prices()).toEqual([]);
  game.tapAt(picture);
  await game.pass(500);
  expect(prices()).toEqual([98]);
});

test('the first charge gives six rewards over three days, then its button and red point are removed', async () => {
  expect(RedPointData.check(F.FirstCharge)).toBe(1);
  await game.tap(
    'm_imgIcon',
    game.findAll('MainRightItem').find(item => game.sees('首充礼', item)),
  );
  await game.see('第1天可领取');
  expect(RedPointData.check(F.FirstCharge)).toBe(0);
  await game.closeViews();
  await open(F.Charge);
  await buy('￥198');
  expect(RedPointData.check(F.FirstCharge)).toBe(1);
  for (const day of [0, 1, 2]) {
    await game.closeViews();
    await open(F.FirstCharge);
    for (const _ of [0, 1]) {
      await game.doubleTap(game.findAll('btn_claim', 'FirstChargeView')[day]);
      await game.pass(1500);
      await closeRewards();
      if (game.sees('btn_tier1')) await game.tap('btn_tier1');
    }
    if (day < 2) await game.skipTime(DAY);
  }
  expect(game.sent(ProtoDef.RechargeFirstRewardResp)).toHaveLength(6);
  expect([game.sees('FirstChargeView'), FuncUtils.FuncOpen(F.FirstCharge)]).toEqual([false, false]);
  expect(RedPointData.check(F.FirstCharge)).toBe(0);

  await game.enterAs('another');
  expect(FuncUtils.FuncOpen(F.FirstCharge)).toBe(true);
});

test('opened from its flag after a purchase, the first charge returns to the second tier at each update', async () => {
  await open(F.Charge);
  await buy('￥6');
  await game.closeViews();
  R.notifyView(EEvent.FirstChargeView, { chargeType: 1 });
  await game.see('img_on1');
  await game.tap('btn_tier0');
  await game.tap(game.findAll('btn_claim', 'FirstChargeView')[0]);
  await game.see('AwardTips');
  await closeRewards();
  expect([game.sees('img_on0'), game.sees('img_on1')]).toEqual([false, true]);
});

test('in its level range the first charge opens by itself once a day, and holds the full store back until then', async () => {
  roleOf(game.me()).level = 30;
  await game.enterAs();
  await game.see('FirstChargeView');
  expect(HangUpData.isLimitByFirstCharge).toBe(true);
  await game.tap('btn_close', 'FirstChargeView');
  expect(HangUpData.isLimitByFirstCharge).toBe(false);
  await game.enterAs();
  await game.pass(3000);
  expect([game.topView(), HangUpData.isLimitByFirstCharge]).toEqual([undefined, false]);
});

test("the first charge's flag waits for the city, and follows a button that moved meanwhile", async () => {
  game.delay(ProtoDef.FirstChargeInfoResp, 6000);
  await game.enterAs();
  await game.tap('战役');
  await game.see('HangUpView');
  await game.until(() => ChargeData.isFirstInit);
  await game.pass(1000);
  expect(game.sees('img_ad_1801')).toBe(false);
  rows('MainUiBtnTempalte', C.MainUiBtnTempalte[ActivityData.getMainBtnId(F.FirstCharge)]!);
  R.notifyView(EEvent.Activity_UpdateList);
  await game.pass(1000);
  await game.tap('主城');
  const flag = await game.see('img_ad_1801');
  await game.pass(1000);
  const button = game.findAll('MainRightItem').find(item => game.sees('首充礼', item))!;
  expect(flag.toStage(0, 0).y).toBe(button.toStage(0, 0).y);
});

test('the growth fund mails each chapter won after its purchase, once, and nothing before it', async () => {
  const mailed = () => mailboxOf(game.me()).mails.filter(({ tid }) => tid === GROWTH_FUND_MAIL);
  campaignOf(game.me()).mainLineId = stageId(2, 1);
  await game.skipTime(60);
  await open(F.GroupGift);
  await buy('￥88');
  await game.skipTime(60);
  expect(mailed()).toEqual([]);

  campaignOf(game.me()).mainLineId = stageId(4, 1);
  await game.skipTime(60);
  await game.reconnect();
  await game.skipTime(60);
  expect(mailed()).toMatchObject([300, 360].map(num => ({ awards: [diamonds(num)] })));
});

test('a fund pays day by day, and stays when its conditions and its sale have ended', async () => {
  await open(F.Fund);
  await game.tap('328元基金');
  await buy('￥328');
  await game.closeViews();
  RoleData.vipLv = 0;
  await game.skipTime(20 * DAY);
  await game.closeViews();
  expect([FundData.getOpenTabCfgs().length, RedPointData.check(F.Fund)]).toEqual([1, 1]);
  await open(F.Fund);
  for (const _ of [1, 2]) {
    await game.doubleTap('领取');
    await game.pass(1500);
    await closeRewards();
  }
  expect(game.sent(ProtoDef.LimitedFundsRewardReq)).toMatchObject([1, 2].map(day => ({ type: 3, day })));
});

test('a purchase leads to the first fund with a reward to claim; a reconnect leaves the chosen one', async () => {
  const days = () => game.textOf('lbl_des', 'FundView');
  await open(F.Fund);
  await buy('￥68');
  await game.tap('128元基金');
  await game.reconnect();
  expect(days()).toMatch(/\b30\b/);
  await buy('￥128');
  expect(days()).toMatch(/\b10\b/);
  const marks = () => game.findAll('FundTab').map(tab => game.sees('red', tab));
  expect(marks()).toEqual([true, true, false]);
  // The answers come when the player has gone on to the next fund, and to the city.
  game.delay(ProtoDef.LimitedFundsRewardReq, 1000);
  await game.tap('领取');
  await game.tap('128元基金');
  await game.see('AwardTips');
  await closeRewards();
  expect(marks()).toEqual([false, true, false]);
  await game.tap('领取');
  await game.closeViews();
  await game.see('AwardTips');
  await closeRewards();
  expect(hasRedPoint(game.findAll('MainActItem').find(item => game.sees('基金', item))!)).toBe(false);
});

test('the open window of the funds follows a coupon that comes, and one that expires, also under the finger', async () => {
  await open(F.Fund);
  await game.giveGoods(prop(COUPONS.fund.id));
  const place = game.middleOf(await game.see('￥50'));
  await game.skipTime(3 * DAY - 5);
  await game.miss('￥50');
  game.tapQuickly(place);
  await game.pass(500);
  expect(payments).toEqual([]);
});

test("a fund whose sale ends while its window is open can't be bought; each tier is reported once", async () => {
  const report = vi.spyOn(PayUtils, 'payReport');
  await open(F.Fund);
  await game.tap('128元基金');
  await game.tap('68元基金');
  expect(report.mock.calls.flat(2)).toMatchObject([68, 128].map(goodsId => ({ type: EPayDotType.Show, goodsId })));
  await game.skipTime(15 * DAY);
  await game.tap('￥68');
  expect([payments, game.toasts.at(-1), game.sees('box_time')]).toEqual([[], '活动已结束', false]);
  await game.miss('FundView');
});

test('a privilege for diamonds asks first, and is on sale again the next day', async () => {
  await game.setGoods(diamonds(99));
  await open(F.PrivilegeMall);
  await game.tap('购买');
  await game.tap('购买', 'InfoDialog');
  await game.until(() => game.toasts.includes('货币不足'));
  await game.setGoods(diamonds(150));
  await game.tap('购买');
  await game.doubleTap('购买', 'InfoDialog');
  await game.pass(1500);
  const purchases = actionTotal(game.me(), PlayerAction.Purchase);
  expect([game.owned(diamonds(0)), ChargeData.getPrivilegeBuyNum(1003), purchases]).toEqual([50, 1, 1]);
  await closeRewards();
  expect(game.sees('每日补给')).toBe(false);
  await game.setTime('00:01');
  await game.see('每日补给');
});

test('a privilege is on sale once what it brings can be used', async () => {
  await game.setLevel(levelOfFunction(F.Fountain));
  await open(F.PrivilegeMall);
  expect([game.sees('许愿锦囊'), game.sees('虚空秘藏')]).toEqual([true, false]);
  await game.setLevel(levelOfFunction(F.FZ_XuKong));
  await open(F.PrivilegeMall);
  expect(game.sees('虚空秘藏')).toBe(true);
});

test('a new grow gift asks, then opens the window on its page; swipes of 200 turn the pages', async () => {
  await triggerGift(106);
  await game.tap('前往查看');
  await game.see('6星英雄专属');
  await game.pass(500);
  const swipe = async (dx: number) => {
    await game.dragBetween({ x: 375, y: 400 }, { x: 375 + dx, y: 400 });
    return game.texts().find(text => text.includes('专属'));
  };
  expect([await swipe(-199), await swipe(-200), await swipe(-300)]).toEqual([6, 10, 10].map(n => `${n}星英雄专属`));
  await game.tap('btn_right');
  await game.see('剩余2次');

  game.me().push(ProtoDef.TriggerGiftDeletResp, { id: 106 });
  await game.pass(500);
  expect([game.sees('剩余2次'), (await game.see('box_dots')).numChildren]).toEqual([true, 2]);
  game.tapAt({ x: 375, y: 30 });
  await game.miss('TriggerGiftMain');
});

test('a gift that ends while it is open stays with its countdown at zero, and is not sold any more', async () => {
  await triggerGift(106);
  await game.tap('前往查看');
  await game.see('剩余1次');
  const { endOf, getGift } = TriggerGiftData;
  await game.skipTime(endOf(getGift(106)!) - TimeUtils.getServerTime() - 1);
  await game.pass(2000);
  expect([game.textOf('lbl_time', 'TriggerGiftView'), game.sees('剩余1次')]).toEqual(['00:00:00', true]);
  await game.tap('btn_buy', 'TriggerGiftView');
  expect([game.toasts.at(-1), payments]).toEqual(['礼包已过期', []]);
});

test('a time gift opens the window at one login a day', async () => {
  // The seven-day login would open first on the new days.
  SevenLoginData.popPanel = true;
  await triggerGift(401);
  const opened = [];
  for (const seconds of [1, 1, DAY, 3 * DAY]) {
    await game.skipTime(seconds);
    await game.enterAs();
    await game.pass(3000);
    // The prompt of the full idle store may come first.
    if (game.sees('InfoDialog')) game.tapAt({ x: 4, y: 4 });
    await game.pass(1000);
    opened.push(game.sees('TriggerGiftMain'));
  }
  expect(opened).toEqual([true, false, true, false]);
});

test("the gifts' button counts down to each gift in turn, and is removed after the last", async () => {
  const { endOf, showGifts } = TriggerGiftData;
  const shown = [];
  for (const end of showGifts().map(endOf).sort()) {
    await game.skipTime(end - TimeUtils.getServerTime() - 5);
    await game.pass(7000);
    const button = game.findAll('MainActItem').find(item => game.sees('惊喜礼包', item));
    shown.push(button && game.sees('m_lblTime', button));
  }
  expect(shown).toEqual([true, undefined]);
});

test('as tabs, the gift shows the first one, and the first charge leaves the window open when it ends', async () => {
  rows('MainUiBtnTempalte', { id: 900, solo: 1, funId: [F.TriggerGift, F.FirstCharge] });
  await open(F.FirstCharge);
  await game.see('第1天可领取');
  const list = [1, 100].map(charge => ({ charge, day: 3, reward: [1, 2, 3] }));
  game.me().push(ProtoDef.FirstChargeInfoResp, { list, chargeSum: 100 });
  await game.see('剩余2次', 'ActivityMainView');
  expect(game.findAll('m_lblName')).toHaveLength(1);
});

test('the bubble of a gift goes with a tap', async () => {
  R.notifyView(EEvent.TriggerGiftTips, { id: 110 });
  await game.see(/英雄又变强了/);
  game.tapAt({ x: 375, y: 1100 });
  await game.miss('TriggerGiftTips');
});

test('without payments no offer, coupon or red point shows, and the full store is not held back', async () => {
  await game.giveGoods(prop(COUPONS.diamonds30.id));
  GameConst._isPay = false;
  await game.enterAs();
  await game.pass(3000);
  const paid = [F.Charge, F.FirstCharge, F.MoonCard, F.GoldMoon, F.GroupGift, F.Fund, F.TriggerGift];
  expect(paid.filter(func => FunctionOpen.checkFuncIsOpen(func))).toEqual([]);
  expect(['CouponView', '首充礼', '福利', '基金', '惊喜礼包'].filter(name => game.sees(name))).toEqual([]);
  expect(HangUpData.isLimitByFirstCharge).toBe(false);
  await open(F.PrivilegeMall);
  expect([game.sees('每日补给'), game.sees(/￥/), RedPointData.check(F.PrivilegeMall)]).toEqual([true, false, 0]);
});
