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
  [numberFormat(100_000 * 1.15), '11.5万'],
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

const rewards = { list: [{ id: 5, items: [1] }], act() {} };
test.each([
  [AUtils.arrayToMap(rewards.list, 'id'), { 5: rewards.list[0] }],
  [AUtils.arrayToMap([] as { id: number }[], 'id'), {}],
  [AUtils.arrayToMap(7 as never, 'id' as never), 7],
  [AUtils.mapToArray({ 10: 'b', 9: 'a' }), ['a', 'b']],
  [AUtils.objectLength({ a: 1, b: undefined }), 2],
  [AUtils.arrayInsertAt([1, 4], 1, [2, 3]), [1, 2, 3, 4]],
  [AUtils.arrayRemoveAt(['a', 'b'], 1), 'b'],
  [AUtils.copyDict(7, true), 7],
  [AUtils.copyDict(rewards, true), { list: [{ id: 5, items: [1] }] }],
  [AUtils.copyDict2({ a: { b: 1 } }, { a: { c: [2] } }, true), { a: { b: 1, c: [2] } }],
  [AUtils.copyDict2({ a: { b: 1 } }, { a: { c: [2] } }), { a: { c: [2] } }],
  [AUtils.copyDict2({ a: 1 }, { a: { b: 2 } }, true), { a: { b: 2 } }],
  [AUtils.number2int(-1.5), -1],
  [AUtils.isRealNum(Number.NaN), false],
  [AUtils.isJSON('{"a":1'), false],
  [AUtils.isJSON('null'), true],
  [AUtils.splitTime(-5), '00:00:00'],
  [AUtils.splitTime(360061), '100:01:01'],
  [AUtils.getQualifiedClassName(new Map()), 'Map'],
  [AUtils.getQualifiedClassName('a'), 'string'],
  [AUtils.DateFormat('yyyy-M-d', new Date(2024, 0, 5)), '2024-1-5'],
  [
    AUtils.CombineAttrArr2d(
      [{ attr: 3, num: 1 }],
      [
        { attr: 2, num: 5 },
        { attr: 3, num: 2 },
      ],
    ),
    [
      { attr: 2, num: 5 },
      { attr: 3, num: 3 },
    ],
  ],
])('lists, records and values: %j', (made, wanted) => expect(made).toEqual(wanted));

test('only a deep copy is independent of the original', () => {
  const [shallow, deep] = [false, true].map(isDeep => AUtils.copyDict(rewards, isDeep));
  expect([shallow.list === rewards.list, deep.list[0].items === rewards.list[0].items]).toEqual([true, false]);
});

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
