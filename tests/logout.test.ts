import { expect, test } from 'vitest';
import { HeroModel } from '#app/model/HeroModel';
import { ProtoDef } from '#enums/ProtoDef';
import * as game from './quietGame';

game.useGame();

test("the next account gets no toast for the former account's unanswered purchase of hero slots", async () => {
  game.delay(ProtoDef.PackageCapacityBuyReq, Infinity);
  HeroModel.onPackageCapacityBuyReq(1);
  await game.enterAs('bob');
  game.me().push(ProtoDef.onHeroBagChange, { num: 200, buyCount: 0 });
  await game.pass(100);
  expect(game.toasts).toEqual([]);
});
