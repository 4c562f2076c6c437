import { expect, test } from 'vitest';
import { DayLimitData } from './DayLimitData';

const DAY = 20260301;
const ROLE = 7;

test('a day counter is added to or overwritten, without a change of other keys, roles or days', () => {
  const count = (key: string, day = DAY, rid = ROLE) => DayLimitData.getDayLimit(key, day, rid);
  DayLimitData.setDayLimit('frames', 2, DAY, ROLE);
  DayLimitData.setDayLimit('frames', 3, DAY, ROLE);
  DayLimitData.setDayLimit('titles', 4, DAY, ROLE);
  DayLimitData.setDayLimit('frames', 9, DAY, ROLE + 1);
  expect([count('frames'), count('frames', DAY + 1)]).toEqual([5, 0]);

  for (const amount of [2, 0]) {
    DayLimitData.setDayLimit('frames', amount, DAY, ROLE, true);
    expect([count('frames'), count('titles'), count('frames', DAY, ROLE + 1)]).toEqual([amount, 4, 9]);
  }

  DayLimitData.setDayLimit('titles', 1, DAY + 1, ROLE);
  expect(count('titles', DAY + 1)).toBe(1);
});
