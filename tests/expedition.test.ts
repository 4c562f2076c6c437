import { expect, test } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import type { YuanZhengMainView } from '#app/view/yuanZheng/YuanZhengMainView';
import type { YuanZhengRebirth } from '#app/view/yuanZheng/YuanZhengRebirth';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ExpeditionProp } from '#enums/expedition';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { command } from '../server/game/commands';
import { runOf } from '../server/game/expedition/run';
import { guideOf } from '../server/game/features/guide';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { Refusal } from '../server/tables/errors';
import { expeditionRefusals } from '../server/tables/expedition';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const run = () => runOf(game.me());

function setDefendersHealth(hp: number): void {
  for (const seat of run().enemy!.camp.seats) Object.assign(seat, { hp, maxHp: hp });
}

async function begin(): Promise<YuanZhengMainView> {
  await game.openFunction(EFuncType.YuanZheng);
  await game.doubleTap('选择简单难度');
  await game.pass(1000);
  return game.see<YuanZhengMainView>('YuanZhengMainView');
}

async function openEditor(map: YuanZhengMainView): Promise<BattleSetView> {
  await game.tap(map.box_levels.children[run().floor]);
  await game.see('YuanZhengFloorView');
  expect(game.textOf('lbl_server', 'YuanZhengFloorView')).toBe(`S.${run().enemy!.role.serverId}`);
  await game.tap('挑战', 'YuanZhengFloorView');
  await game.pass(500);
  return game.see<BattleSetView>('BattleSetView');
}

/** Fights the next floor, with the first heroes of the list added to the line-up. */
async function fightWith(map: YuanZhengMainView, added: number): Promise<void> {
  const editor = await openEditor(map);
  for (let i = 0; i < added; i++) await game.tap(editor.unSelectNode!);
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.tap('btn_sure');
  await game.pass(1000);
}

test('while a floor is fought for, the player is not asked to fight for it again', async () => {
  const map = await begin();
  const editor = await openEditor(map);
  await game.tap(editor.unSelectNode!);
  game.delay(ProtoDef.onExploreFightReq, 2000);
  await game.tap('挑战', 'BattleSetView');
  await game.tap(map.box_levels.children[run().floor]);
  expect([game.sent(ProtoDef.onExploreFightReq).length, game.topView()]).toEqual([1, 'YuanZhengMainView']);
  await game.skipBattle();
});

test('a floor that was won in an expedition opened over its window, as from a reward, is no longer offered', async () => {
  const map = await begin();
  await game.tap(map.box_levels.children[0]);
  await game.openFunction(EFuncType.YuanZheng);
  await game.pass(1000);
  await fightWith(ViewMgr.view as YuanZhengMainView, 6);
  expect(run().floor).toBe(1);
  expect(ViewMgr.openViews.map(view => view.constructor.name)).not.toContain('YuanZhengFloorView');
});

test('from the first floor to a loss, a rebirth and the last chest', async () => {
  expect(RedPointData.check(EFuncType.YuanZheng)).toBe(1);
  const map = await begin();
  expect([game.sent(ProtoDef.onExploreChooseDegreeReq).length, RedPointData.check(EFuncType.YuanZheng)]).toEqual([
    1, 0,
  ]);
  expect(game.textOf('lbl_shop')).toBe('远征商店');
  await game.tap(map.box_levels.children[1]);
  await game.tap('复活');
  expect([game.topView(), game.toasts]).toEqual(['YuanZhengMainView', ['没有阵亡的英雄']]);

  const coins = game.owned(prop(Item.ExpeditionCoin));
  await fightWith(map, 6);
  expect([run().floor, game.owned(prop(Item.ExpeditionCoin)) - coins]).toEqual([1, 12]);

  // The team enters the second floor at death's door, and can't win it.
  setDefendersHealth(1_000_000_000);
  for (const condition of Object.values(run().conditions)) Object.assign(condition!, { hp: 1, maxHp: 100, energy: 0 });
  await fightWith(map, 0);
  expect([run().floor, YuanZhengData.getFallenHeroes().length]).toEqual([1, 6]);
  expect((await openEditor(map)).checkEmptyFormation()).toBe(true);
  game.tapAt({ x: 5, y: 5 });

  await game.setGoods(diamonds(200));
  await game.tap('复活');
  expect((await game.see<YuanZhengRebirth>('YuanZhengRebirth')).btn_rebirth.lbl_num.text).toBe('0');
  await game.pass(500);
  for (const cell of game.findAll('YuanZhengPropListItemView').slice(0, 4)) await game.tap(cell);
  expect(game.toasts.at(-1)).toBe('每次最多选择3个英雄');
  await game.tap('btn_rebirth', 'YuanZhengRebirth');
  await game.doubleTap('确定');
  await game.see(/剩余复活次数：2\/3/);
  expect([game.owned(diamonds(0)), YuanZhengData.getFallenHeroes().length]).toEqual([80, 3]);
  game.tapAt({ x: 5, y: 5 });

  run().floor = 14;
  setDefendersHealth(1);
  await game.closeViews();
  await game.openFunction(EFuncType.YuanZheng);
  const last = await game.see<YuanZhengMainView>('YuanZhengMainView');
  await game.see('最后一关');
  await fightWith(last, 6);
  await game.tap(last.box_chests.children[4]);
  await game.doubleTap('领取');
  await game.miss('YuanZhengBoxRewardView');
  expect([game.owned(diamonds(0)), last.box_arrow.visible]).toEqual([110, false]);
  expect(YuanZhengData.data!.rewardsFloor).toEqual([4, 7, 10, 14]);
});

test('one assist hero is chosen and cannot fight alone; edits of the line-up stay without a fight', async () => {
  const map = await begin();
  await game.tap('助战');
  await game.tap('选择');
  await game.tap('确定');
  await game.see('已邀请');
  await game.tap('选择');
  expect(game.toasts).toEqual(['邀请的英雄已达上限']);
  await game.tap('我的派遣');
  await game.tap('选择');
  await game.tap('确定');
  await game.see('已派遣');
  game.tapAt({ x: 5, y: 5 });

  const editor = await openEditor(map);
  await game.tap(editor.unSelectNode!);
  await game.tap('挑战', 'BattleSetView');
  const assistId = run().assists[0].seat.heroId!;
  expect([game.toasts.at(-1), game.sees('援助', editor.hero1)]).toEqual(['助战英雄不能单独出战', true]);
  expect(YuanZhengData.data!.formation[0]).toBe(assistId);
  game.tapAt({ x: 5, y: 5 });
  await fightWith(map, 1);
  expect(run().conditions[assistId]).toBeDefined();
});

test('a potion lists only those whom it helps, and the screen closes with the last of them', async () => {
  const [a, b, c] = heroesOf(game.me()).map(({ id }) => id);
  run().conditions = { [a]: { hp: 40, energy: 0 }, [b]: { hp: 100, energy: 0 }, [c]: { hp: 0, energy: 0 } };
  await game.setGoods(prop(ExpeditionProp.Health, 2));
  await begin();
  R.notifyView(EEvent.EYuanZhengUseProp, { type: 0 });
  await game.tap('YuanZhengPropListItemView');
  await game.doubleTap('使用');
  await game.miss('YuanZhengUsePropView');
  expect([game.owned(prop(ExpeditionProp.Health)), YuanZhengData.getHpEnergy(a)?.hp]).toEqual([1, 100]);
});

test('a fallen hero whom the player gives away meanwhile no longer stands in the way of a rebirth', async () => {
  const [gone, other] = heroesOf(game.me()).slice(-2);
  run().conditions = { [gone.id]: { hp: 0, energy: 0 }, [other.id]: { hp: 0, energy: 0 } };
  await begin();
  await game.tap('复活');
  for (const cell of game.findAll('YuanZhengPropListItemView')) await game.tap(cell);
  await game.openFunction(EFuncType.Shop);
  removeHeroes(game.me(), [gone]);
  await game.tap((await game.see<AView>('ShopMainView')).btnBack!);
  await game.tap('btn_rebirth', 'YuanZhengRebirth');
  await game.tap('确定');
  await game.miss('YuanZhengRebirth');
});

test('after a lent hero was given away, another one can be lent', async () => {
  await begin();
  for (const expected of [1, 2]) {
    await game.tap('助战');
    await game.tap('我的派遣');
    await game.tap('选择');
    await game.tap('确定');
    const lent = game.sent(ProtoDef.onExploreSetHelpHeroReq_260011).map(({ myHelpHeroId }) => myHelpHeroId);
    expect([lent.length, game.toasts]).toEqual([expected, []]);
    await game.see('已派遣');
    game.tapAt({ x: 5, y: 5 });
    await game.miss('YuanZhengHelp');
    removeHeroes(
      game.me(),
      heroesOf(game.me()).filter(({ id }) => lent.includes(id)),
    );
  }
});

test('the guide leads through the difficulty to the first floor', async () => {
  await game.resetGuide(GuideId.YuanZheng);
  await game.followGuide(GuideId.YuanZheng);
  await game.see('BattleSetView');
  expect(run().degree).toBe(1);
});

test('the guide ends on the map of a run that was begun before it', async () => {
  await fightWith(await begin(), 6);
  await game.closeViews();
  await game.resetGuide(GuideId.YuanZheng);
  const steps = await game.followGuide(GuideId.YuanZheng);
  expect([steps.at(-1), game.topView()]).toEqual([GuideStepBeginId.YuanZheng + 15, 'YuanZhengMainView']);
  expect(guideOf(game.me()).largeGuide).toContain(GuideId.YuanZheng);
});

test('the server refuses invalid requests', async () => {
  const { codes } = expeditionRefusals;
  const { client, player } = await game.joinAs('rival');
  const [own, fallen] = heroesOf(player).map(({ id }) => id);
  expect(await client.ask(ProtoDef.onExploreFightReq, { heroIds: [own] })).toEqual({ error: codes.NotBegun });
  await client.ask(ProtoDef.onExploreChooseDegreeReq, { degree: 3 });
  runOf(player).conditions[fallen] = { hp: 0, energy: 0 };
  const cases = [
    [ProtoDef.onExploreChooseDegreeReq, { degree: 1 }, codes.Chosen],
    [ProtoDef.onExploreFightReq, { heroIds: [] }, Refusal.BadRequest],
    [ProtoDef.onExploreFightReq, { heroIds: [own, own] }, Refusal.BadRequest],
    [ProtoDef.onExploreFightReq, { heroIds: [own, fallen] }, codes.Fallen],
    [ProtoDef.onExploreFightReq, { heroIds: [heroesOf(game.me())[0].id] }, Refusal.NoHero],
    [ProtoDef.onExploreGetBoxRewardReq, { floor: 4 }, Refusal.NotReached],
    [ProtoDef.onExploreRebirthReq_260012, { heroIds: [own] }, Refusal.BadRequest],
    [ProtoDef.onExploreSeleteHelpHeroReq_260010, { heroId: own, rid: 1003 }, Refusal.Gone],
  ] as const;
  for (const [id, body, error] of cases) expect(await client.askUnchecked(id, body), ProtoDef[id]).toEqual({ error });
});

test('the window closes the map; the closed screen counts down, and the next window brings a new run', async () => {
  await openEditor(await begin());
  await game.setTime('fri 01:59');
  await game.miss('YuanZhengMainView');
  expect([game.toasts, game.sees('BattleSetView')]).toEqual([['本次远征已结束'], false]);
  await game.openFunction(EFuncType.YuanZheng);
  await game.see(/^00:00:5\d$/);
  await game.skipTime(60);
  await game.miss('YuanZhengNotOpenView');
  await game.openFunction(EFuncType.YuanZheng);
  await game.see('选择简单难度');
});

test('a closed chest marks the building after its fight and at the next login', async () => {
  const isMarked = () => RedPointData.check(EFuncType.YuanZheng) === 1;
  const map = await begin();
  command(game.me(), '@expedition 3');
  await game.pass(1000);
  expect(isMarked()).toBe(false);
  setDefendersHealth(1);
  await fightWith(map, 6);
  await game.closeViews();
  expect(isMarked()).toBe(true);
  await game.enterAs(game.me().record.openId);
  expect(isMarked()).toBe(true);
  await game.openFunction(EFuncType.YuanZheng);
  const { box_chests } = await game.see<YuanZhengMainView>('YuanZhengMainView');
  await game.pass(1000);
  await game.tap(box_chests.children[0]);
  await game.tap('领取');
  await game.see('AwardTips');
  await game.closeViews();
  expect(isMarked()).toBe(false);
  await game.enterAs(game.me().record.openId);
  expect(isMarked()).toBe(false);
});
