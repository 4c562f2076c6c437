import { beforeEach, expect, test } from 'vitest';
import { MineData } from '#app/data/MineData';
import { RoleData } from '#app/data/RoleData';
import type { MineCar } from '#app/view/mine/comp/MineCar';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { mailboxOf } from '../server/game/mail';
import { raid } from '../server/game/mines/computers';
import { holdingAt } from '../server/game/mines/field';
import { SINGLE } from '../server/game/mines/modes';
import { logsOf, singleSide, todayOf } from '../server/game/mines/sides';
import { roleOf } from '../server/game/role';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { mineRefusals } from '../server/tables/mine';
import { bestHeroes, finishBattle, heldMines, MAP, openEntry, placeHeroes, resetMines, tapMine, wait } from './mineWar';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame();
beforeEach(resetMines);

/** Of the first map. A computer player holds the crystal mine, monsters hold the others. */
const CRYSTAL = 1101;
const GOLD = 1102;
const SILVER = 1104;
const COPPER = 1105;
const IRON = 1107;
const HOUR = 3600;
const { codes } = mineRefusals;

const coins = () => game.owned(prop(Item.MineCoin));
const isRecordRed = () => game.sees('ARedPoint', 'btn_records');

async function openMap(): Promise<void> {
  await openEntry();
  await game.tap('card_single');
  await game.see('第1矿区');
}

async function attack(heroCount: number): Promise<void> {
  await placeHeroes(heroCount);
  await game.tap('挑战', 'BattleSetView');
  await finishBattle();
}

async function occupy(slot: number, heroCount = 3): Promise<void> {
  await tapMine(slot);
  await game.tap('占领');
  await attack(heroCount);
}

test('the cards of the modes list their days', async () => {
  await openEntry();
  const days = '开启时间:周日,周一,周二,周三,周四,周五,周六';
  expect(game.findAll('lbl_days').map(label => game.textOf(label))).toEqual([days, days]);
});

test('a mine is taken from its monsters, fills its cart, and pays once for a double tap', async () => {
  await openMap();
  await occupy(7);
  expect([heldMines(), game.topView()]).toEqual([[IRON], MAP]);
  expect(game.texts('m_MineItem_7')).toEqual(
    expect.arrayContaining([RoleData.nick, expect.stringMatching(/^00:09:\d\d后可争夺$/)]),
  );
  expect(game.textOf('lbl_robs')).toBe('10');

  const cart = await game.see<MineCar>('m_MineCar_7');
  await game.tap(cart);
  expect([game.toasts.at(-1), cart.img_load.src]).toEqual(['刚刚收取过，请稍后再来', '']);
  await game.skipTime(HOUR);
  expect([cart.img_load.src, cart.playing]).toEqual(['pack/mine/item/mine_item_stage5_0.png', false]);
  await game.skipTime(4 * HOUR);
  expect([cart.img_load.src, cart.img_arrow.visible, game.sees('已满')]).toEqual([
    'pack/mine/item/mine_item_stage5_1.png',
    true,
    true,
  ]);

  const before = coins();
  await game.doubleTap(cart);
  await game.pass(500);
  // Twenty an hour, for the three hours that the mine holds.
  expect([coins() - before, cart.playing, game.sees('生产中')]).toEqual([60, false, true]);
});

test('a second player robs the mine; the revenge takes it back, once', async () => {
  await openMap();
  await occupy(7, 1);
  await game.skipTime(3 * HOUR);
  const { client, player } = await game.joinAs('robber');
  const robbery = { temId: IRON, heroIds: bestHeroes(player).slice(0, 6), totemId: 0 };
  expect(await client.ask(ProtoDef.MineOccupyReq, robbery)).toMatchObject({
    win: true,
    surplusRobNum: 9,
    surplusRobRewNum: 4,
  });
  await game.pass(500);
  expect([heldMines(), isRecordRed(), game.sees('神秘玩家', 'm_MineItem_7')]).toEqual([[], true, true]);
  // The robber took a fifth of 60.
  const [letter] = mailboxOf(game.me()).mails.filter(mail => JSON.stringify(mail).includes('矿脉失守'));
  expect(JSON.stringify(letter)).toContain(JSON.stringify(prop(Item.MineCoin, 48)));

  holdingAt(game.server.game, SINGLE, IRON)!.guards.length = 1;
  await game.tap('记录');
  await game.see(/你的.*黑铁矿.*被抢走了/);
  await game.tap('复仇');
  await game.tap('btn_revenge', 'MineRevengeView');
  await attack(6);
  expect([heldMines(), game.topView(), game.sees('已复仇'), MineData.ReqLogId]).toEqual([
    [IRON],
    'MineFightRecordView',
    true,
    -1,
  ]);
  expect([isRecordRed(), todayOf(game.me(), SINGLE).robs, logsOf(singleSide(player))[0].revenge]).toEqual([
    false,
    0,
    0,
  ]);

  await game.tap('已复仇');
  expect(game.sent(ProtoDef.MineRevengeQueryReq)).toHaveLength(1);
  await game.tap('btn_replay');
  await game.see('BattleView');
});

test('a robbery during a lost connection lights the records, also if they were read before', async () => {
  await openMap();
  await occupy(7, 1);
  await game.skipTime(3 * HOUR);
  const { client, player } = await game.joinAs('late robber');
  const robbery = { temId: IRON, heroIds: bestHeroes(player).slice(0, 6), totemId: 0 };
  await game.tap('记录');
  ViewMgr.history();
  game.me().connection!.drop();
  await client.ask(ProtoDef.MineOccupyReq, robbery);
  await game.until(() => game.me().connection, 30_000);
  await game.pass(1000);
  game.takeErrors(CONNECTION_ENDED);
  expect(isRecordRed()).toBe(true);
  await game.tap('记录');
  expect(isRecordRed()).toBe(false);
});

test("another's mine hides its back row; a lost attack costs an attempt and locks the mine", async () => {
  await openMap();
  await game.tap('刷新地图');
  await game.pass(300);
  await game.tap('刷新地图');
  await game.see('第2矿区');
  expect(game.sent(ProtoDef.MineRefreshMapReq)).toHaveLength(1);
  await tapMine(1);
  await game.see('神秘玩家', 'MineInfoView');
  expect([game.findAll('img_secret').length, game.findAll('bar_hp').length]).toEqual([3, 6]);
  await game.tap('占领');
  await attack(1);
  expect([heldMines(), game.textOf('lbl_robs')]).toEqual([[], '9']);
  await tapMine(1);
  expect([game.toasts.at(-1), game.topView()]).toEqual(['矿脉正在保护中，请稍后再试', MAP]);
});

test('the window of a mine that has changed hands meanwhile does nothing', async () => {
  await openMap();
  await game.tap('刷新地图');
  await game.see('第2矿区');
  // An earlier test may have left it protected.
  await game.skipTime(HOUR);
  await tapMine(1);
  await game.see('神秘玩家', 'MineInfoView');
  const { client, player } = await game.joinAs('quicker robber');
  await client.ask(ProtoDef.MineOccupyReq, { temId: 1201, heroIds: bestHeroes(player).slice(0, 6), totemId: 0 });
  await game.pass(500);
  const asked = game.sent(ProtoDef.MineQueryReq).length;
  await game.tap('占领');
  expect([game.topView(), game.toasts, game.sent(ProtoDef.MineQueryReq).length]).toEqual(['MineInfoView', [], asked]);
});

test('guards stay at their mine, and with all slots in use one mine has to be given up', async () => {
  roleOf(game.me()).vipLevel = RoleData.vipLv = 0;
  await openMap();
  expect(game.sees('VIP3')).toBe(true);
  await occupy(7, 2);
  await occupy(5, 2);
  const [first, second] = game.sent(ProtoDef.MineOccupyReq).map(({ heroIds }) => heroIds.filter(Boolean));
  expect([heldMines(), new Set([...first, ...second]).size]).toEqual([[COPPER, IRON], 4]);

  await tapMine(4);
  await game.tap('占领');
  await game.tap('放弃');
  expect(game.toasts.at(-1)).toBe('请先选择一处矿脉');
  // The request never reaches the server.
  game.delay(ProtoDef.MineLeaveReq, Infinity);
  await game.tap('黑铁矿', 'MineGiveUpView');
  await game.tap('放弃');
  await game.reconnect();
  game.delay(ProtoDef.MineLeaveReq, 0);
  expect(game.findAll('MineIcon', 'MineGiveUpView')).toHaveLength(2);

  await game.tap('黑铁矿', 'MineGiveUpView');
  await game.doubleTap('放弃');
  await game.miss('MineGiveUpView');
  expect([heldMines(), game.topView(), game.sees('怪物盘踞', 'm_MineItem_7')]).toEqual([
    [COPPER],
    'MineOccupyView',
    true,
  ]);
});

test('a robbery frees a slot, so no mine has to be given up any more', async () => {
  await openMap();
  for (const slot of [7, 5, 4]) await occupy(slot, 1);
  await tapMine(2);
  await game.tap('占领');
  await game.see('MineGiveUpView');
  raid(game.server.game, SINGLE, holdingAt(game.server.game, SINGLE, IRON)!, 3);
  await game.miss('MineGiveUpView');
  expect([heldMines(), game.topView()]).toEqual([[SILVER, COPPER], 'MineOccupyView']);
});

test('without attempts the attack offers to buy some, at the price that is shown, but not while they are on their way', async () => {
  todayOf(game.me(), SINGLE).robs = 10;
  await game.setGoods(diamonds(120));
  await openMap();
  await tapMine(1);
  await game.see('神秘玩家', 'MineInfoView');
  await game.tap('占领');
  await game.tap('确定');
  await game.see('MineBuyTimesView');
  expect(game.textOf('lbl_cost')).toBe('50');
  await game.tap('m_BtnAdd');
  game.delay(ProtoDef.MineBuyRobNumReq, 2000);
  await game.doubleTap('购买', 'MineBuyTimesView');
  await game.tap('占领');
  expect(game.topView()).toBe('MineInfoView');
  await game.pass(1500);
  expect([game.owned(diamonds(0)), game.textOf('lbl_robs')]).toEqual([20, '2']);
  await game.tap('占领');
  await game.see('BattleSetView');
});

test('an occupation on another map leads there; computer players raid while the player is online', async () => {
  await openMap();
  await occupy(7, 1);
  await game.tap('刷新地图');
  await game.see('第2矿区');
  await game.tap('黑铁矿', 'MineTopComp');
  await game.see('第1矿区');
  expect(game.findAll('img_select')).toHaveLength(1);

  for (let minutes = 0; minutes < 25; minutes += 5) {
    await game.skipTime(300);
    await wait(1);
  }
  expect(logsOf(singleSide(game.me())).length).toBeGreaterThan(0);
});

test('a player who has just reached the mines enters by the building, and meets only players of that level', async () => {
  await game.setLevel(42);
  await game.closeViews();
  R.notifyView(EEvent.BuildOpenView, EFuncType.SingleMine);
  await game.see('MineEnterView');
  await game.pass(600);
  await game.tap('card_team');
  expect(game.toasts.at(-1)).toContain('48级');
  await game.tap('card_single');
  await game.see('第1矿区');
  const levels = MineData.getMapMineList().flatMap(({ npcDead, level }) => (npcDead ? level : []));
  expect([levels.length, levels.filter(level => level < 42)]).toEqual([3, []]);
});

test('after a refused attack the map stays usable, and a logout clears it', async () => {
  await openMap();
  await tapMine(7);
  await game.tap('占领');
  await placeHeroes(2);
  game.refuseNext(ProtoDef.MineOccupyReq);
  await game.tap('挑战', 'BattleSetView');
  await game.pass(500);
  expect([ViewMgr.view?.name, heldMines()]).toEqual([MAP, []]);
  await occupy(7);
  await game.logOut();
  expect([heldMines(), MineData.getMineMapId()]).toEqual([[], -1]);
  await game.enterAs();
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  const heroes = bestHeroes(player);
  const squad = (temId: number, from: number) => ({ temId, heroIds: heroes.slice(from, from + 3), totemId: 0 });
  await client.ask(ProtoDef.MineOccupyReq, squad(IRON, 0));
  const other = await game.joinAs('neighbour');
  await other.client.ask(ProtoDef.MineOccupyReq, {
    temId: COPPER,
    heroIds: bestHeroes(other.player).slice(0, 6),
    totemId: 0,
  });
  const cases: [string, ProtoDef, object, number][] = [
    ['the own mine', ProtoDef.MineOccupyReq, squad(IRON, 3), codes.OwnMine],
    ['a protected mine', ProtoDef.MineOccupyReq, squad(COPPER, 3), codes.Protected],
    ['guards', ProtoDef.MineOccupyReq, squad(SILVER, 2), codes.Guarding],
    [
      "another's heroes",
      ProtoDef.MineOccupyReq,
      { temId: GOLD, heroIds: bestHeroes(other.player).slice(0, 1) },
      Refusal.BadRequest,
    ],
    ['one hero twice', ProtoDef.MineOccupyReq, { temId: GOLD, heroIds: [heroes[5], heroes[5]] }, Refusal.BadRequest],
    ['no hero', ProtoDef.MineOccupyReq, { temId: GOLD }, Refusal.NoHero],
    ["a team's mine", ProtoDef.MineOccupyReq, squad(2107, 3), Refusal.BadRequest],
    ['a revenge without a robbery', ProtoDef.MineRevengeReq, { ...squad(CRYSTAL, 3), logId: 1 }, Refusal.Gone],
    ["another's cart", ProtoDef.MineGetRewReq, { temId: CRYSTAL }, codes.NotHeld],
    ['an empty cart', ProtoDef.MineGetRewReq, { temId: IRON }, codes.TooSoon],
    ["giving up another's mine", ProtoDef.MineLeaveReq, { temId: COPPER }, codes.NotHeld],
    ['a negative purchase', ProtoDef.MineBuyRobNumReq, { num: -1 }, Refusal.BadRequest],
  ];
  for (const [name, id, body, error] of cases) expect(await client.askUnchecked(id, body), name).toEqual({ error });
  todayOf(player, SINGLE).robs = 10;
  expect(await client.ask(ProtoDef.MineOccupyReq, squad(CRYSTAL, 3))).toEqual({ error: Refusal.Times });
  roleOf(player).level = 41;
  expect(await client.ask(ProtoDef.MineDataReq, {})).toEqual({ error: Refusal.Level });
});

test('a mine whose guards were all dismissed falls to the first attack', async () => {
  const { client, player } = await game.joinAs('absent');
  await client.ask(ProtoDef.MineOccupyReq, { temId: IRON, heroIds: bestHeroes(player).slice(0, 3), totemId: 0 });
  for (const guard of holdingAt(game.server.game, SINGLE, IRON)!.guards) guard.heroId = -1;
  await game.skipTime(HOUR);
  await openMap();
  await tapMine(7);
  await game.see('神秘玩家', 'MineInfoView');
  await game.tap('占领');
  await attack(1);
  expect(heldMines()).toEqual([IRON]);
});

test('after a reconnect the open map shows what happened meanwhile', async () => {
  await openMap();
  await occupy(7, 1);
  game.server.game.drop();
  await game.until(() => !game.me().connection);
  raid(game.server.game, SINGLE, holdingAt(game.server.game, SINGLE, IRON)!, 3);
  await game.reconnect();
  expect([heldMines(), game.sees('神秘玩家', 'm_MineItem_7')]).toEqual([[], true]);
});
