import { expect, test, vi } from 'vitest';
import { BattleModel } from '#app/model/BattleModel';
import { ViewMgr } from '#core/view/ViewMgr';
import { log } from '#engine';
import { until } from '#engine/three/fixture';
import { pass, startGame } from './quietGame';

test('without any art the game is entered, and a battle comes to its end', async () => {
  const faults: unknown[] = [];
  const note = (...what: unknown[]) => void faults.push(...what.filter(each => each instanceof Error));
  for (const to of [log, console]) vi.spyOn(to, 'error').mockImplementation(note);
  const server = await startGame({ hasArt: false });
  BattleModel.testBattle();
  await until(() => ViewMgr.view?.$viewName === 'BattleResult');
  ViewMgr.close();
  await pass(1000);
  expect([ViewMgr.isNoPopView, faults]).toEqual([true, []]);
  await server.stop();
}, 60_000);
