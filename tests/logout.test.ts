import { expect, test, vi } from 'vitest';
import { GuideModel } from '#app/model/GuideModel';
import { HeroModel } from '#app/model/HeroModel';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ANotification } from '#core/observer/ANotification';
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

test('a logout cancels the request for guide progress that the next reconnect would repeat', async () => {
  const reconnected = () => ServiceBuilder.notifyProxy(new ANotification(String(ProtoDef.onTryLine), {}));
  game.delay(ProtoDef.onGuideStep, Infinity);
  GuideModel.doReqGuideData();
  const request = vi.spyOn(GuideModel, 'doReqGuideData').mockImplementation(() => {});
  reconnected();
  expect(request).toHaveBeenCalledTimes(1);
  await game.logOut();
  reconnected();
  expect(request).toHaveBeenCalledTimes(1);
  request.mockRestore();
});
