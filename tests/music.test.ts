import { expect, test, vi } from 'vitest';
import { R } from '#core/R';
import { type Channel, sound } from '#engine';
import { EEvent } from '#enums/event/EEvent';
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

  await game.tap('btn_fight', 'JJCArenaMainView2');
  await game.tap('btn_fight', await game.see('JJCArenaMatchListItemView2'));
  await game.tap('挑战', 'BattleSetView');
  await game.until(() => heard.includes('music_battle'));
  await game.skipBattle();
  const result = heard.splice(0);
  const fanfare = result.find(name => name === 'win' || name === 'lose');
  expect(fanfare).toBeDefined();
  expect(result).not.toContain(`-${fanfare}`);

  await game.closeViews();
  await game.pass(3000);
  expect(heard.filter(name => name.startsWith('music'))).toEqual(['music_arena', 'music_city']);
});
