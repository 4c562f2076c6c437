import { expect, test } from 'vitest';
import { BattleRecord } from '#app/battle/report/BattleRecord';
import type { ReportCamp, ReportUnit } from '#formats/messages/fights';
import { compare, kindOf, ShowType, shareOf } from './figures';

const unit = (i: number): ReportUnit => ({ i, t: i, g: i % 10, l: 1, f: 1 });
/** Fighters from 11 or 21 on, and a totem at 19 or 29. */
const camp = (first: number, count: number, hasTotem: boolean): ReportCamp => ({
  f: Array.from({ length: count }, (_, i) => unit(first + i)),
  ...(hasTotem && { t: unit(first + 8) }),
});

/** One step in which units do something to others; what is below 0 heals. */
function battleOf(a: ReportCamp, b: ReportCamp, deeds: [doer: number, target: number, value: number][] = []) {
  const battle = new BattleRecord();
  const r = deeds.map(([h, b, v]) => ({ h, b, v, f: [0] }));
  battle.init({ f: 10, t: 1, o: 1, a, b, r: [{ i: 1, a: [{ a: 11, t: 0, s: 0, r }] }] });
  return battle;
}

test.each([
  ['totems leave no gap', [6, true], [6, true], ['11 21', '12 22', '13 23', '14 24', '15 25', '16 26']],
  ['nor do they beside a fighter', [2, true], [3, false], ['11 21', '12 22', '- 23', '- -', '- -', '- -', '- -']],
  ['there are at least seven places', [3, true], [2, false], ['11 21', '12 22', '13 -', '- -', '- -', '- -']],
] as const)('%s', (_, [left, hasLeft], [right, hasRight], rows) => {
  const battle = battleOf(camp(11, left, hasLeft), camp(21, right, hasRight));
  expect(compare(battle).rows.map(({ myUnit, beUnit }) => `${myUnit?.id ?? '-'} ${beUnit?.id ?? '-'}`)).toEqual(rows);
});

test('the first unit with the highest value is marked best, unless a totem has the same value', () => {
  const battle = battleOf(camp(11, 3, true), camp(21, 2, true), [
    [11, 21, 100],
    [12, 21, 300],
    [13, 22, 300],
    [19, 22, 100],
    [12, 11, -40],
    [19, 13, -50],
  ]);
  const { rows, figures } = compare(battle);
  expect([figures.myBestHurt, figures.myBestCure, figures.beBestHurt, figures.beBestBeHurt]).toEqual([1, -1, -1, 0]);
  const share = (showType: ShowType, row: number) => shareOf(rows[row], 'my', kindOf(showType), rows[row].myUnit!, row);
  expect(share(ShowType.Hurt, 1)).toEqual({ value: 300, share: 0.375, isBest: true });
  expect(share(ShowType.BeHurt, 0)).toEqual({ value: 0, share: 0, isBest: false });
});
