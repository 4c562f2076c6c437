import { expect, test } from 'vitest';
import { EFuncType } from '#enums/EFuncType';
import * as game from './quietGame';

game.useGame({ hasArt: false });

test('a summon with a rare hero finishes without any picture, skeleton or model', async () => {
  await game.openFunction(EFuncType.FZ_ZhaoHuan);
  await game.tap('btn_ten');
  await game.see('CallRareHeroShow');
  for (let turn = 0; turn < 40 && !game.sees('btn_sure'); turn++) {
    await game.pass(500);
    if (game.topView() === 'CallRareHeroShow') await game.tap('img_bg', 'CallRareHeroShow');
  }
  expect(game.findAll('card')).toHaveLength(10);
  await game.tap('确定');
  expect([game.topView(), game.sees('btn_ten')]).toEqual(['MatrixView', true]);
  game.expectError(/no clip has the awaited label/);
  expect(game.takeErrors().filter(line => /TypeError/.test(line))).toEqual([]);
});
