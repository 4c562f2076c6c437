import { expect, test } from 'vitest';
import { Lanes } from './Lanes';

test('a used lane passes its weight to the others, and at weight 0 it is not chosen', () => {
  const lanes = new Lanes();
  expect(lanes.choose(0.5)).toBe(2);
  expect(lanes.rate).toEqual([0.225, 0.225, 0.1, 0.225, 0.225].map(rate => expect.closeTo(rate)));
  expect([0.5, 0.501, 1].map(random => lanes.choose(random))).toEqual([2, 3, 4]);
});
