import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { openScene } from '#engine';
import { allScreens, isWanted } from './allScreens';
import { countLiveObjects } from './countLiveObjects';
import { openings } from './openings';
import { enterGame, logOut, pass, startGame, stopGame, takeErrors, texts } from './quietGame';

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

beforeAll(async () => void (await startGame()));
afterAll(stopGame);

test('leaving the game and entering again keeps no views, nodes or timers', async () => {
  const leave = async () => {
    await pass(3000);
    await logOut();
    await pass(3000);
    return countLiveObjects();
  };
  const first = await leave();
  await enterGame();
  expect(await leave()).toEqual(first);
  await enterGame();
});

test('a screen that loads until its player has left is dropped without an error', async () => {
  for (const { address } of allScreens().filter(isWanted)) openScene(address, {}, view => view?.destroy());
  await pass(1000);
  expect(takeErrors()).toEqual([]);
});

/** How a player's server is shown: "S.3", "[S3]". */
const SERVER = /^(?:S\.|\[S)(\d+)/;
/** The samples have lower servers, and higher ids of roles, teams and guilds. */
const LAST_SERVER = 100;

/** Opens and closes a screen, and returns a weak reference to detect a leak. */
async function visit(address: string, data: unknown, check?: () => void): Promise<WeakRef<AView>> {
  ViewMgr.popView(new ViewInfo(address, data));
  await pass(1000);
  check?.();
  const trace = new WeakRef(ViewMgr.view!);
  ViewMgr.close(true);
  await pass(2000);
  return trace;
}

// A screen that can't be opened without data finds it in tests/openings/.
test('every screen opens and closes without an error, and keeps no nodes or timers', async () => {
  // The main screen moves by itself, and would be counted.
  R.app.removeAll();
  R.app.menu = null;
  const data = openings();
  const traces: [string, WeakRef<AView>][] = [];
  const faults: unknown[] = [];
  for (const { name, address } of allScreens().filter(isWanted)) {
    await visit(address, data[name]?.(), () => {
      const ids = texts().filter(text => Number(SERVER.exec(text)?.[1]) > LAST_SERVER);
      for (const text of ids) faults.push([name, text, 'is no server']);
    });
    const first = countLiveObjects();
    traces.push([name, await visit(address, data[name]?.())]);
    const last = countLiveObjects();
    for (const what in first) if (last[what] > first[what]) faults.push([name, what, first[what], last[what]]);
    for (const complaint of takeErrors()) faults.push([name, complaint]);
  }
  collectGarbage();
  for (const [name, trace] of traces) if (trace.deref()) faults.push([name, 'is still in memory']);
  expect(faults).toEqual([]);
});
