import { expect, test, vi } from 'vitest';
import { GuideModel } from '#app/model/GuideModel';
import { HeroModel } from '#app/model/HeroModel';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { SDKUtils } from '#client/native/SDKUtils';
import { ALocalData } from '#client/tools/ALocalData';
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

test('whoever presses start before the host has logged them in again stays in the game', async () => {
  const uid = ALocalData.getOpenId();
  const { platform, uId } = GameConst;
  Object.assign(GameConst, { platform: 'host', uId: uid });
  const login = vi.fn();
  vi.stubGlobal('platform', { login });
  await game.logOut();
  await game.enterGame();
  SDKUtils.doLoginOptions({ uid, token: 'new' });
  await game.pass(1000);
  expect([login.mock.calls.length, LoadCtrl.view]).toEqual([1, null]);

  // Unasked, it is the player's own change of the account.
  SDKUtils.doLoginOptions({ uid, token: 'newer' });
  await game.until(() => LoadCtrl.view);
  game.takeErrors();
  Object.assign(GameConst, { platform, uId });
  vi.unstubAllGlobals();
});
