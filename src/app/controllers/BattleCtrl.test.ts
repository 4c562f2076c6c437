import '#generated/views';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { RewardShowData } from '#app/data/RewardShowData';
import { currentPrize } from '#app/data/reward/fightPrize';
import { LoginMgr } from '#app/manager/LoginMgr';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { BattleModel } from '#app/model/BattleModel';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, files } from '#engine';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { PanelType } from '#enums/view';
import '../../../tests/stage';
import { BattleCtrl } from './BattleCtrl';

const FIGHT = BattleType.Tower;
const names: string[] = [];
for (const name of [EEvent.Battle_BattleResult, EEvent.Battle_BattleClose, EEvent.AwardTips])
  R.router.registerObserver(name, new Observer(() => names.push(name), { hashCode: -1 }));

BattleCtrl.register();
const { Battle_BattleResult: RESULT, Battle_BattleClose: CLOSE, AwardTips } = EEvent;

beforeEach(() => {
  BattleData.clear();
  names.length = 0;
  LoginMgr.isOffLine = false;
  BattleSetData.saveBattleSkip(FIGHT, true);
  vi.spyOn(console, 'error').mockReturnValue();
  const item = { attr: 6, id: 0, num: 5 };
  RewardShowData.fightRewData = { type: RewardType.TOWER_1, awards: [{ item, content: '', order: 0 }] };
});

const battle = (o: number, t: number, w = true) => ({ f: FIGHT, t, o, a: { w }, b: {}, r: [{ i: 1 }] });

test.each([
  ['its result', true, []],
  ['its end, where the result did not', false, [AwardTips]],
])('skipping a series closes each battle once, and %s shows the total result', (_, isWon, prize) => {
  for (const order of [1, 2, 3]) BattleModel.receiveBattle(battle(order, 3, isWon));
  clock.tick(20);
  expect(ViewMgr.view?.$viewName).toBe('BattleResult');
  expect([names, currentPrize()]).toEqual([[CLOSE, CLOSE, RESULT], expect.anything()]);
  ViewMgr.history();
  expect(names).toEqual([CLOSE, CLOSE, RESULT, CLOSE, ...prize]);
  expect([BattleData.battleNum, BattleData.isInBattle, RewardShowData.fightRewData]).toEqual([0, false, null]);
});

test('logging out drops the remaining battles', () => {
  BattleData.isInBattle = true;
  for (const order of [1, 2]) BattleData.createBattle(battle(order, 2));
  LoginMgr.isOffLine = true;
  R.notifyView(EEvent.Battle_closeAllView);
  expect([names, BattleData.isInBattle]).toEqual([[CLOSE], false]);
});

test('a screen that waits for the end of a battle opens once, after the last of its series', () => {
  const open = vi.fn();
  for (const order of [1, 2]) BattleData.createBattle(battle(order, 2));
  BattleData.isInBattle = true;
  BattleData.whenOver(open);
  R.notifyView(EEvent.Battle_closeAllView);
  clock.tick(20);
  expect([ViewMgr.view?.$viewName, open.mock.calls.length]).toEqual(['BattleResult', 0]);
  ViewMgr.history();
  expect(open).toHaveBeenCalledOnce();
});

test('a battle whose result fails to load ends, and the pop-up that waits for its end opens', () => {
  const load = vi.spyOn(files, 'loadScene').mockReturnValue();
  onTestFinished(() => load.mockRestore());
  const open = vi.fn(() => true);
  PopUpMgr.register(PanelType.AnswerResult, open);
  BattleModel.receiveBattle(battle(1, 1, false));
  PopUpMgr.addPopPanel(PanelType.AnswerResult);
  expect(open).not.toHaveBeenCalled();
  RewardShowData.fightRewData = null;
  const [, owner, done] = load.mock.calls[0];
  done.call(owner, null);
  expect([BattleData.isInBattle, open.mock.calls.length]).toEqual([false, 1]);
});
