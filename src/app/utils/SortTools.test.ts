import { expect, test } from 'vitest';
import { ArraySort, SortTools } from './SortTools';

test('sorting compares field by field and is stable', () => {
  const heroes = [
    { id: 3, level: 10, locked: true },
    { id: 1, level: 20, locked: false },
    { id: 2, level: 10, locked: false },
  ];
  const ids = (list: typeof heroes) => list.map(({ id }) => id);
  const { LOWER, UPPER } = ArraySort;
  expect(ids(SortTools.MoreKeysSorter(heroes, ['level', 'id'], [LOWER, UPPER]))).toEqual([1, 2, 3]);
  expect(ids(SortTools.sortMap(heroes, 'locked', false))).toEqual([3, 1, 2]);
  expect(ids(heroes)).toEqual([3, 1, 2]);
});
