import { expect, test } from 'vitest';
import { pickOpponents } from './pickOpponents';

const idOf = (id: number) => id;

test('three different opponents are picked, and stay until one of them is no longer offered', () => {
  const offered = [1, 2, 3, 4, 5, 6];
  const picked = pickOpponents(offered, idOf);
  expect(new Set(picked).size).toBe(3);
  expect(pickOpponents([...offered].reverse(), idOf, picked)).toEqual(picked);
  const [gone] = picked;
  expect(
    pickOpponents(
      [...offered].filter(id => id !== gone),
      idOf,
      picked,
    ),
  ).not.toContain(gone);
  expect(pickOpponents([7, 8], idOf, picked).sort()).toEqual([7, 8]);
});
