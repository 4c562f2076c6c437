import { expect, test, vi } from 'vitest';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { AUtils } from './AUtils';

const { numberFormat, getCapInt } = AUtils;

test.each([
  [numberFormat(99999), '99999'],
  [numberFormat(100000), '10万'],
  [numberFormat(102900), '10.29万'],
  [numberFormat(123456), '12.34万'],
  [numberFormat(1234567), '123.4万'],
  [numberFormat(12345678), '1234万'],
  [numberFormat(99999999), '9999万'],
  [numberFormat(100000000), '1亿'],
  [numberFormat(123456789), '1.23亿'],
  [numberFormat(5.678), '5'],
  [numberFormat(-123456), '-12.34万'],
  [numberFormat(100000, 2), '10.00万'],
  [numberFormat(50, 2), '50.00'],
  [numberFormat(1.15, 2), '1.15'],
  [numberFormat(100000, 2, false), '10万'],
  [numberFormat(1234.5, 2, false), '1234.5'],
  [numberFormat(123456, 0), '12万'],
  [getCapInt(0), '零'],
  [getCapInt(10), '十'],
  [getCapInt(15), '十五'],
  [getCapInt(20), '二十'],
  [getCapInt(25), '二十五'],
  [getCapInt(105), '一零五'],
  [getCapInt(-1), ''],
])('%s', (made, wanted) => expect(made).toBe(wanted));

test('rewards of one kind are merged without changing the table row', () => {
  const gold = { attr: 6, id: 0, num: 100 };
  const rewards = [{ attr: 2, id: 1001, num: 5 }];
  AUtils.CombineJsonArr(rewards, [{ attr: 2, id: 1001, num: 3 }, gold, gold]);
  expect(rewards).toEqual([
    { attr: 2, id: 1001, num: 8 },
    { attr: 6, id: 0, num: 200 },
  ]);
  expect(gold.num).toBe(100);
});

test('a member of a dungeon team leaves it before another fight', () => {
  const calls: string[] = [];
  const go = () => void calls.push('fight');
  const asked = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
  expect(AUtils.checkFightCondi(1, go)).toBe(true);
  ports.dungeonTeam = { isInTeam: () => true, leave: () => calls.push('leave') };
  expect([AUtils.checkFightCondi(90, go), AUtils.checkFightCondi(1, go), calls]).toEqual([true, false, []]);
  (asked.mock.lastCall![1] as { confirmHandler(): void }).confirmHandler();
  expect(calls).toEqual(['leave', 'fight']);
});
