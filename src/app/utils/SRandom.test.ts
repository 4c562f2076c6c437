import { expect, test } from 'vitest';
import { SRandom } from './SRandom';

test('a seed repeats its numbers', () => {
  expect(new SRandom().next()).toBe(19097 / 233280);
  expect(new SRandom(1000).random(10)).toBe(1);
  expect(new SRandom(7).range(5, 105)).toBe(new SRandom(7).range(5, 105));
});
