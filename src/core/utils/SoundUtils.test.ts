import { beforeEach, expect, test, vi } from 'vitest';
import { type Channel, clock, Node, sound, stage, touch } from '#engine';
import { SoundIds } from '#enums/sound';
import { rows } from '../../../tests/rows';
import { _R } from '../observer/_R';
import { ports } from '../ports';
import { ViewInfo } from '../view/ViewInfo';
import { ViewMgr } from '../view/ViewMgr';
import { SoundUtils } from './SoundUtils';
import { TimeUtils } from './TimeUtils';

_R.startup(stage);
rows(
  'SoundCfg',
  { id: 1001, type: 2, type1: 1, res: 'click' },
  { id: 7, type: 2, type1: 2, res: 'coins' },
  { id: 8, type: 1, res: 'city' },
  { id: 9, type: 1, res: 'arena' },
  { id: SoundIds.Music_Main, type: 1, res: 'main' },
);
const play = vi.spyOn(sound, 'play').mockReturnValue(null);
const takePlayed = (): string[] => play.mock.calls.splice(0).map(([file]) => file.replace(/^.*\/|\..*$/g, ''));

let button: Node & { soundClose?: boolean; soundId?: number };
beforeEach(() => {
  button = stage.addChild(new Node().resize(100, 100));
  button.on('click', button, () => {});
  SoundUtils.init();
  SoundUtils.isPlayBtnSound = true;
});

function tap(x = 50): void {
  clock.tick(250);
  touch.down(x, 50);
  touch.up(x, 50);
}

test('buttons play their own click sound; the empty stage plays none', () => {
  tap();
  button.soundId = 7;
  tap();
  button.soundClose = true;
  tap();
  tap(500);
  expect(takePlayed()).toEqual(['click', 'coins']);
});

test('a click that opens a window is silent: the window has its own sound', () => {
  button.on('click', test, () => ViewMgr.popView(new ViewInfo('some.scene')));
  tap();
  expect(takePlayed()).toEqual([]);
  button.offAll(test);
  tap();
  expect(takePlayed()).toEqual(['click']);
});

test('the music switch follows the account that enters', () => {
  const stop = vi.fn();
  const playMusic = vi.spyOn(sound, 'playMusic').mockReturnValue({ stop } as unknown as Channel);
  const enter = (closeMusic: boolean) => {
    ports.settings = { ...ports.settings, closeMusic };
    SoundUtils.init();
    return [playMusic.mock.calls.length, stop.mock.calls.length];
  };
  SoundUtils.play(8);
  expect([enter(false), enter(true), enter(false)]).toEqual([
    [1, 0],
    [1, 1],
    [2, 1],
  ]);
});

test('after the browser has blocked the music, the first press starts the main music, but not in a battle', () => {
  const playMusic = vi.spyOn(sound, 'playMusic').mockReturnValue(null);
  const press = vi.spyOn(sound, 'whenOpen').mockImplementation(() => {});
  const startsWith = (isInBattle: boolean) => {
    ports.battle = { isInBattle };
    SoundUtils.play(9);
    playMusic.mockClear();
    const [owner, start] = press.mock.lastCall!;
    start.call(owner);
    return playMusic.mock.calls.map(([file]) => file.replace(/^.*\/|\..*$/g, ''));
  };
  expect([startsWith(true), startsWith(false)]).toEqual([[], ['main']]);
  press.mockRestore();
});

test('a new effect stops the previous one of its group, and one group has a cooldown', () => {
  rows('GlobalCfg', { id: 900305, intValue: 2 }, { id: 900306, intValue: 3 });
  const stop = vi.spyOn(sound, 'stop').mockImplementation(() => {});
  const clock = vi.spyOn(TimeUtils, 'getServerTime');
  const heardAt = (id: number) =>
    [0, 2, 3, 5].filter(second => {
      clock.mockReturnValue(1000 + second);
      SoundUtils.play(id);
      return takePlayed().length;
    });
  expect(heardAt(7)).toEqual([0, 5]);
  stop.mockClear();
  expect(heardAt(1001)).toEqual([0, 2, 3, 5]);
  expect(stop).toHaveBeenCalledTimes(3);
});
