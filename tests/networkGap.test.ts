import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { LoginMgr } from '#app/manager/LoginMgr';
import { HangUpModel } from '#app/model/HangUpModel';
import { LoadCtrl } from '#client/LoadCtrl';
import { CSocket } from '#core/net/CSocket';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, stage } from '#engine';
import { transports } from '#engine/net/transports';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { CONNECTION_ENDED } from './quiet/errors';
import { TestSocket } from './quiet/TestSocket';
import * as game from './quietGame';

// The network is gone for longer than the client tries in silence.

game.useGame();

const LOST = '连接已断开，请重新登录';
const isBack = () => CSocket.ins.isConnected() && game.me().connection?.isOpen;

/** Ends the connection, and refuses new ones until the returned function is called. */
function cutNetwork(): () => void {
  const { socket } = transports;
  const restore = () => {
    transports.socket = socket;
  };
  transports.socket = () => TestSocket.connect('ws://127.0.0.1:1');
  game.server.game.drop();
  onTestFinished(restore);
  return restore;
}
afterEach(() => game.takeErrors(CONNECTION_ENDED));

it.each([7, 12, 120])('after %i s without a network the open shop goes on, without a login', async seconds => {
  await game.openFunction(EFuncType.VipShop);
  const restore = cutNetwork();
  await game.pass(seconds * 1000);
  // The chat's button would open it beneath the dialog.
  expect([game.sees(LOST), game.sees('chatBtn')]).toEqual([seconds > 10, seconds < 10]);
  restore();
  await game.until(isBack);
  await game.pass(500);
  expect([game.topView(), game.sees(LOST), game.sent(ProtoDef.onLogin)]).toEqual(['ShopMainView', false, []]);
  expect(game.sees('chatBtn')).toBe(true);
  await game.tap('btn_price', 'list_goods');
  await game.see('ShopBuyTips');
});

it('players who have lost the server at the same time return at different times', async () => {
  const random = vi.spyOn(Math, 'random');
  const waits: number[] = [];
  for (const chance of [0.1, 0.9]) {
    random.mockReturnValue(chance);
    const restore = cutNetwork();
    await game.see(LOST, undefined, 12_000);
    restore();
    const start = clock.now;
    await game.until(isBack);
    waits.push(clock.now - start);
  }
  random.mockRestore();
  expect(waits[1] - waits[0]).toBeGreaterThan(1000);
});

it('a device that tells of its network again need not wait for the next attempt', async () => {
  const restore = cutNetwork();
  await game.pass(14_500);
  restore();
  stage.emit('online');
  await game.pass(200);
  expect([isBack(), game.sees(LOST)]).toEqual([true, false]);
});

it('a network that returns during the last attempt leads into the game, not to the dialog', async () => {
  await game.logOut();
  const { socket } = transports;
  const silent = { binaryType: '', readyState: 0, onopen: null, onmessage: null, onclose: null, onerror: null };
  transports.socket = () => ({ ...silent, send() {}, close() {} });
  onTestFinished(() => void Object.assign(transports, { socket }));
  LoadCtrl.view?.onLogin();
  await game.until(() => LoginMgr.reConnectTimes > LoginMgr.maxTry, 60_000);
  transports.socket = socket;
  stage.emit('online');
  await game.until(() => !LoadCtrl.view);
});

it('the button of the dialog leads to the start screen, also while an attempt is under way', async () => {
  const restore = cutNetwork();
  await game.see(LOST, undefined, 12_000);
  restore();
  const button = game.findAll('_confirm')[0];
  stage.emit('online');
  button.emit('click', undefined as never);
  await game.until(() => LoadCtrl.view && LoadCtrl.serverData);
  await game.pass(10_000);
  expect([CSocket.ins.isConnected(), game.sees(LOST)]).toEqual([false, false]);
  await game.enterAs();
});

it('a tap on the button that comes too late does not reach the shop below', async () => {
  await game.openFunction(EFuncType.VipShop);
  const [below] = game.findAll('btn_price', 'list_goods');
  const restore = cutNetwork();
  await game.see(LOST, undefined, 12_000);
  game.delay(ProtoDef.onGuideStep, 300);
  restore();
  await game.miss(LOST);
  game.tapAt(game.middleOf(below));
  await game.pass(1000);
  expect(game.topView()).toBe('ShopMainView');
  await game.tap('btn_price', 'list_goods');
  expect(game.topView()).toBe('ShopBuyTips');
});

it('a battle that ends meanwhile shows its result beneath the dialog', async () => {
  HangUpModel.doHangUpFight();
  await game.until(() => BattleStudio.battleView, 20_000);
  const restore = cutNetwork();
  await game.see(LOST, undefined, 12_000);
  await game.skipBattle();
  expect(game.topView()).toBe('InfoDialog');
  restore();
  // The result closes by itself after some seconds.
  stage.emit('online');
  await game.miss(LOST);
  await game.pass(500);
  expect(game.topView()).toBe('BattleResult');
  ViewMgr.close();
  await game.pass(500);
  expect(BattleStudio.battleView).toBeNull();
});

it('a server that has forgotten the session is asked once', async () => {
  const restore = cutNetwork();
  await game.pass(12_000);
  game.me().record.path = undefined;
  restore();
  await game.pass(30_000);
  game.expectError(/onOffline/);
  expect([game.findAll(LOST).length, game.sent(ProtoDef.onTryLine).length]).toEqual([1, 1]);
  await game.tap('_confirm');
  await game.until(() => LoadCtrl.view && LoadCtrl.serverData);
});

it('the player is told when each new connection ends without an answer', async () => {
  game.server.game.faults.inject(ProtoDef[ProtoDef.onTryLine], { drop: true });
  game.server.game.drop();
  await game.see(LOST, undefined, 12_000);
  game.server.game.faults.clear();
  await game.miss(LOST);
  expect(isBack()).toBe(true);
});

it('a lesson that a long gap has ended begins again from the main screen', async () => {
  await game.resetGuide(GuideId.Market);
  const restore = cutNetwork();
  await game.see(LOST, undefined, 12_000);
  restore();
  await game.miss(LOST);
  expect(await game.followGuide(GuideId.Market)).toContain(game.lastStepOf(GuideId.Market));
});
