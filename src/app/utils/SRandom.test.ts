import { expect, test } from 'vitest';
import { SRandom } from './SRandom';

test('a seed repeats its numbers', () => {
  expect(new SRandom().next()).toBe(19097 / 233280);
  expect(new SRandom(1000).random(10)).toBe(1);
  const chance = new SRandom(7);
  const first = chance.range(5, 105);
  chance.randSeed = 7;
  expect(chance.range(5, 105)).toBe(first);
});
