import { expect, test } from 'vitest';
import { BaseList } from '#app/components/base/BaseList';
import { RedPointData } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FastExpModel } from '#app/model/FastExpModel';
import { GuildModel } from '#app/model/GuildModel';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { HangUpModel } from '#app/model/HangUpModel';
import { MatrixModel } from '#app/model/MatrixModel';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { GuildBattleBoxItem } from '#app/view/guild/battle/GuildBattleBoxItem';
import type { MainMenu } from '#app/view/main/MainMenu';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SummonHeroType } from '#enums/summon';
import { LAST_ROWS } from './lastRows';
import { entrances as allEntrances, open } from './lostAnswers/entrances';
import * as game from './quietGame';
import { entrances, hasRedPoint, redPointsIn } from './tour/entrances';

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

// --- Lists -----------------------------------------------------------------------------------

/** Enough for a line of the lists that the sample player begins to claim. */
const FIRST_CLAIMS = 3;
/** These pages open their list at another row: at the highest chapter. */
const OTHER_STARTS = ['WarSpiritRisk'];

/** The day of the sign-in has a frame instead, and a box of the guild war is closed. */
const marksIn = (cell: Node): Node[] => [
  ...redPointsIn(cell),
  ...game
    .shownNodes(cell)
    .filter(({ name }) => name === 'img_today' || (name === 'img_box' && cell instanceof GuildBattleBoxItem)),
];
const marksInSight = (list: BaseList): Node[] => list.cells.flatMap(marksIn).filter(game.isInSight);

const marksInFirstLine = (list: BaseList): Node[] => list.cells.slice(0, list.columns).flatMap(marksIn);

function isMarkedAnywhere(list: BaseList): boolean {
  const { scrollBar } = list;
  const { value } = scrollBar;
  const isMarked = list.array.some((_, row) => {
    list.scrollTo(row);
    return marksIn(list.getCell(row)!).length > 0;
  });
  scrollBar.value = value;
  return isMarked;
}

/** The lists of a page that is opened anew, without tabs. */
async function openLists(entrance: Parameters<typeof open>[0]): Promise<BaseList[]> {
  const view = await open(entrance);
  const nodes = view ? game.shownNodes(view) : [];
  return nodes.filter(
    (node): node is BaseList => node instanceof BaseList && !node.selectEnable && node.array.length > 0,
  );
}

/** Leaves only one line of a list in view, as if the page had no more room. */
async function shrink(list: BaseList): Promise<void> {
  const { width, height } = list.cells[0];
  if (list.direction === 'horizontal') Object.assign(list, { right: null, width });
  else Object.assign(list, { bottom: null, height });
  await game.pass(50);
}

test('the sign-in opens at the new day, also for a player who has seen it on the day before', async () => {
  LAST_ROWS.signIn(game.me(), 25);
  await game.enterAs();
  await game.openFunction(EFuncType.Sign);
  await game.tap('img_today');
  await game.closeRewards();
  await game.closeViews();
  await game.setTime('00:00');
  await game.closeViews();
  await game.openFunction(EFuncType.Sign);
  expect(game.sees('img_today')).toBe(true);
});

test('the guild war boxes open at a closed one, also where others have opened more since the last visit', async () => {
  await game.setTime('wed 12:00');
  GuildWarModel.ReqBattleInfo();
  const openBoxes = async () => {
    R.notifyView(EEvent.GuildBattleBoxOpen, { index: 0 });
    await game.pass(1000);
    return game.sees('img_box');
  };
  expect(await openBoxes()).toBe(true);
  await game.closeViews();
  LAST_ROWS.guildWarBoxes(game.me());
  expect(await openBoxes()).toBe(true);
});

test('a list opens where something is marked, also when the rows before it are claimed', async () => {
  await game.setTime('wed 12:00');
  for (const leaveLastRow of Object.values(LAST_ROWS)) leaveLastRow(game.me());
  await game.enterAs();
  GuildWarModel.ReqBattleInfo();
  const pages = [
    ...allEntrances().filter(({ isJump, name }) => isJump && !OTHER_STARTS.includes(name)),
    { name: 'bonds', address: '', isJump: true, enter: () => R.notifyView(EEvent.FetterAll) },
    { name: 'boxes', address: '', isJump: true, enter: () => R.notifyView(EEvent.GuildBattleBoxOpen, { index: 0 }) },
  ];
  const hidden: string[] = [];
  let marked = 0;
  for (const page of pages) {
    let lists = await openLists(page);
    // Claims the first line. Its rows may keep their places.
    for (let turn = 0; turn < FIRST_CLAIMS; turn++) {
      const [mark] = lists.filter(({ scrollBar }) => !scrollBar.value).flatMap(marksInFirstLine);
      if (!mark) break;
      game.tapAt(game.middleOf(mark));
      await game.pass(700);
      lists = await openLists(page);
    }
    for (const list of lists.filter(isMarkedAnywhere)) {
      marked++;
      const atFirst = marksInSight(list).length;
      await shrink(list);
      if (!atFirst || !marksInSight(list).length) hidden.push(`${page.name}: ${list.name}`);
    }
  }
  expect(hidden).toEqual([]);
  expect(marked).toBeGreaterThan(10);
});
