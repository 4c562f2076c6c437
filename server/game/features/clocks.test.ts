import { expect, test } from 'vitest';
import { timesOf } from './clocks';

test.each([
  [1000, { isOpen: true, opens: 1100, closes: 1030 }],
  [1029, { isOpen: true, opens: 1100, closes: 1030 }],
  [1030, { isOpen: false, opens: 1100, closes: 1130 }],
  [1099, { isOpen: false, opens: 1100, closes: 1130 }],
])('at %i', (now, times) => {
  expect(timesOf({ every: 100, open: 30 }, now)).toEqual(times);
});
