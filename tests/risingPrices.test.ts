import { expect, test } from 'vitest';
import { getHeroByTeam } from '#app/data/hero/lists';
import { ShopData } from '#app/data/ShopData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { DailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestId } from '#formats/messages';
import { heroesOf } from '../server/game/features/heroes';
import { diamonds, gold } from '../server/tables/give';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

game.useGame();

const REPLY_MS = 1000;

test.each<[goods: string, id: RequestId, open: () => Promise<unknown>, offer: () => Promise<unknown>]>([
  [
    'an attempt at the eternity tower',
    ProtoDef.TowerEternityBuy,
    () => game.openFunction(EFuncType.EternityTower),
    () => game.tap('btn_add'),
  ],
  [
    "an attempt at the activity's boss",
    ProtoDef.onBuyBossTimesReq_1213005,
    () => showActivity(6210001),
    () => game.tap('btn_add'),
  ],
  [
    'an attempt at the relic challenge',
    ProtoDef.onShengqiTaskBuyNum,
    () => game.openFunction(EFuncType.ShengqiTask),
    () => game.tap('btn_add'),
  ],
  [
    'room for heroes',
    ProtoDef.PackageCapacityBuyReq,
    () => game.openFunction(EFuncType.Bag),
    async () => R.notifyView(EEvent.Bag_AddBagEx),
  ],
])('%s is not offered at the old price while the last purchase is under way', async (_, id, open, offer) => {
  await game.giveGoods(diamonds(1e6));
  await open();
  const screen = ViewMgr.view;
  game.delay(id, REPLY_MS);
  await offer();
  await game.pass(300);
  await game.tap(/^(确定|购买)$/, game.topView());
  await offer();
  await game.pass(300);
  expect([ViewMgr.view === screen, game.sent(id).length]).toEqual([true, 1]);
  await game.pass(REPLY_MS);
  await offer();
  await game.pass(300);
  expect(ViewMgr.view).not.toBe(screen);
});

test.each([
  ['stays open', () => game.pass(0)],
  ['is closed meanwhile', () => game.closeViews()],
])(
  'an attempt whose purchase was lost is offered again when the client knows of it, if the window %s',
  async (_, leave) => {
    const answerAfter = (ms: number) => {
      for (const id of ['all' as const, ProtoDef.onHeartbeat]) game.delay(id, ms);
    };
    await game.openFunction(EFuncType.ShengqiTask);
    await game.tap('btn_add');
    answerAfter(REPLY_MS);
    await game.loseAnswer(ProtoDef.onShengqiTaskBuyNum, () => game.tap('确定'));
    await game.tap('btn_add');
    expect([game.topView(), game.sent(ProtoDef.onShengqiTaskBuyNum).length]).toEqual(['ShengqiTaskView', 1]);
    await leave();
    await game.pass(3 * REPLY_MS);
    // What the window itself asks for comes later.
    answerAfter(3 * REPLY_MS);
    await game.openFunction(EFuncType.ShengqiTask);
    await game.tap('btn_add');
    expect(game.sees(/今日还可购买2次/)).toBe(true);
  },
);

test.each<[goods: string, button: string, id: RequestId, open: () => Promise<unknown>]>([
  ['a box of gold', 'btn_pay', ProtoDef.PayRecResp, () => game.openFunction(EFuncType.MidaTouch)],
  [
    'a daily attempt',
    'btn_buy',
    ProtoDef.onDailyBuyReq,
    async () => {
      await game.openFunction(EFuncType.Daily);
      R.notifyView(EEvent.Daily_Buy, { type: DailyType.Gold });
    },
  ],
  [
    'a crystal that keeps its attribute',
    'btn_lockUp',
    ProtoDef.onHeroCristaUp,
    async () => {
      for (const hero of heroesOf(game.me())) Object.assign(hero, { crisId: 1, crisAttrId: 11 });
      await game.enterAs();
      R.notifyView(EEvent.Equip_CrystalUpgrade, { heroInfo: getHeroByTeam(0, true)[0] });
      await game.tap('check_lock');
    },
  ],
  [
    'new goods',
    'btn_refresh_pay',
    ProtoDef.onShopPayUpShopReq,
    async () => {
      ShopData.showRefreshShopConfirmTips = false;
      await game.openFunction(EFuncType.Sacred_Shop);
      await game.tap('材料');
    },
  ],
  ['a task', 'btn_use1', ProtoDef.onXSTaskAdd, () => game.openFunction(EFuncType.XuanShang)],
])('a double tap buys %s once, also if the first tap is answered within it', async (_, button, id, open) => {
  await game.giveRiches();
  await open();
  await game.pass(1000);
  const place = game.middleOf(await game.see(button));
  for (const pauseMs of [100, 400, 100]) {
    game.tapQuickly(place);
    await game.pass(pauseMs);
  }
  expect(game.sent(id)).toHaveLength(2);
});

test('a window that was opened anew during a purchase shows the next price afterwards', async () => {
  await game.giveGoods(gold(1e9), ...ShopData.nextMarketLevel!.cost);
  await game.openFunction(EFuncType.SuperShop);
  await game.tap('btn_upgrade');
  game.delay(ProtoDef.onShopUpgradeShopReq, REPLY_MS);
  await game.tap('btn_upgrade', 'ShopUpgradeView');
  ViewMgr.history();
  await game.tap('btn_upgrade');
  await game.pass(REPLY_MS);
  expect(game.textOf('lbl_level', 'ShopUpgradeView')).toBe('Lv.2');
});
