import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TaskFinishData } from '#app/data/TaskFinishData';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { clock } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { TaskFinishMgr } from './TaskFinishMgr';

const { DailyTasks, BootCamp } = EFuncType;
const notice = (id: number, func: number = DailyTasks, state = 1) => ({ id, func, state });
/** Tasks from 10 on belong together. */
const keyOf = ({ id }: { id: number }) => (id >= 10 ? 5 : 0);
const merge = (all: readonly { id: number }[]) => notice(all.reduce((sum, { id }) => sum + id, 0));

let shown: number[];
const guide = ports.guide;
beforeEach(() => {
  shown = [];
  vi.spyOn(TaskFinishData, 'mergeKeyOf').mockImplementation(keyOf);
  vi.spyOn(TaskFinishData, 'parseCollect').mockImplementation(merge);
  vi.spyOn(R, 'notifyView').mockImplementation((_, body) => void shown.push((body as { id: number }).id));
});
afterEach(() => {
  TaskFinishMgr.clear();
  ports.guide = guide;
  ports.battle = { isInBattle: false };
});

test('task notices are shown one after another, and only for finished tasks with an unclaimed reward', () => {
  for (const one of [notice(1), notice(2, DailyTasks, 0), notice(3, DailyTasks, 2), notice(4)])
    TaskFinishMgr.pushPop(one);
  expect(shown).toEqual([1]);
  TaskFinishMgr.endPop();
  expect(shown).toEqual([1, 4]);
});

test('tasks finished by one action share a notice', () => {
  TaskFinishMgr.pushPop(notice(10));
  clock.tick(300);
  TaskFinishMgr.pushPop(notice(11));
  for (const id of [30, 20, 40]) TaskFinishMgr.pushPop(notice(id, BootCamp));
  clock.tick(600);
  expect(shown).toEqual([]);
  clock.tick(200);
  expect(shown).toEqual([10 + 11 + 20]);
});

test('a forced guide drops the notice whose turn it is; the others follow after it', () => {
  ports.battle = { isInBattle: true };
  for (const id of [1, 2, 3]) TaskFinishMgr.pushPop(notice(id));
  ports.battle = { isInBattle: false };
  ports.guide = { ...guide, isForceGuide: true };
  TaskFinishMgr.checkPop();
  ports.guide = guide;
  TaskFinishMgr.checkPop();
  TaskFinishMgr.endPop();
  expect(shown).toEqual([2, 3]);
});

test('task notices wait during a battle, and are cleared by a logout', () => {
  ports.battle = { isInBattle: true };
  TaskFinishMgr.pushPop(notice(1));
  expect(shown).toEqual([]);
  ports.battle = { isInBattle: false };
  TaskFinishMgr.checkPop();
  TaskFinishMgr.endPop();
  TaskFinishMgr.pushPop(notice(10));
  TaskFinishMgr.clear();
  clock.tick(2000);
  expect(shown).toEqual([1]);
});
