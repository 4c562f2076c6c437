import { expect, test, vi } from 'vitest';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { PrayType } from '#enums/warSpirits';
import { powerOf } from '../server/game/features/heroes';
import { receive } from '../server/game/goods';
import { roleOf } from '../server/game/role';
import { DAY } from '../server/game/time/calendar';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

async function open(event: EEvent, body?: unknown): Promise<void> {
  R.notifyView(event, body);
  await game.pass(1500);
}

/** The sample player has cleared the first three stages of chapter 2. */
async function openChapterTwo(): Promise<void> {
  await open(EEvent.WarSpiritRiskEnterView);
  await game.tap(
    'img_art',
    game.findAll('WarSpiritRiskEnterItem').find(cell => game.sees('第二章', cell)),
  );
  await game.see('本章第4关');
}

async function closeReward(): Promise<void> {
  await game.tap('确定', 'AwardTips');
  await game.miss('AwardTips');
}

test('the next stage is fought for its first reward and its stars; later ones are locked', async () => {
  const [prize] = tables.WarSpiritTryCfg.get(14)!.firstReward;
  const before = game.owned(prize);
  await openChapterTwo();
  await game.tap('2-5');
  await game.tap('挑战');
  expect(game.toasts).toEqual(['请先通过前一关']);
  await game.tap('2-4');
  await game.tap('挑战');
  await game.tap('挑战', 'WarSpiritRiskInfoView');
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.until(() => game.topView() === 'WarSpiritRiskMainView');
  await game.see('11/30');
  expect([game.owned(prize) - before, game.textOf('lbl_fights', 'WarSpiritRiskMainView')]).toEqual([1, '4']);
});

test('while a stage is fought for, the player is not asked to fight for it again', async () => {
  await openChapterTwo();
  await game.tap('挑战');
  await game.tap('挑战', 'WarSpiritRiskInfoView');
  game.delay(ProtoDef.onWarSpiritRiskFight, 2000);
  await game.tap('挑战', 'BattleSetView');
  await game.tap('挑战');
  expect(game.topView()).toBe('WarSpiritRiskMainView');
  await game.skipBattle();
});

test('sweeps use the fights up, one more can be bought, and midnight brings them back', async () => {
  await game.setGoods(diamonds(60));
  await openChapterTwo();
  await game.tap('2-1');
  for (let i = 0; i < 5; i++) {
    await game.doubleTap('扫荡');
    await closeReward();
  }
  await game.tap('扫荡');
  await game.tap('确定');
  await game.until(() => HeroWarSpiritData.riskData!.surplusBattleNum === 1);
  expect([game.sent(ProtoDef.onWarSpiritRiskSweep).length, game.owned(diamonds(0))]).toEqual([5, 10]);
  await game.skipTime(DAY);
  await game.until(() => HeroWarSpiritData.riskData!.surplusBattleNum === 5);
});

test('star chests are claimed until the red point goes out; one that is not reached shows its contents', async () => {
  await open(EEvent.WarSpiritRiskEnterView);
  await open(EEvent.WarSpiritRiskMainView, 1);
  for (const need of ['10', '20']) {
    expect(HeroWarSpiritData.checkChapterStarRed(1)).toBe(true);
    await game.tap(need, 'box_chests');
    await closeReward();
  }
  await game.tap('30', 'box_chests');
  expect([HeroWarSpiritData.checkChapterStarRed(1), game.sees('box_strip')]).toEqual([false, true]);
});

test('a chapter that was opened once more, as from a reward, leaves the screen below as it was', async () => {
  await openChapterTwo();
  await openChapterTwo();
  await game.tap('2-1');
  await game.tap('30', 'box_chests');
  await game.see('box_strip');
  for (let i = 0; i < 2; i++) ViewMgr.history();
  await game.see('本章第4关');
  expect(game.sees('box_strip')).toBe(false);
});

test('a stage that was won in a trial opened over its window, as from a reward, is no longer offered', async () => {
  for (let i = 0; i < 2; i++) {
    await openChapterTwo();
    await game.tap('挑战');
    await game.see('WarSpiritRiskInfoView');
  }
  await game.tap('挑战', game.topView());
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.see('11/30');
  expect(ViewMgr.openViews.map(view => view.constructor.name)).not.toContain('WarSpiritRiskInfoView');
});

test.each([
  [0, 3, 1, '本章第1关'],
  [10, 1, 1, '本章第10关'],
  [10, 2, 2, '本章第10关'],
  [13, 3, 2, '本章第4关'],
  [100, 3, 10, '本章第10关'],
])(
  'with %i stages cleared at %i stars, chapter %i is the highest open one, and begins at %s',
  async (level, stars, chapter, selected) => {
    const msgSpiritPagodaLevelStar = Array.from({ length: level }, (_, i) => ({
      level: i + 1,
      star: [1, 2, 3].slice(0, stars),
    }));
    HeroWarSpiritData.setRiskData({ level, surplusBattleNum: 0, buyNum: 0, msgSpiritPagodaLevelStar, starRew: [] });
    expect(HeroWarSpiritData.getRiskCurMaxChapter()).toBe(chapter);
    await open(EEvent.WarSpiritRiskMainView, chapter);
    expect(game.textOf('lbl_stage')).toBe(selected);
  },
);

test('the entrance leads to the ranking of the trial', async () => {
  await open(EEvent.WarSpiritRiskEnterView);
  await game.tap('排行');
  await game.see('WarSpiritRiskRankView');
  await game.see(roleOf(game.server.game.computers.reduce((a, b) => (powerOf(b) > powerOf(a) ? b : a))).nick);
  expect(game.sent(ProtoDef.onWarSpiritRiskRank)).toHaveLength(1);
});

test('a prayer takes lamps while they last, then diamonds, also from the reward screen', async () => {
  const lamps = prop(Item.SpiritCandle, 10);
  await game.setGoods(lamps, diamonds(200));
  await open(EEvent.WarSpiritPray);
  await game.doubleTap('btn_ten');
  await game.pass(5000);
  expect([game.owned(lamps), game.owned(diamonds(0))]).toEqual([0, 200]);
  await game.tap('祈福1次', game.topView());
  await game.until(() => HeroWarSpiritData.prayData!.luckDrawList.length === 11);
  expect(game.owned(diamonds(0))).toBe(0);
  await game.closeViews();
  await open(EEvent.WarSpiritPray);
  await game.see('累计祈福：11次');
});

test('the log of prayers does not say that there are no records before the server has told them', async () => {
  game.delay(ProtoDef.onWarSpiritPrayData, 3000);
  await open(EEvent.WarSpiritPray);
  await game.tap('btn_log');
  const isEmpty = () => ['list_own', 'list_server'].map(list => game.sees('还没有记录', list));
  expect(isEmpty()).toEqual([false, false]);
  await game.pass(3000);
  expect(isEmpty()).toEqual([true, false]);
});

test('ten prayers with nine lamps cost diamonds, and no lamp', async () => {
  const lamps = prop(Item.SpiritCandle, 9);
  await game.setGoods(lamps, diamonds(3600));
  await open(EEvent.WarSpiritPray);
  await game.doubleTap('btn_ten');
  await game.see('CommonReward');
  expect([game.owned(lamps), game.owned(diamonds(0))]).toEqual([9, 1800]);
});

test('the sixtieth draw is rare at the latest, others see it as plain text, and the chests start a new round', async () => {
  await open(EEvent.WarSpiritPray);
  const { client, player } = await game.joinAs('bob');
  roleOf(player).nick = '<b>bob';
  receive(player, [prop(Item.SpiritCandle, 100)]);
  // Left to chance, every draw now gives the last prize, a material.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.999);
  const prizes: number[] = [];
  for (let i = 0; i < 10; i++) {
    prizes.push(
      ...((await client.ask(ProtoDef.onWarSpiritPray, { type: PrayType.Ten })) as { luckDrawList: number[] })
        .luckDrawList,
    );
  }
  random.mockRestore();
  await game.pass(500);
  const rare = prizes.filter(
    id => tables.WarSpiritEquipCfg.get(tables.WarSpiritBlessCfg.get(id)!.rew.id)?.quality === 5,
  );
  expect(rare).toEqual([prizes[59]]);
  expect(HeroWarSpiritData.prayData!.msgWinningRecord[0]).toEqual({ name: '<b>bob', rewId: rare[0] });
  expect(game.texts('list_log').join()).not.toContain('<b>');
  for (const temId of [1, 2, 3]) await client.ask(ProtoDef.onWarSpiritPrayBox, { temId });
  expect(await client.ask(ProtoDef.onWarSpiritPrayBox, { temId: 3 })).toEqual({ error: Refusal.Received });
  expect(await client.ask(ProtoDef.onWarSpiritPrayBox, { temId: 4 })).toEqual({ surplusLuckNum: 0, recJewelBox: [] });
});

test.each([
  ['a stage beyond the next', ProtoDef.onWarSpiritRiskFight, { level: 15 }, Refusal.NotReached],
  ['a sweep without three stars', ProtoDef.onWarSpiritRiskSweep, { level: 4 }, Refusal.NotReached],
  ['a star reward that is not reached', ProtoDef.onWarSpiritRiskStarRew, { id: 13 }, Refusal.NotReached],
  ['an unknown kind of prayer', ProtoDef.onWarSpiritPray, { type: 2 }, Refusal.BadRequest],
  ['a prayer chest that is not reached', ProtoDef.onWarSpiritPrayBox, { temId: 1 }, Refusal.NotReached],
] as const)('the server refuses %s', async (_, id, request, error) => {
  const { client } = await game.joinAs('carl');
  expect(await client.askUnchecked(id, request)).toEqual({ error });
});
