import { expect, test, vi } from 'vitest';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Channel, sound } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import { timesOf, WORLD_BOSS } from '../server/game/features/clocks';
import * as game from './quietGame';

game.useGame();

/** What has begun, and what has broken off, since the last question: "win", "-win". */
const heard: string[] = [];
const nameOf = (address: string): string => address.replace(/^.*\/|\..*$/g, '');
const note =
  (mark = '') =>
  (address: string) => {
    heard.push(mark + nameOf(address));
    return { stop: () => {} } as Channel;
  };
vi.spyOn(sound, 'play').mockImplementation(note());
vi.spyOn(sound, 'playMusic').mockImplementation(note());
vi.spyOn(sound, 'stop').mockImplementation(note('-'));

test('each screen plays its music, and the result window does not stop its own fanfare', async () => {
  R.notifyView(EEvent.jjc_arena_main);
  await game.pass(1500);
  expect(heard.splice(0)).toContain('music_arena');

  await game.tap('挑战', 'JJCArenaMainView2');
  await game.tap('挑战', await game.see('JJCArenaMatchListItemView2'));
  await game.tap('挑战', 'BattleSetView');
  await game.until(() => heard.includes('music_battle'));
  await game.skipBattle();
  const result = heard.splice(0);
  const fanfare = result.find(name => name === 'win' || name === 'lose');
  expect(fanfare).toBeDefined();
  expect(result).not.toContain(`-${fanfare}`);
  // Fighters still enter behind the result.
  expect(result.slice(result.indexOf(fanfare!))).not.toContain('appear');

  await game.closeViews();
  await game.pass(3000);
  expect(heard.filter(name => name.startsWith('music'))).toEqual(['music_arena', 'music_city']);
});

test("the pages share the city's music, and a boss has that of every battle", async () => {
  const music = () => heard.splice(0).filter(name => name.startsWith('music'));
  await game.pass(3000);
  expect(music().at(-1)).toBe('music_city');
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Faction });
  await game.pass(500);
  expect(music()).toEqual([]);

  await game.setTime(timesOf(WORLD_BOSS, game.server.game.now).opens + 1);
  await game.openFunction(EFuncType.WorldBoss);
  await game.pass(1000);
  await game.tap('进入', 'card1');
  await game.tap('确定');
  await game.tap('btn_bigFight', await game.see('WorldBossRoomView'));
  await game.doubleTap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.closeViews();
  expect(music()).toEqual(['music_battle', 'music_city']);
});

test.each([EEvent.Mine_MianViewOpen, EEvent.TowerInfiniteView, EEvent.GuildBattleView] as const)(
  'the screen of %s opens with the sound of every view',
  async name => {
    await game.pass(3000);
    heard.length = 0;
    R.notifyView(name);
    await game.pass(1500);
    expect([ViewMgr.isNoPopView, heard]).toEqual([false, ['open']]);
  },
);

test('fighters come onto the roads of the super trial with the sound of those in a battle', async () => {
  await game.pass(3000);
  heard.length = 0;
  R.notifyView(EEvent.SuperSelect, { type: EFuncType.jobTask });
  await game.pass(3000);
  expect(heard).toContain('appear');
});

test('each blow of a battle is heard; a sound cuts off only itself, never a blade or an arrow that strikes with it', () => {
  const play = (name: string) => SoundUtils.play(rowsOf(C.SoundCfg).find(({ res }) => res === name)!.id);
  for (const name of ['blow', 'blade', 'shot']) play(name);
  heard.length = 0;
  for (const name of ['blade', 'shot', 'blow', 'blow']) play(name);
  expect(heard).toEqual(['-blade', 'blade', '-shot', 'shot', '-blow', 'blow', '-blow', 'blow']);
});
