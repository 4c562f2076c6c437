import { afterEach, expect, test, vi } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { RedPointData } from '#app/data/RedPointData';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { CarnivalClaim, CarnivalPrivilege, CarnivalTaskStatus } from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { PlayerAction, recordAction } from '../server/game/playerActions';
import { deliverOrder } from '../server/game/sales';
import { DAY } from '../server/game/time/calendar';
import type { Order } from '../server/State';
import { tables } from '../server/tables';
import { CARNIVAL } from '../server/tables/carnival';
import { COUPONS } from '../server/tables/coupons';
import { Refusal } from '../server/tables/errors';
import { refusals } from '../server/tables/eventRefusals';
import { diamonds, give, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { goodsAt } from '../server/tables/payments';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();
afterEach(() => {
  Object.assign(GameConst, { _isPay: true, IsTrial: false });
  vi.restoreAllMocks();
});

const coins = (num = 0) => prop(Item.CarnivalCoin, num);
const tabAt = (index: number) => game.findAll('CrazyViewTabItem')[index];

async function openPass(tab = 0): Promise<void> {
  await game.tap('狂欢月');
  await game.see('CrazyRewardItem');
  if (tab) await game.tap(tabAt(tab));
}

async function closeReward(): Promise<void> {
  await game.until(() => game.topView() !== 'CrazyMoonView');
  await game.pass(1500);
  await game.tap('确定');
}

async function buyLevels(count: number): Promise<void> {
  await game.tap('购买等级');
  const price = () => Number(game.textOf('btn_buy', 'CrazyLevelBuyView').replace(/\D/g, ''));
  const onePrice = price();
  await game.typeInto('input_count', String(count));
  expect(price()).toBe(count * onePrice);
  game.findAll('input_count')[0].emit('blur');
  await game.doubleTap('btn_buy', 'CrazyLevelBuyView');
  await game.miss('CrazyLevelBuyView');
}

test('tasks count actions and raise the level; daily ones return at midnight while the window is open', async () => {
  await game.setGoods(coins(0));
  recordAction(game.me(), PlayerAction.Bounty, { amount: 15 });
  await openPass(1);
  await game.doubleTap('领取');
  await closeReward();
  await game.tap('每周任务');
  await game.see('完成15个悬赏(15/15)');
  await game.tap('领取');
  await closeReward();
  await game.until(() => CrazyMoonData.level === 2);
  expect([CrazyMoonData.exp, game.owned(coins()), CrazyMoonData.isTaskRedPoint()]).toEqual([0, 10, false]);
  await game.tap('每日任务');
  await game.skipTime(DAY);
  await game.see('领取');
});

test('the running pass opens and ends, also where the server already lists the next one', async () => {
  const next = CARNIVAL + 1;
  changeRow('BusActCfg', next, { ...C.BusActCfg[CARNIVAL], id: next });
  const running = ActivityData.getActivityData(CARNIVAL)!;
  const listed = { ...running, activityId: next, startTime: running.endTime + 1 };
  game.me().push(ProtoDef.LoadOpenActivitiesReq, { activities: [running, listed] });
  await game.pass(300);
  await openPass();
  game.me().push(ProtoDef.CloseActivityResp, { activityId: CARNIVAL });
  await game.pass(1000);
  expect(game.textOf('lbl_left')).toBe('00:00:00');
});

test('a task is listed as soon as the level opens the function that it leads to, also in the open window', async () => {
  await game.setLevel(17);
  await game.closeViews();
  await openPass(1);
  await game.tap('每周任务');
  expect(game.sees(/悬赏/)).toBe(false);
  await game.giveGoods(give(RoleAttrEnum.Exp, tables.RoleUpCfg.get(17)!.exp));
  await game.see('完成15个悬赏(0/15)');
});

test('bought levels are paid once, claimed once, and a milestone brings up the offer', async () => {
  await game.setGoods(diamonds(1000));
  await game.setGoods(coins(0));
  await openPass();
  await buyLevels(9);
  expect([CrazyMoonData.level, game.owned(diamonds(0))]).toEqual([10, 100]);
  game.refuseNext(ProtoDef.LevelAwardResp);
  game.delay(ProtoDef.LevelAwardResp, 1000);
  await game.tap('一键领取');
  await game.closeViews();
  await game.until(() => !CrazyMoonData.showRewTips);
  game.delay(ProtoDef.LevelAwardResp, 0);
  await openPass();
  await game.tap('一键领取');
  await closeReward();
  await game.tap('取消', 'CrazyMoonGetRewTips');
  await game.tap('一键领取');
  await game.until(() => game.toasts.includes('没有可领取的奖励'));
  expect([game.owned(coins()), CrazyMoonData.isRewardRedPoint()]).toEqual([20, false]);
});

test('a level that is not reached yet shows all its rewards, also two free ones', async () => {
  const { id, otherReward } = CrazyMoonData.getRewardCfg()[1];
  changeRow('BusActMonthRewardCfg', id, { reward: otherReward });
  await openPass();
  expect(game.findAll('CrazyRewardListItem', game.findAll('CrazyRewardItem')[1])).toHaveLength(4);
});

test('the high privilege brings ten levels, advanced rewards and a daily pack; the next period starts bare', async () => {
  await openPass();
  await game.tap('解锁进阶');
  await game.see('￥128');
  const order = {
    rid: game.me().rid,
    goods_id: goodsAt(128),
    fun_id: EFuncType.CrazyMoon,
    menu_id: 102,
    act_id: CARNIVAL,
  };
  deliverOrder(game.server.game, order as unknown as Order);
  await game.miss('CrazyUnlockView');
  await closeReward();
  // The purchase has also raised the VIP level, whose window follows.
  await game.pass(2000);
  await game.closeViews();
  await openPass();
  await game.until(() => CrazyMoonData.type === CarnivalPrivilege.High);
  expect([CrazyMoonData.level, CrazyMoonData.isExtRed()]).toEqual([11, true]);
  R.notifyView(EEvent.CrazyUnlockView);
  await game.see('img_active2');
  expect(game.texts('CrazyUnlockView').filter(text => text.includes('￥'))).toEqual(['￥68']);
  await game.closeViews();
  await openPass();
  expect(() => deliverOrder(game.server.game, order as unknown as Order)).toThrow();
  await game.tap('每日礼包');
  await closeReward();
  await game.tap('一键领取');
  await closeReward();
  expect([CrazyMoonData.exp, CrazyMoonData.isExtRed()]).toEqual([150, false]);
  expect(CrazyMoonData.getRewardDataByLevel(11)?.status).toEqual([1, 2]);

  await game.skipTime(28 * DAY);
  await game.until(() => CrazyMoonData.level === 1);
  expect([CrazyMoonData.rewardData, CrazyMoonData.isAdvance]).toEqual([[{ lv: 1, status: [0] }], false]);
});

test.each([
  ['解锁进阶', 'CrazyUnlockView'],
  ['购买等级', 'CrazyLevelBuyView'],
])('the window behind "%s" closes when a new season begins', async (button, view) => {
  await openPass();
  await game.tap(button);
  await game.see(view);
  await game.skipTime(28 * DAY);
  await game.miss(view);
  expect(game.topView()).toBe('CrazyMoonView');
});

test('before the pass has told its state, no highest level is reported and no held privilege sold', async () => {
  const order = { rid: game.me().rid, goods_id: goodsAt(68), fun_id: EFuncType.CrazyMoon, menu_id: 101 };
  deliverOrder(game.server.game, { ...order, act_id: CARNIVAL } as unknown as Order);
  await game.pass(5000);
  await game.closeRewards();
  await game.closeViews();
  game.delay(ProtoDef.CarnivalMonthResp, 5000);
  await game.enterAs();
  await game.tap('狂欢月');
  for (const button of ['btn_buyLevel', 'btn_pack', 'btn_unlock']) await game.tap(button);
  expect([game.toasts, game.topView()]).toEqual([[], 'CrazyMoonView']);
  R.notifyView(EEvent.CrazyUnlockView);
  await game.see('￥68', 'CrazyUnlockView');
  await game.see('img_active1');
});

test("a coupon's card leads to the offer, a double tap orders once, and the payment takes the coupon", async () => {
  const pay = vi.spyOn(SDKUtils, 'sendPay').mockImplementation(() => {});
  const coupon = prop(COUPONS.carnival.id);
  await game.giveGoods(coupon);
  await game.tap('前往使用');
  await game.doubleTap('￥50');
  await expect.poll(() => pay).toHaveBeenCalled();
  const orders = pay.mock.calls.map(([order]) => order as unknown as { order_id: string; price: number });
  await game.settle(orders[0].order_id);
  await game.miss('CrazyUnlockView');
  await game.until(() => CrazyMoonData.type === CarnivalPrivilege.Normal);
  expect([orders.map(({ price }) => price), game.owned(coupon)]).toEqual([[50], 0]);
});

test('a build without payment offers no privilege', async () => {
  GameConst._isPay = false;
  await openPass();
  expect(['btn_unlock', 'btn_strip', 'btn_pack', 'btn_claimAll'].filter(name => game.sees(name))).toEqual([
    'btn_claimAll',
  ]);
  FuncUtils.funJump(COUPONS.carnival.jump);
  await game.pass(1000);
  expect(game.topView()).toBe('CrazyMoonView');
});

test.each([
  ['in a build under review', () => Object.assign(GameConst, { IsTrial: true })],
  ['while no pass runs', () => vi.spyOn(ActivityData, 'getActivityList').mockReturnValue([])],
])('the main screen has no button of the pass %s', async (_, arrange) => {
  await game.see('狂欢月');
  arrange();
  R.notifyView(EEvent.Activity_UpdateList);
  await game.miss('狂欢月');
  expect(game.sees('幸运问答')).toBe(true);
});

test('the button of every kind of task leads out of the pass', async () => {
  const byJump = new Map([...tables.BusActMonthTaskCfg.values()].map(({ id, getPath }) => [getPath[0], id]));
  for (const [jump, taskId] of byJump) {
    await game.openFunction(EFuncType.CrazyMoon);
    await game.tap(tabAt(1));
    CrazyMoonData.taskData = [{ taskId, num: 0, status: CarnivalTaskStatus.Unfinished }];
    await game.tap(`btn_group${tables.BusActMonthTaskCfg.get(taskId)!.type}`);
    await game.tap('前往');
    await game.pass(1500);
    expect(game.topView(), String(jump)).not.toBe('CrazyMoonView');
    await game.closeViews();
  }
});

test('the shop sells up to the limit, once for a double tap, and then lists the goods last', async () => {
  await game.setGoods(coins(400));
  const before = game.owned(prop(Item.HighTicket));
  await openPass(2);
  await game.tap('50');
  await game.see('CrazyShopBuyTips');
  for (let i = 0; i < 2; i++) await game.tap('btn_plus');
  await game.doubleTap('购买');
  await game.miss('CrazyShopBuyTips');
  await closeReward();
  expect([game.owned(coins()), game.owned(prop(Item.HighTicket)) - before]).toEqual([250, 3]);
  // The login's task, and the one for a purchase.
  const claimable = CrazyMoonData.getCurTaskData().filter(({ status }) => status === CarnivalTaskStatus.Claimable);
  expect(claimable).toHaveLength(2);
  expect(game.sees('50')).toBe(false);
  await game.setGoods(coins(0));
  await game.tap('btn_buy', 'CrazyMoonShopItem');
  await game.tap('狂欢月', 'ResItemTips');
  await game.see('CrazyRewardItem');
});

test('the shop is marked for goods that can be paid, also locked ones, but none without a limit', async () => {
  const activityId = CARNIVAL;
  const isRed = () => [RedPointData.check(EFuncType.CrazyMoonTab3), hasFlag(EFuncType.CrazyMoonTab3)];
  const hasFlag = (func: EFuncType) => Number(game.server.game.redPoints.get(func)!(game.me()));
  await game.setGoods(coins(20_000));
  await openPass(2);
  const [open, locked] = [true, false].map(isOpen =>
    CrazyMoonData.getShopCfg().filter(({ id, numLimit }) => numLimit && CrazyMoonData.getGoodOpen(id) === isOpen),
  );
  for (const { id, numLimit } of open) {
    CrazyMoonModel.sendMsg(ProtoDef.onBuyMonthGood, { activityId, goodsId: id, buyNum: numLimit });
    await game.pass(200);
  }
  const cheapest = Math.min(...locked.map(({ cost }) => cost.num));
  const marks = [];
  for (const amount of [cheapest, cheapest - 1]) {
    await game.setGoods(coins(amount));
    await game.pass(1500);
    marks.push(isRed());
  }
  expect(marks).toEqual([
    [1, 1],
    [0, 0],
  ]);
});

test('the server refuses invalid requests', async () => {
  const { client } = await game.joinAs('cheat');
  const activityId = CARNIVAL;
  const { NothingToClaim, NoPrivilege } = refusals.codes;
  const answers = [
    await client.ask(ProtoDef.LevelAwardResp, { activityId, lv: 2, type: CarnivalClaim.Free }),
    await client.ask(ProtoDef.LevelAwardResp, { activityId, lv: 1, type: CarnivalClaim.Advanced }),
    await client.ask(ProtoDef.TaskAwardResp, { activityId, taskId: 102 }),
    await client.ask(ProtoDef.GetAdvanceDayGiftResp, { activityId }),
    await client.ask(ProtoDef.BuyLevelResp, { activityId, lvNum: -1 }),
    await client.ask(ProtoDef.BuyLevelResp, { activityId, lvNum: 50 }),
    await client.ask(ProtoDef.onBuyMonthGood, { activityId, goodsId: 101, buyNum: 4 }),
    await client.ask(ProtoDef.onBuyMonthGood, { activityId, goodsId: 108, buyNum: 1 }),
    await client.ask(ProtoDef.onBuyMonthGood, { activityId, goodsId: 201, buyNum: 1 }),
  ];
  const { BadRequest, MaxLevel, SoldOut, NotReached } = Refusal;
  expect(answers).toEqual(
    [
      NothingToClaim,
      NothingToClaim,
      NothingToClaim,
      NoPrivilege,
      BadRequest,
      MaxLevel,
      SoldOut,
      NotReached,
      BadRequest,
    ].map(error => ({ error })),
  );
});
