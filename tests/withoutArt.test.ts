import { afterAll, expect, test } from 'vitest';
import { BattleModel } from '#app/model/BattleModel';
import { ViewMgr } from '#core/view/ViewMgr';
import { pass, startGame, stopGame, takeErrors, topView, until } from './quietGame';

afterAll(stopGame);

test('the game can be entered and a battle finishes without any art', async () => {
  await startGame({ hasArt: false });
  BattleModel.testBattle();
  await until(() => topView() === 'BattleResult', 600_000);
  ViewMgr.close();
  await pass(1000);
  // Missing files are logged; nothing may throw.
  const thrown = takeErrors().filter(line => /\n\s+at /.test(line));
  expect([ViewMgr.isNoPopView, thrown]).toEqual([true, []]);
});
