import { expect, test } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FastExpModel } from '#app/model/FastExpModel';
import { GuildModel } from '#app/model/GuildModel';
import { HangUpModel } from '#app/model/HangUpModel';
import { MatrixModel } from '#app/model/MatrixModel';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import type { MainMenu } from '#app/view/main/MainMenu';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { SummonHeroType } from '#enums/summon';
import * as game from './quietGame';
import { entrances, hasRedPoint } from './tour/entrances';

game.useGame();

/** What there is to do in views that mark nothing, because all of it is meant. */
const TO_DO = /^(一键领取|点击派遣英雄|选择.+难度)$/;

test('a red point on the main screen leads to another one in its view, or is cleared by the visit', async () => {
  const menu = R.app.menu as MainMenu;
  const city = menu.view;
  const lost: string[] = [];
  let followed = 0;
  for (const entrance of entrances().filter(({ name }) => name !== '主城' && name !== '更多')) {
    if (!entrance.hasRedPoint()) continue;
    followed++;
    entrance.enter();
    await game.pass(2000);
    const view = ViewMgr.view ?? menu.view!;
    const isMarked = view !== city && (hasRedPoint(view) || game.sees(TO_DO, view));
    await game.closeViews();
    await game.tap('主城');
    await game.pass(500);
    if (!isMarked && entrance.hasRedPoint()) lost.push(entrance.name);
  }
  expect(lost).toEqual([]);
  expect(followed).toBeGreaterThan(20);
});

test('whoever leaves their guild sees its red point go out', async () => {
  const isMarked = () =>
    entrances()
      .find(({ name }) => name === '公会')!
      .hasRedPoint();
  expect(isMarked()).toBe(true);
  GuildModel.ReqQuitFaction();
  await game.pass(2000);
  expect(isMarked()).toBe(false);
});

test('a check of the whole city keeps the marks of its buildings', async () => {
  await game.pass(3000);
  const marked = () => [...BuildMgr.buildMaps].flatMap(([func, { red_point }]) => (red_point?.visible ? func : []));
  const before = marked();
  expect(before).toEqual(expect.arrayContaining([EFuncType.Shop, EFuncType.JJC]));
  RedPointMgr.updateRedPoint(EFuncType.MainCity, true);
  await game.pass(1000);
  expect(marked()).toEqual(before);
});

test("without free draws, the summon stays marked for its shop's coins", async () => {
  const isMarked = () => BuildMgr.getBuild(EFuncType.FZ_ZhaoHuan)?.red_point.visible;
  const { normal, high } = game.me().record.kept.summon as Record<string, object>;
  for (const free of [normal, high]) Object.assign(free, { count: 0, sinceMs: game.server.game.nowMs });
  await game.pass(3000);
  RedPointMgr.updateRedPoint(EFuncType.MainCity, true);
  await game.pass(1000);
  expect(isMarked()).toBe(true);
  await game.setGoods(...C.FunctionOpenCfg[EFuncType.Sum_Shop]!.resBar!.map(coin => ({ ...coin, num: 0 })));
  await game.pass(3000);
  expect(isMarked()).toBe(false);
});

test('the town keeps its mark after a look at an event', async () => {
  const isMarked = (): boolean | undefined =>
    entrances()
      .find(({ name }) => name === '主城')
      ?.hasRedPoint();
  expect(isMarked()).toBe(true);
  await game.openFunction(EFuncType.Sign);
  await game.closeViews();
  expect(isMarked()).toBe(true);
});

test('after a login, either free draw marks the summon', async () => {
  MatrixModel.onSummonHero(SummonHeroType.HIGH, 1);
  await game.pass(1000);
  await game.enterAs();
  const isRed = [EFuncType.FZ_ZhaoHuan, EFuncType.NormalMatrix, EFuncType.ClassMatrix].map(RedPointData.check);
  expect(isRed).toEqual([1, 1, 0]);
});

test('the campaign is marked until its rewards are claimed and the free exploration is used', async () => {
  const isMarked = (): boolean =>
    entrances()
      .find(({ name }) => name === '战役')!
      .hasRedPoint();
  await game.tap('战役');
  await game.pass(2000);
  expect(isMarked()).toBe(true);
  for (const { id } of rowsOf(C.CustomrRewardCfg)) {
    HangUpModel.ThresholdRewRecReq(id);
    await game.pass(150);
  }
  expect(isMarked()).toBe(true);
  FastExpModel.AdventureBuyReq();
  await game.pass(500);
  expect(isMarked()).toBe(false);
});

test('red points of buttons in the overflow menu show on the "more" button', async () => {
  const marker = (R.app.menu as MainMenu).findFunNode(EFuncType.More)!.node.m_funRedPoint;
  for (const key of [EFuncType.InvateShare, EFuncType.Rank]) RedPointData.register(key, {}, () => isRed);
  let isRed = false;
  for (isRed of [false, true, false]) {
    RedPointMgr.updateRedPoint(EFuncType.Rank);
    await game.pass(500);
    expect(marker.visible).toBe(isRed);
  }
});
