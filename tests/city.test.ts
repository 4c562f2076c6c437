import { expect, test, vi } from 'vitest';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { CityBuilding } from '#app/scene/city/CityBuilding';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { PLOTS } from '#formats/city';
import * as game from './quietGame';

game.useGame();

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
