import { expect, test } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import type { MainMenu } from '#app/view/main/MainMenu';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { buttonsOf } from './buttons';
import * as game from './quietGame';
import { type Entrance, entrances, redPointsIn } from './tour/entrances';

game.useGame();

/** Why a red point stays, although the test has done what is marked. Nothing else may keep one. */
const STAYS: Record<string, string> = {
  FZ_ZhaoHuan: "the summon shop's coins are to be spent on goods of the player's choice",
  FZ_HeCheng: 'heroes are to be chosen',
  JJC: 'there are fights left',
  YuanZheng: 'a difficulty is to be chosen',
  Daily: 'there are fights left',
  Totem: 'there are upgrades left',
  SuperTask: 'there are fights left',
  英雄: 'there are upgrades left',
  战役: "the test leaves before the exploration's animation ends; `redPoints.test.ts` puts the point out",
  背包: 'chests are to be opened, some with a choice',
  公会: 'there are fights left',
  好友: 'applicants and lucky friends wait for an answer',
  任务: "the day's tasks are not all done",
  奇遇: 'there are dice and acorns left',
  狂欢月: "the shop's coins are to be spent on goods of the player's choice",
};

/** What a player taps in a window without marks. */
const MEANT =
  /领取|一键(?!加速|提交)|确定|免费|签到|升级|(?<!前往|未)激活|挑战|扫荡|购买|赠送|突破|穿戴|合成|派遣|出发|探索/;
/** A window that says where to get what is missing. */
const SHORTAGES = ['ResItemTips', 'MoneyTips'];
const MOST_TURNS = 150;
const TAPS_PER_MARK = 8;
const TAPS_PER_BUTTON = 16;
/** After so many visits without a tap, nothing is left to do. */
const IDLE_VISITS = 3;

const page = (): Node => ViewMgr.view ?? (R.app.menu as MainMenu).view!;
/** A screen that fills the stage hides the main screen's buttons with their red points. */
const isMenuShown = (): boolean => game.sees('MainBtnComp');
const isInCity = (): boolean => !ViewMgr.view && page().constructor.name === 'MainCity';

/** The buttons whose text asks for a tap, without the cells that they stand in. */
function meantButtons(): [path: string, node: Node][] {
  const meant = [...buttonsOf(page())].filter(([, node]) => MEANT.test(game.texts(node).join()));
  return meant.filter(([path]) => !meant.some(([other]) => other.startsWith(`${path}/`)));
}

/** How often each mark or button was tapped. */
type Taps = Map<string, number>;

interface Spot {
  key: string;
  node: Node;
}

/** The spot that was tapped least, if any may be tapped again. */
const leastTapped = (spots: readonly Spot[], taps: Taps, most: number): Spot | undefined =>
  spots.filter(({ key }) => countOf(taps, key) < most).sort((a, b) => countOf(taps, a.key) - countOf(taps, b.key))[0];

const countOf = (taps: Taps, key: string): number => taps.get(key) ?? 0;

/** Taps a mark or a button of the shown page, or leaves it. Returns the mark. */
async function tapOn(taps: Taps, turn: number): Promise<string | undefined> {
  const view = game.topView();
  // The day of the sign-in has a frame instead.
  const marks = [...redPointsIn(page()), ...game.findAll('img_today', page())].filter(game.isInSight).map(node => {
    const { x, y } = game.middleOf(node);
    return { node, key: `${view} ${Math.round(x / 20)},${Math.round(y / 20)}` };
  });
  const buttons = meantButtons().map(([path, node]) => ({ node, key: `${view} ${path}` }));
  const mark = leastTapped(marks.reverse(), taps, TAPS_PER_MARK);
  const button = leastTapped(buttons, taps, TAPS_PER_BUTTON);
  const isMark = mark && (!countOf(taps, mark.key) || !button || turn % 2);
  const spot = isMark ? mark : button;
  if (spot) {
    taps.set(spot.key, countOf(taps, spot.key) + 1);
    game.tapAt(game.middleOf(spot.node));
    return isMark ? spot.key : undefined;
  }
  ViewMgr.history();
  // Another window may open before the player notices the city's button. Then the next turn closes that.
  if (!ViewMgr.view) game.tapAt(game.middleOf(await game.see('主城')));
  return undefined;
}

/** Taps the marks of an entrance and what they lead to, until its red point goes out. Returns what was refused. */
async function workOff(entrance: Entrance): Promise<string[]> {
  const taps: Taps = new Map();
  const refused: string[] = [];
  /** The number of taps before each visit. */
  const visits: number[] = [];
  for (let turn = 0; turn < MOST_TURNS && (!isMenuShown() || entrance.hasRedPoint()); turn++) {
    const view = game.topView();
    const toasts = game.toasts.length;
    let marked: string | undefined;
    if (view === 'AwardTips' || view === 'BattleResult') ViewMgr.history();
    else if (BattleStudio.battleView) {
      await game.pass(1000);
      BattleStudio.close();
    } else if (isInCity()) {
      visits.push([...taps.values()].reduce((sum, count) => sum + count, 0));
      if (visits.at(-1) === visits.at(-1 - IDLE_VISITS)) break;
      entrance.enter();
    } else marked = await tapOn(taps, turn);
    await game.pass(700);
    if (!marked) continue;
    const said = game.toasts.slice(toasts).filter(toast => !toast.includes('成功'));
    if (SHORTAGES.includes(game.topView()!)) said.push(game.topView()!);
    refused.push(...said.map(text => `${entrance.name}, ${marked}: ${text}`));
  }
  return refused;
}

test('the sample player can do what each red point asks for, which puts it out', async () => {
  const left: string[] = [];
  const refused: string[] = [];
  for (const entrance of entrances().filter(({ name }) => name !== '主城' && name !== '更多')) {
    if (!entrance.hasRedPoint()) continue;
    refused.push(...(await workOff(entrance)));
    // A reward may still be on its way.
    do await game.closeViews();
    while (ViewMgr.view);
    await game.tap('主城');
    await game.pass(500);
    if (entrance.hasRedPoint()) left.push(entrance.name);
  }
  expect([refused, left.filter(name => !STAYS[name])]).toEqual([[], []]);
});
