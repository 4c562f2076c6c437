import { expect, onTestFinished, test, vi } from 'vitest';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { RedPointData } from '#app/data/RedPointData';
import { ShopData } from '#app/data/ShopData';
import { ShopModel } from '#app/model/ShopModel';
import type { ShopListItemView } from '#app/view/shop/ShopListItemView';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { Skeleton } from '#engine';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { roleOf } from '../server/game/role';
import { HOUR } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { refusals } from '../server/tables/shops';
import { skip } from './quiet/time';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

const DAILY_TICKET = 1;
const MATERIALS = 2;

const cells = () => game.findAll('ShopListItemView') as ShopListItemView[];
const cellOf = (id: number) => cells().find(({ record }) => record!.goodsId === id)!;
const rowOf = ({ record }: ShopListItemView) => tables.ShopGoodsCfg.get(record!.goodsId)!;

async function openShop(funId?: F): Promise<void> {
  ShopCtrl.OpenShop(funId);
  await game.see('ShopMainView');
  await game.pass(1500);
}

/** Taps the price, and agrees to whatever is asked. */
async function buy(cell: ShopListItemView): Promise<void> {
  await game.tap(cell.costImgNode);
  await game.pass(500);
  if (game.sees('ShopBuyTips')) await game.tap('btn_sure');
  await game.pass(500);
  if (game.sees('InfoDialog')) {
    // The question names the currency.
    expect(game.texts().join()).not.toMatch(/花费[\d万]+，/);
    await game.tap('确定', 'InfoDialog');
  }
  await game.pass(1500);
}

const SHOPS = [...new Set([...tables.ShopTypeCfg.values()].map(({ funId }) => F[funId] as keyof typeof F))];

test.each(SHOPS)('%s sells only to a player with enough money', async name => {
  await openShop(F[name]);
  const cell = cells().find(({ record }) => ShopData.checkUnLock(record!.goodsId))!;
  const { id, cost, content, type } = rowOf(cell);
  expect(tables.ShopTypeCfg.get(type)!.funId).toBe(F[name]);
  await game.setGoods({ ...cost, num: cost.num - 1 });
  await buy(cell);
  expect([game.topView(), game.sent(ProtoDef.onShopBuyGoodsReq)]).toEqual(['ResItemTips', []]);

  await game.closeViews();
  await game.setGoods(cost);
  await openShop(F[name]);
  const before = game.owned(content);
  await buy(cellOf(id));
  expect([game.topView(), game.owned(cost), game.owned(content) - before]).toEqual(['AwardTips', 0, content.num]);
});

test("a thing's source opens the page of the shop that sells it", async () => {
  R.notifyView(EEvent.ItemBuyTips, { itemId: Item.BountyScroll });
  await game.tap('圣物商店·日用');
  await game.see('ShopMainView');
  await game.pass(1500);
  expect(cells().map(cell => rowOf(cell).content.id)).toContain(Item.BountyScroll);
});

test('of eight shops that share a tab, each can be chosen', async () => {
  const { order } = tables.ShopTypeCfg.get(MATERIALS)!;
  for (const type of [4, 5, 6, 7, 8]) changeRow('ShopTypeCfg', type, { order });
  await openShop(F.Sacred_Shop);
  const tabs = game.findAll('ShopTabItem2');
  const chosen: unknown[] = [];
  for (const tab of tabs) {
    await game.tap(tab);
    chosen.push(rowOf(cells()[0]).type);
  }
  expect(chosen).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});

test('the gold that stands beside the mine shop grows with the gold bought there', async () => {
  await game.setGoods(gold(0), prop(Item.MineCoin, 1000));
  await openShop(F.MineShop);
  await buy(cells().find(cell => rowOf(cell).content.attr === gold(0).attr)!);
  expect([game.owned(gold(0)), game.texts('v_coinComp')]).toEqual([500_000, ['50万']]);
});

test('a sold-out item stays sold out after a refresh and a new login, and returns the next day', async () => {
  await openShop();
  await buy(cellOf(DAILY_TICKET));
  await game.tap('确定', 'AwardTips');
  await game.tap('免费刷新（3）');
  await game.see('免费刷新（2）');
  await game.enterAs();
  await openShop();
  await buy(cellOf(DAILY_TICKET));
  expect(game.toasts.at(-1)).toBe('这件商品已售罄');
  await game.closeViews();
  await game.setTime('00:00');
  await game.closeViews();
  await openShop();
  expect(cellOf(DAILY_TICKET).record!.goodsNum).toBe(1);
});

test('an item can be bought from its tips with the quantity picker, and a double tap pays once', async () => {
  await game.setGoods(gold(360_000));
  await openShop(F.Sacred_Shop);
  await game.tap('icon', cells()[3]);
  await game.tap('btn_buy', 'ItemTips');
  for (let i = 0; i < 3; i++) await game.tap('btn_plus');
  await game.tap('购买');
  expect(game.toasts.at(-1)).toBe('金币数量不足');
  for (let i = 0; i < 3; i++) await game.tap('btn_reduce');
  game.delay(ProtoDef.onShopBuyGoodsReq, 1000);
  await game.doubleTap('购买');
  await game.miss('ShopBuyTips');
  expect(game.owned(gold(0))).toBe(240_000);
});

test('VIP experience that pays for two brings the quantity picker', async () => {
  await openShop(F.VipShop);
  const cell = cells()[0];
  const { cost } = rowOf(cell);
  await game.setGoods({ ...cost, num: 2 * cost.num });
  await game.tap(cell.costImgNode);
  await game.see('ShopBuyTips');
  await game.tap('btn_plus');
  await game.tap('购买');
  await game.tap('确定', 'InfoDialog');
  await game.see('AwardTips');
  expect(game.owned(cost)).toBe(0);
});

test('a shop button on a screen above the open shop brings it back', async () => {
  await openShop(F.YuanZheng_Shop);
  await game.setGoods(prop(Item.ExpeditionCoin, 0));
  await game.tap(cells()[0].costImgNode);
  await game.tap('虚空远征', 'ResItemTips');
  await game.see('YuanZhengMainView');
  await game.tap('远征商店', 'YuanZhengMainView');
  game.takeErrors(/^商店已打开/);
  expect(game.topView()).toBe('ShopMainView');
  await game.tap('img_close', 'ShopMainView');
  expect(game.topView()).toBe('YuanZhengMainView');
});

test("the shop's pages wrap around, and a locked item shows its reason", async () => {
  await openShop(F.Sacred_Shop);
  await buy(cells()[7]);
  expect(game.toasts.at(-1)).toBe('集市3级解锁');
  await game.tap('btn_left');
  expect(cells()).toHaveLength(8);
  await game.tap('btn_right');
  expect(cells()).toHaveLength(9);
});

test('a paid refresh asks until the player ticks the box and confirms', async () => {
  await game.setGoods(diamonds(59));
  R.notifyView(EEvent.ShopMain, { type: 7, funType: F.Sacred_Shop, tabIndex: 1 });
  await game.pass(1500);
  for (const answer of ['取消', '确定']) {
    await game.tap('btn_refresh_pay');
    await game.tap('checkBox');
    await game.tap(answer, 'InfoDialog');
    await game.pass(500);
  }
  await game.doubleTap('btn_refresh_pay');
  await game.pass(500);
  await game.tap('btn_refresh_pay');
  await game.see('ResItemTips');
  expect(game.sent(ProtoDef.onShopPayUpShopReq)).toEqual([{ type: MATERIALS }, { type: MATERIALS }]);
  expect(game.owned(diamonds(0))).toBe(19);
});

test('with the window open the clock restocks a shop, and brings a free refresh back', async () => {
  await openShop(F.Sacred_Shop);
  await buy(cells()[0]);
  await game.tap('确定', 'AwardTips');
  expect(cells()[0].record!.goodsNum).toBe(0);
  await game.setTime('00:00');
  await game.until(() => cells()[0]?.record?.goodsNum === 1);

  await game.closeViews();
  await openShop();
  await game.tap('免费刷新（3）');
  await game.see('免费刷新（2）');
  await game.skipTime(2 * HOUR);
  await game.see('免费刷新（3）');
  expect(game.sees('lbl_refresh_time')).toBe(false);
});

test('with the market open, midnight renews the plate and the daily limits', async () => {
  await openShop();
  const ticket = () => cellOf(DAILY_TICKET).record!.goodsNum;
  await buy(cellOf(DAILY_TICKET));
  await game.tap('确定', 'AwardTips');
  expect(ticket()).toBe(0);
  const plate = ShopData.plate;
  await game.setTime('00:00');
  await game.until(() => ticket() === 1);
  expect(ShopData.plate!.sysUpTime).toBeGreaterThan(plate!.sysUpTime!);
});

test('midnight renews all shops, also while the open one restocks', async () => {
  await openShop(F.Sacred_Shop);
  ShopModel.ShopDataReq(MATERIALS);
  await game.setTime('00:00');
  await game.pass(3000);
  expect(game.sent(ProtoDef.onShopDataReq).at(-1)).toEqual({ type: 0 });
});

test('a shop that sleeps in the background over midnight keeps its tabs, and all shops are renewed', async () => {
  await openShop(F.Sacred_Shop);
  const tabs = game.texts('tab');
  await game.setTime('23:59');
  await game.pass(55_000);
  const renewal = ShopData.plate!.sysUpTime!;
  // When the page wakes, its clock catches up before an answer can arrive.
  skip(60_000);
  await game.pass(5000);
  expect(game.texts('tab')).toEqual(tabs);
  expect(ShopData.plate!.sysUpTime).toBeGreaterThan(renewal);
});

test('a restock that is answered late keeps the tabs', async () => {
  await openShop(F.Sacred_Shop);
  const tabs = game.texts('tab');
  game.delay(ProtoDef.onShopDataReq, 12_000);
  ShopModel.ShopDataReq(MATERIALS);
  await game.pass(13_000);
  expect(game.texts('tab')).toEqual(tabs);
});

test('the market upgrade is marked up to the VIP level, costs materials, and shows the new goods', async () => {
  await game.setGoods(prop(Item.BreakStone, 0));
  await openShop();
  expect(RedPointData.check(F.Shop)).toBe(1);
  await game.tap('升级');
  await game.tap('升级', 'ShopUpgradeView');
  await game.see('ResItemTips');
  game.tapAt({ x: 5, y: 700 });
  await game.giveGoods(prop(Item.BreakStone, 1000));
  await game.doubleTap('升级', 'ShopUpgradeView');
  await game.miss('ShopUpgradeView');
  expect(game.textOf('lbl_lv')).toBe('集市等级：1');
  await game.see('集市等级：2');
  expect(new Set(cells().map(cell => rowOf(cell).type))).toEqual(new Set([102, 202]));

  const play = vi.spyOn(Skeleton.prototype, 'play');
  onTestFinished(() => play.mockRestore());
  for (let i = 0; i < 2; i++) {
    await game.pass(2500);
    await game.tap('升级');
    play.mockClear();
    await game.tap('升级', 'ShopUpgradeView');
    // The old goods don't turn again.
    expect(play).not.toHaveBeenCalledWith('1');
  }
  expect([game.toasts.at(-1), ShopData.marketLv, RedPointData.check(F.Shop)]).toEqual(['VIP等级不足', 3, 0]);
});

test('after an upgrade, a way back into the shop through the altar finds the new market alone', async () => {
  await game.setGoods(prop(Item.BreakStone, 0));
  await game.giveGoods(...tables.SuperMarketCfg.get(2)!.cost);
  await openShop();
  await game.tap('升级');
  await game.tap('升级', 'ShopUpgradeView');
  await game.see('集市等级：2');
  await game.pass(2500);
  await game.tap('升级');
  await game.tap('升级', 'ShopUpgradeView');
  await game.tap('英雄祭坛', 'ResItemTips');
  await game.tap('祭坛商店', 'ATabView');
  await game.see('ShopMainView');
  await game.tap('超级商店', 'tab');
  expect(game.texts('sp_tab')).toEqual([]);
  await buy(cells()[3]);
  expect(game.topView()).toBe('AwardTips');
  game.takeErrors(/^商店已打开/);
});

test('the guide buys its ticket for nothing, and leads on to a summon', async () => {
  await game.setLevel(7);
  await game.setGoods(diamonds(0));
  await game.resetGuide(GuideId.Market);
  const steps = await game.followGuide(GuideId.Market);
  expect(steps).toEqual(expect.arrayContaining([20, 30, 50, 60].map(step => GuideStepBeginId.Market + step)));
  expect(game.sent(ProtoDef.onShopBuyGoodsReq)).toEqual([{ id: DAILY_TICKET, num: 1 }]);
  expect(game.owned(prop(Item.SummonPoint))).toBe(1810);
});

test('when the lesson is skipped, the market shows the price that it takes', async () => {
  await game.setLevel(7);
  await game.resetGuide(GuideId.Market);
  const price = () => cellOf(DAILY_TICKET)?.lbl_cost.text;
  while (price() !== '0') {
    await game.obeyGuide();
    await game.pass(500);
  }
  await game.pass(20_000);
  await game.tap('跳过引导');
  expect(price()).toBe(String(tables.ShopGoodsCfg.get(DAILY_TICKET)!.cost.num));
});

test('a beginner sees only the shops that are open', async () => {
  await game.setLevel(8);
  await openShop();
  expect(game.texts('tab')).toEqual(['超级商店', '祭坛商店']);
});

test.each([
  ['a negative count', ProtoDef.onShopBuyGoodsReq, { id: DAILY_TICKET, num: -1 }, Refusal.BadRequest],
  ['more than the limit', ProtoDef.onShopBuyGoodsReq, { id: DAILY_TICKET, num: 2 }, Refusal.SoldOut],
  ['goods of a higher market level', ProtoDef.onShopBuyGoodsReq, { id: 102_001, num: 1 }, Refusal.BadRequest],
  ['a locked goods', ProtoDef.onShopBuyGoodsReq, { id: 1008, num: 1 }, Refusal.NotReached],
  ['a shop that is not open', ProtoDef.onShopBuyGoodsReq, { id: 12_001, num: 1 }, Refusal.NotOpen],
  ['a free refresh of a paid shop', ProtoDef.onShopFreeUpShopReq, { type: MATERIALS }, refusals.codes.NoRefresh],
  ['a paid refresh of a free shop', ProtoDef.onShopPayUpShopReq, { type: 9 }, refusals.codes.NoRefresh],
  ['an upgrade without the VIP level', ProtoDef.onShopUpgradeShopReq, {}, Refusal.Vip],
] as const)('the server refuses %s', async (_, id, request, error) => {
  const { client, player } = await game.joinAs('bob');
  Object.assign(roleOf(player), { level: 50, vipLevel: 0 });
  expect(await client.askUnchecked(id, request)).toEqual({ error });
});

test('in a mini-game host the close button stands below the buttons of the host', async () => {
  GameConst.client = GameConst.ClientEnum.Wx;
  await openShop();
  GameConst.client = GameConst.ClientEnum.H5;
  const HOST_BUTTONS_END = 112;
  expect(game.findAll('img_close')[0].toStage(0, 0).y).toBeGreaterThan(HOST_BUTTONS_END);
});
