import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import '#generated/views';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { ChargeData } from '#app/data/ChargeData';
import { DailyData } from '#app/data/DailyData';
import { JJCData } from '#app/data/JJCData';
import { RewardShowData } from '#app/data/RewardShowData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, type Skeleton, sound } from '#engine';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { FightReport } from '#formats/messages/fights';
import { click } from '../../../../../tests/click';
import { rows } from '../../../../../tests/rows';
import { tap } from '../../../../../tests/stage';
import type { BattleResultInfo } from '../info/BattleResultInfo';
import type { BattleJJResult } from './BattleJJResult';
import type { BattleResult } from './BattleResult';

const posted: string[] = [];
const { Battle_BattleClose: CLOSE, BCloseResultInfo, Battle_BattleResultInfo: INFO } = EEvent;
for (const name of [CLOSE, BCloseResultInfo, INFO])
  R.router.registerObserver(name, new Observer(() => posted.push(name), { hashCode: -2 }));

// Nothing is served here: pictures do not come.
vi.spyOn(console, 'error').mockReturnValue();

beforeEach(() => {
  posted.length = 0;
  vi.clearAllMocks();
  const award = (content: string) => ({ item: { attr: 6, id: 0, num: 5 }, content, order: 0 });
  RewardShowData.fightRewData = { type: RewardType.TOWER_1, awards: [award('0'), award('1')] };
});
afterEach(() => {
  ViewMgr.close(true);
  BattleData.reset();
});

const wait = (ms: number): void => {
  for (let left = ms; left > 0; left -= 100) clock.tick(100);
};

/** The screen of a result after its first second, unless its emblem is to be alone. */
function end(f: BattleType, isWon: boolean, more: Partial<FightReport> = {}, ms = 1100): BattleResult {
  const player = { r: 1, n: 'Ann', h: 10001, l: 5 };
  const fighter = { i: 1, t: 1160105, g: 0, l: 1, f: 1 };
  const b = { r: { ...player, r: 2, n: 'Bo' }, f: [{ ...fighter, i: 2 }] };
  BattleData.createBattle({ f, t: 1, o: 1, a: { r: player, f: [fighter], w: isWon }, b, r: [{ i: 1 }], ...more });
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.BattleResult), undefined, PopEnum.Tips));
  wait(ms);
  return ViewMgr.view as BattleResult;
}

test('the continue button appears after a second, and presses itself after a victory', () => {
  const screen = end(BattleType.Main, true, {}, 500);
  expect(screen.box_bottom.visible).toBe(false);
  wait(700);
  expect([screen.btn_sure.text, screen.list_award.array.length]).toEqual(['确定(5)', 2]);
  tap(screen.btn_info);
  wait(6000);
  expect([screen.btn_sure.text, screen.destroyed, posted]).toEqual(['确定', false, [INFO]]);
  tap(screen.btn_sure);
  expect([screen.destroyed, posted, RewardShowData.fightRewData]).toEqual([
    true,
    [INFO, BCloseResultInfo, CLOSE],
    null,
  ]);
});

test.each([
  [true, 'win', 'ShengLi'],
  [false, 'lose', 'ShiBai'],
])('the outcome has its own fanfare and emblem (won: %s)', (isWon, fanfare, emblem) => {
  const play = vi.spyOn(sound, 'play');
  const { bonePos } = end(BattleType.Main, isWon);
  expect(play.mock.calls.map(([address]) => address)).toContainEqual(expect.stringContaining(`/${fanfare}.`));
  expect(bonePos.children.map(node => (node as Skeleton).src)).toContain(PathMgr.getDragonbone(emblem));
});

test("the light behind the victory's emblem comes when the emblem has unfolded", () => {
  const { bonePos } = end(BattleType.Main, true, {}, 900);
  const emblem = bonePos.children[0];
  expect(bonePos.children).toEqual([emblem]);
  emblem.emit('completed');
  expect([bonePos.numChildren, bonePos.children.indexOf(emblem)]).toEqual([2, 1]);
});

test('taps in the first moments do not close the result; a later tap outside closes it once', () => {
  const screen = end(BattleType.Main, false, {}, 500);
  click(ViewMgr.mask);
  expect(screen.destroyed).toBe(false);
  wait(600);
  click(ViewMgr.mask);
  expect([screen.destroyed, posted]).toEqual([true, [BCloseResultInfo, CLOSE]]);
  expect(RewardShowData.fightRewData).not.toBeNull();
});

test('a tap beside the statistics closes them alone', () => {
  const screen = end(BattleType.Main, true);
  const statistics = new ViewInfo(PathMgr.getAppSkin(SkinEnum.BattleResultInfo), BattleData.doingBattle, PopEnum.Tips);
  ViewMgr.popView(statistics);
  wait(400);
  expect(ViewMgr.view).not.toBe(screen);
  click(ViewMgr.mask);
  expect(ViewMgr.view).toBe(screen);
});

test('the statistics of many fighters stay where they are when another kind is chosen', () => {
  const f = Array.from({ length: 9 }, (_, i) => ({ i: i + 1, t: 1160105, g: i, l: 1, f: 1 }));
  const battle = BattleData.initBattle({ f: 10, t: 1, o: 1, a: { f }, b: { f: [{ ...f[0], i: 21 }] }, r: [{ i: 1 }] });
  ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.BattleResultInfo), battle, PopEnum.Tips));
  wait(400);
  const { list, list_tab } = ViewMgr.view as BattleResultInfo;
  list.scrollBar.value = 100;
  tap(list_tab.getCell(1)!);
  expect([list_tab.selectedIndex, list.scrollBar.value]).toEqual([1, 100]);
});

test('a defeat shows ways to get stronger, with the first purchase at the top', () => {
  const hints = () => end(BattleType.Main, false).list_fail.array.map(hint => (hint as { btn: string }).btn);
  const before = hints();
  ViewMgr.history();
  ChargeData.isFirstCharge = false;
  expect([before.includes('tips_first.png'), before.includes('tips_charge.png')]).toEqual([true, false]);
  expect(hints()).toEqual(before.map(hint => hint.replace('first', 'charge')));
});

test('stars show their conditions, and all rewards are in one line', () => {
  rows('FightTypeCfg', { id: BattleType.EternityTower, isStar: 1 });
  const screen = end(BattleType.EternityTower, true, { s: [1, 2, 3], x: [1, 3] });
  expect(screen.list_star.array).toMatchObject([{ state: true }, { state: false }, { state: true, isLast: true }]);
  expect([screen.lbl_round.text, screen.list_award.direction]).toEqual(['通关回合: 1', 'horizontal']);
});

test('the tower continues automatically if switched on, and lists special rewards apart', () => {
  vi.spyOn(FuncUtils, 'FuncOpen').mockReturnValue(true);
  rows('TowInfCfg', { level: 4 });
  Object.assign(TowerData, { curLevel: 3, autoFight: true });
  const towerFight = vi.spyOn(TowerModel, 'towerFight').mockReturnValue();
  const screen = end(BattleType.Tower, true);
  expect([screen.btn_next.text, screen.box_win.visible]).toEqual(['下一层(5)', false]);
  wait(5000);
  expect([screen.destroyed, towerFight.mock.calls.length]).toEqual([true, 1]);
});

test('a daily fight can be repeated while attempts are left', () => {
  const info = { type: 1, num: 1, buyNum: 0, time: 0, killTid: [] };
  DailyData.setData(info);
  const screen = end(BattleType.DAILY_GOLD_COPY, true);
  expect([screen.btn_sure.visible, screen.btn_next.visible]).toEqual([false, true]);
  DailyData.setData({ ...info, num: 0 });
  screen.onRefresh();
  expect([screen.btn_sure.visible, screen.btn_next.visible]).toEqual([true, false]);
});

test('an arena result shows both players and their scores once, also after a defeat', () => {
  JJCData.points = [
    { rid: 2, point: 12, currPoint: 1012 },
    { rid: 0, point: -30, currPoint: 970 },
  ];
  const screen = end(BattleType.ARENA_DEFENCE1, false);
  const panel = screen.box_div.children[0] as BattleJJResult;
  expect(screen.list_fail.visible).toBe(false);
  expect([panel.versus.lbl_myName.text, panel.lbl_myScore.text, panel.lbl_myChange.text]).toEqual([
    'Ann',
    '970',
    '(-30)',
  ]);
  expect([panel.lbl_beChange.text, JJCData.points]).toEqual(['(+12)', []]);
});
