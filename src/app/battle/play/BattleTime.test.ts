import { afterEach, expect, test } from 'vitest';
import { BattleTime } from './BattleTime';

afterEach(() => {
  BattleTime.useSpeed(0);
  BattleTime.dropTriggers();
});

test.each([
  [0, 18, 30, 80],
  [1, 16, 27, 80 / 1.1],
  [2, 12, 20, 80 / 1.5],
  [5, 3, 5, 80 / 6],
  [99, 3, 5, 80 / 6],
])('at speed %i pauses take %i and %i steps', (speed, short, long, move) => {
  BattleTime.useSpeed(speed);
  expect([BattleTime.timeToBase(300), BattleTime.timeToBase(500), BattleTime.getTweenTime(80)]).toEqual([
    short,
    long,
    move,
  ]);
});

test('triggers run in their step, in the order of registration', () => {
  const ran: string[] = [];
  const ask = (steps: number, name: string) => BattleTime.regTrigger(steps, () => ran.push(name), null);
  ask(0, 'before the battle');
  BattleTime.startTriggers();
  ask(-1, 'never');
  ask(2, 'second');
  ask(0, 'first');
  ask(1, 'first, too');
  BattleTime.regTrigger(1, (steps: number) => ask(steps, 'asked for meanwhile'), null, 0);
  BattleTime.runTriggers();
  expect(ran).toEqual(['first', 'first, too']);
  BattleTime.runTriggers();
  expect(ran.slice(2)).toEqual(['second', 'asked for meanwhile']);
});

test('dropping all triggers also drops those that are due in the same step', () => {
  let ran = 0;
  BattleTime.startTriggers();
  BattleTime.regTrigger(1, BattleTime.dropTriggers, BattleTime);
  BattleTime.regTrigger(1, () => ran++, null);
  BattleTime.runTriggers();
  BattleTime.runTriggers();
  expect(ran).toBe(0);
});
