import { afterEach, expect, test, vi } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { SDKUtils } from '#client/native/SDKUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Refusal } from '../server/tables/errors';
import { diamonds, give, gold } from '../server/tables/give';
import * as game from './quietGame';

game.useGame();
afterEach(() => vi.restoreAllMocks());

async function take(button: string): Promise<void> {
  await game.doubleTap(button);
  await game.pass(1000);
}

test('the free box pays what it shows with the VIP bonus, and comes back with or without the window', async () => {
  await game.setGoods(gold(0));
  expect(RedPointData.check(EFuncType.MidaTouch)).toBe(1);
  await game.openFunction(EFuncType.MidaTouch);
  await take('btn_free');
  expect(game.texts('item_free')).toEqual(['96000']);
  expect([game.owned(gold(0)), game.sees('img_freeTaken')]).toEqual([96_000, true]);
  expect(RedPointData.check(EFuncType.MidaTouch)).toBe(0);
  await game.setTime('16:05');
  await game.see('btn_free');
  expect(RedPointData.check(EFuncType.MidaTouch)).toBe(1);
  await game.setTime('00:05');
  await take('btn_free');
  await game.closeViews();
  await game.setTime('08:05');
  await game.pass(2000);
  expect(RedPointData.check(EFuncType.MidaTouch)).toBe(1);
});

test('paid boxes need their diamonds, and end at the VIP limit', async () => {
  await game.setGoods(diamonds(59));
  await game.openFunction(EFuncType.MidaTouch);
  await take('btn_pay');
  await take('btn_pay');
  await game.tap('btn_pay');
  await game.see('ResItemTips');
  await game.closeViews();
  await game.giveGoods(diamonds(1));
  await game.openFunction(EFuncType.MidaTouch);
  await take('btn_pay');
  expect([game.textOf('lbl_payCount'), game.sees('btn_pay')]).toEqual(['剩余次数：0/3', false]);
});

test('boxes that have grown with a new level, under another window, show what they pay', async () => {
  await game.setLevel(50);
  await game.setGoods(diamonds(0));
  await game.openFunction(EFuncType.MidaTouch);
  await game.tap('btn_pay');
  await game.see('ResItemTips');
  await game.giveGoods(give(RoleAttrEnum.Exp, 1e7));
  for (; game.topView() !== 'MidaTouchView'; await game.pass(1500)) game.tapAt({ x: 4, y: 4 });
  expect(game.texts('item_free')).toEqual(['78000']);
  await game.setGoods(gold(0));
  await take('btn_free');
  expect(game.owned(gold(0))).toBe(78_000);
});

test('in the mini-game host only an advertisement watched to its end brings a box', async () => {
  await game.openFunction(EFuncType.MidaTouch);
  vi.spyOn(PlatformCheck, 'isWx').mockReturnValue(true);
  const codes = [0, 1];
  vi.spyOn(SDKUtils, 'openVideoAd').mockImplementation((_, done) =>
    (done as (result: object) => void)({ code: codes.shift() }),
  );
  await take('btn_free');
  await game.tap('免费领取');
  expect(game.textOf('lbl_freeCount')).toBe('剩余次数：2');
  await game.tap('免费领取');
  await game.pass(1000);
  expect([game.textOf('lbl_freeCount'), game.sent(ProtoDef.AdvMidaRew).length]).toEqual(['剩余次数：1', 1]);
});

test('one advertisement brings one box, also when the answer is lost', async () => {
  await game.openFunction(EFuncType.MidaTouch);
  vi.spyOn(PlatformCheck, 'isWx').mockReturnValue(true);
  vi.spyOn(SDKUtils, 'openVideoAd').mockImplementation((_, done) => (done as (result: object) => void)({ code: 1 }));
  await take('btn_free');
  await game.loseAnswer(ProtoDef.AdvMidaRew, () => game.tap('免费领取'));
  await game.pass(3000);
  expect([game.textOf('lbl_freeCount'), game.sent(ProtoDef.AdvMidaRew).length]).toEqual(['剩余次数：1', 1]);
});

test.each([
  [ProtoDef.FreeRecResp, 1],
  [ProtoDef.PayRecResp, 3],
  [ProtoDef.AdvMidaRew, 2],
])('the server answers request %i only %i times', async (id, times) => {
  const { client } = await game.joinAs(`bob${id}`);
  for (let i = 0; i < times; i++) expect(await client.askUnchecked(id, {})).not.toHaveProperty('error');
  expect(await client.askUnchecked(id, {})).toEqual({ error: Refusal.Times });
});
