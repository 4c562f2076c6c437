import { afterEach, expect, test, vi } from 'vitest';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { CityBuilding } from '#app/scene/city/CityBuilding';
import { _GameMain } from '#client/_GameMain';
import { LoadCtrl } from '#client/LoadCtrl';
import { LoadingEnum } from '#client/loading/steps';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clock, PictureCanvas, resources, timers } from '#engine';
import { transports } from '#engine/net/transports';
import { EEvent } from '#enums/event/EEvent';
import { CityConf, cityTiles, PLOTS, tileAddress } from '#formats/city';
import * as game from './quietGame';

game.useGame();
afterEach(() => {
  vi.restoreAllMocks();
});

test('a tap on a name plate opens its own building, also where it lies over another', async () => {
  const open = vi.spyOn(CityBuilding.prototype, 'open').mockImplementation(() => {});
  await game.enterAs();
  const funcs = Object.keys(PLOTS).map(Number);
  for (const func of funcs) {
    BuildMgr.showMoveBuild(func);
    await game.pass(1500);
    const building = game.shownNodes().find(node => node instanceof CityBuilding && node.func === func);
    game.tapAt(game.middleOf((building as CityBuilding).lbl_name));
  }
  expect(open.mock.contexts.map(building => (building as CityBuilding).func)).toEqual(funcs);
});

test('a page that is not shown follows the new size of the stage', async () => {
  const { stage } = R.app;
  const { width, height } = stage;
  await game.tap('战役');
  const [page] = game.findAll('HangUpView');
  await game.tap('主城');
  for (const lower of [height - 200, height]) {
    stage.resize(width, lower);
    R.notifyView(EEvent.Resize);
    expect(page.height).toBe(lower);
  }
});

test('a start that is repeated while the city loads enters the game once', async () => {
  await game.logOut();
  const slow = tileAddress(CityConf.front.type, 0);
  resources.release(slow);
  const { request } = transports;
  const hold = vi
    .spyOn(transports, 'request')
    .mockImplementation((asked, outcome) => (asked.url === slow ? () => {} : request(asked, outcome)));
  const enter = vi.spyOn(_GameMain, 'onEnter');
  LoadCtrl.view!.onLogin();
  await game.pass(1000);
  LoadCtrl.setComplete(LoadingEnum.UserLogin);
  await game.pass(1000);
  expect(enter).not.toHaveBeenCalled();
  hold.mockRestore();
  await game.until(() => !LoadCtrl.view);
  expect(enter).toHaveBeenCalledOnce();
});

/** The music begins at most this much after what it waits for. */
const MUSIC_LIMIT_MS = 3000;

test.each([
  { goes: 'when the pictures are there', delay: 3000, expected: 3000, comes: 'after both' },
  { goes: 'after five seconds without them', delay: 20_000, expected: 6500, comes: 'after both' },
  { goes: 'although one of them hangs', delay: 60_000, expected: 6500, hangs: true, comes: 'soon after it' },
])('the loading screen goes $goes, and the music comes $comes', async ({ delay, expected, hangs }) => {
  await game.logOut();
  const slow = 'res/assets/a__scene/buildings/build_1090.png';
  resources.release(slow);
  const times: Record<string, number> = {};
  const watch = <T extends object>(on: T, method: keyof T & string, act = () => {}) => {
    const original = on[method] as () => void;
    vi.spyOn(on, method as never).mockImplementation(function (this: T, ...values: []) {
      times[method] ??= clock.now;
      act();
      return original.apply(this, values);
    } as never);
  };
  const { request } = transports;
  const held: (() => void)[] = [];
  vi.spyOn(transports, 'request').mockImplementation((asked, outcome) => {
    if (asked.url !== slow) return request(asked, outcome);
    held.push(() => request(asked, outcome));
    if (!hangs) timers.loop(1000, held, () => outcome.progress());
    return () => {};
  });
  const release = () => {
    timers.clearAll(held);
    for (const send of held.splice(0)) send();
  };
  watch(SoundUtils, 'init', () => timers.once(delay, held, release));
  watch(LoadCtrl, 'removeLoading');
  watch(SoundUtils, 'play');
  await game.enterAs();
  await game.pass(delay);
  const { init, removeLoading, play } = times;
  expect(removeLoading - init).toBeGreaterThan(expected - 50);
  expect(removeLoading - init).toBeLessThan(expected + 150);
  expect(play).toBeGreaterThan(hangs ? removeLoading : Math.max(removeLoading, init + delay));
  expect(play).toBeLessThan(Math.max(removeLoading, init + (hangs ? 0 : delay)) + MUSIC_LIMIT_MS);
});

test.each(['front', 'behind'] as const)('a city tile of the layer %s that hangs holds back nothing', async layer => {
  await game.logOut();
  const hanging = tileAddress(CityConf[layer].type, 0);
  resources.release(hanging);
  const { request } = transports;
  vi.spyOn(transports, 'request').mockImplementation((asked, outcome) =>
    asked.url === hanging ? () => {} : request(asked, outcome),
  );
  const draw = vi.spyOn(PictureCanvas.prototype, 'draw');
  const play = vi.spyOn(SoundUtils, 'play');
  const start = clock.now;
  await game.enterAs();
  expect(clock.now - start).toBeLessThan(15_000);
  expect(draw).toHaveBeenCalledTimes(cityTiles().length - 1);
  await game.pass(MUSIC_LIMIT_MS);
  expect(play).toHaveBeenCalled();
});
