import { expect, test, vi } from 'vitest';
import { chooseMap } from '#app/battle/report/looks';
import { BattleData } from '#app/data/BattleData';
import { TowerData } from '#app/data/TowerData';
import type { TowerMainView } from '#app/view/tower/TowerMainView';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Image } from '#engine';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { TowerSetting } from '#enums/tower';
import { friendsOf } from '../server/game/friends/friendLists';
import { guildmatesOf } from '../server/game/guild';
import { roleOf } from '../server/game/role';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const standOn = (floor: number) => game.server.game.commands.get('tower')!(game.me(), String(floor));
const tower = () => game.findAll('m_pList').at(-1)!.parent as TowerMainView;

async function enter(entry: 'contentImg1' | 'contentImg2'): Promise<void> {
  await game.openFunction(EFuncType.Tower);
  await game.pass(1000);
  await game.tap(entry);
  await game.pass(1500);
}

async function fightNext(): Promise<void> {
  await game.tap(tower().fightNode!.fightNode);
  await game.tap('挑战');
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
}

test('a won floor costs energy, leads to the next one, and makes its clearance reward claimable once', async () => {
  standOn(198);
  await enter('contentImg1');
  await fightNext();
  await game.tap(/^下一层/);
  await game.skipBattle();
  await game.tap('确定');
  expect([TowerData.curLevel, game.textOf('lbl_num'), game.textOf('lbl_tar')]).toEqual([200, '8', '通关第210层']);
  await game.tap('img_rew');
  const before = game.owned(diamonds(0));
  await game.doubleTap('领取');
  expect(game.owned(diamonds(0)) - before).toBe(280);
});

test.each([
  ['contentImg1', ProtoDef.TowerBattle, 'TowerMainView'],
  ['contentImg2', ProtoDef.TowerEternityFight, 'TowerEternityView'],
] as const)(
  'while a floor is fought for, the player is not asked to fight for it again (%s)',
  async (entry, request, view) => {
    standOn(198);
    await enter(entry);
    const { fightNode } = tower().fightNode!;
    await game.tap(fightNode);
    await game.tap('挑战');
    game.delay(request, 2000);
    await game.tap('挑战', 'BattleSetView');
    await game.tap(fightNode);
    expect(game.topView()).toBe(view);
    await game.skipBattle();
  },
);

test('a fifth floor is fought on the tower, and lists its special prize apart', async () => {
  standOn(4);
  await enter('contentImg1');
  await fightNext();
  expect(C.MapCfg[chooseMap(BattleType.Tower)]?.res).toBe('tower.jpg');
  await game.see('title2', 'TowerRewardBox');
  expect(['list_reward1', 'list_reward2'].map(list => game.findAll('SpAwardItem', list).length)).toEqual([3, 2]);
});

test("a guild member who is not a friend is shown on a tower floor with the guild's mark", async () => {
  const mate = guildmatesOf(game.me()).find(other => !friendsOf(game.me()).includes(other))!;
  standOn(300);
  game.server.game.commands.get('tower')!(mate, '300');
  await enter('contentImg1');
  await game.tap('box_friend');
  await game.see(roleOf(mate).nick, 'TowerFriendView');
  expect((game.findAll('img_relation', 'TowerFriendView')[0] as Image).src).toContain('tower_guild');
});

test("the rankings hide the tower's back button only while they are open", async () => {
  await enter('contentImg1');
  const back = tower().btnBack!;
  await game.tap('排行');
  await game.pass(1000);
  expect(back.visible).toBe(false);
  ViewMgr.history();
  await game.tap(back);
  await game.see('TowerSelectView');
});

test('a lost floor can be repeated, and its energy recovers with time or for diamonds', async () => {
  standOn(480);
  await enter('contentImg1');
  await fightNext();
  await game.closeViews();
  await enter('contentImg1');
  expect([TowerData.curLevel, TowerData.energy]).toEqual([480, 9]);
  await game.skipTime(1800);
  await game.until(() => TowerData.energy === 10);
  await game.tap('btn_add');
  expect(game.toasts.at(-1)).toContain('体力已满');
  await fightNext();
  await game.closeViews();
  await enter('contentImg1');
  await game.setGoods(diamonds(50));
  game.delay(ProtoDef.TowerBuyEnergy, 1500);
  await game.tap('btn_add');
  await game.tap('购买');
  // What is on its way is not for sale again.
  await game.tap('btn_add');
  expect(game.topView()).toBe('TowerMainView');
  await game.pass(1000);
  expect([TowerData.energy, game.owned(diamonds(0))]).toEqual([10, 0]);
});

test('500 floors scrolled from end to end hold models only for the rows in view', async () => {
  const settings = ConfigUtils.getGlobalInt;
  const spy = vi
    .spyOn(ConfigUtils, 'getGlobalInt')
    .mockImplementation(id => (id === TowerSetting.FloorsAbove ? 500 : settings(id)));
  standOn(0);
  await enter('contentImg1');
  spy.mockRestore();
  const { m_pList, models } = tower();
  expect([m_pList.array.length, models.has(1)]).toEqual([501, true]);
  const seen = new Set<number>();
  for (let row = 500; row >= 0; row--) {
    m_pList.scrollTo(row);
    expect(models.size).toBeLessThanOrEqual(Math.ceil(m_pList.height / 296) + 1);
    for (const level of models.keys()) seen.add(level);
  }
  expect(seen.size).toBe(500);
});

test('the victory of another player on the floor can be watched', async () => {
  standOn(5);
  await enter('contentImg1');
  await game.tap(tower().fightNode!.fightNode);
  await game.tap('录像');
  await game.tap('播放');
  await game.until(() => BattleData.isInBattle);
  expect(TowerData.energy).toBe(10);
});

test('a new eternity level gives stars and offers the next one', async () => {
  await enter('contentImg2');
  const before = TowerData.getEternityStars();
  await fightNext();
  expect(TowerData.getEternityStars() - before).toBe(3);
  await game.see('没有英雄倒下');
  await game.tap('下一层');
  await game.see('第10层');
  expect(game.sees('扫荡')).toBe(false);
});

test('the filter leads to a level with three stars; a sweep without attempts buys one and goes on', async () => {
  await enter('contentImg2');
  await game.setGoods(diamonds(50));
  await game.tap('星级筛选');
  await game.tap('3星关卡');
  expect(game.texts().filter(text => /^第\d+关$/.test(text))[0]).toBe('第6关');
  await game.tap('第6关');
  const before = game.owned(prop(Item.EternityCoin));
  for (let i = 0; i < 5; i++) {
    await game.doubleTap('扫荡');
    await game.tap('确定');
  }
  await game.tap('扫荡');
  await game.tap('确定');
  await game.see('AwardTips');
  expect([game.owned(prop(Item.EternityCoin)) - before, game.owned(diamonds(0))]).toEqual([6 * 32, 0]);
});

test('the filter leaves another eternity tower, above which this one was opened, where it was', async () => {
  await enter('contentImg2');
  const { scrollBar } = tower().m_pList;
  const before = scrollBar.value;
  await game.openFunction(EFuncType.EternityTower);
  await game.pass(1500);
  await game.tap('星级筛选');
  await game.tap('3星关卡');
  await game.tap('第6关');
  expect(scrollBar.value).toBe(before);
});

test.each([
  ['contentImg1', '羽饰项链碎片', '无尽之塔', 'TowerInfoView'],
  ['contentImg2', '永恒印记', '永恒之塔', 'TowerEternityInfoView'],
] as const)('a level of %s that was won on the way from the card of %s is no longer offered', async (...names) => {
  const [entry, prize, source, window] = names;
  standOn(44);
  await enter(entry);
  await game.tap(tower().fightNode!.fightNode);
  for (const icon of game.findAll('ItemIcon', 'rewards')) {
    await game.tap(icon);
    if (game.sees(prize)) break;
    ViewMgr.history();
  }
  await game.tap(source);
  await game.pass(1500);
  if (game.topView() === 'TowerSelectView') await game.tap(entry);
  await game.pass(1500);
  await fightNext();
  await game.tap('确定');
  expect(ViewMgr.openViews.map(view => view.constructor.name)).not.toContain(window);
});

test.each([
  ['contentImg1', ProtoDef.TowerDataReq],
  ['contentImg2', ProtoDef.TowerEternityData],
] as const)('%s sells nothing before the server has told how much is left', async (entry, state) => {
  game.delay(state, 3000);
  await enter(entry);
  expect(game.sees('btn_add')).toBe(false);
  await game.see('btn_add');
});

test('a star reward is claimed once, and puts its marker out', async () => {
  await enter('contentImg2');
  expect(game.sees('img_rewRed')).toBe(true);
  R.notifyView(EEvent.TowerEternityAchView);
  await game.doubleTap('领取');
  expect([TowerData.eternityRew, game.sees('img_rewRed')]).toEqual([[1], false]);
});

test('the guide leads from the city into the formation editor', async () => {
  standOn(0);
  await game.setLevel(14);
  await game.resetGuide(GuideId.Tower);
  await game.followGuide(GuideId.Tower);
  await game.see('BattleSetView');
});

test.each([
  [ProtoDef.TowerBuyEnergy, { spirit: -1 }, Refusal.BadRequest],
  [ProtoDef.TowerBuyEnergy, { spirit: 1 }, Refusal.Times],
  [ProtoDef.TowerGetReward, { id: 1 }, Refusal.Received],
  [ProtoDef.TowerGetReward, { id: 50 }, Refusal.NotReached],
  [ProtoDef.TowerLogPlay, { checkpoint: 400, rid: 1001 }, Refusal.NoReplay],
  [ProtoDef.TowerEternityFight, { level: 10 }, Refusal.NotReached],
  [ProtoDef.TowerEternitySweep, { level: 8 }, Refusal.NotReached],
  [ProtoDef.TowerEternityRewGet, { id: 2 }, Refusal.NotReached],
] as const)('the server refuses %s with %o', async (id, request, error) => {
  const { client } = await game.joinAs('climber');
  expect(await client.askUnchecked(id, request)).toEqual({ error });
});
