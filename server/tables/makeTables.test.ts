import { expect, test } from 'vitest';
import { mergeDefaults } from '#formats/folder';
import { makeTables, type TableFile } from './makeTables';
import { amend, fallback, type Seeds } from './seeds';

const withFirst = (second: TableFile) =>
  makeTables([
    ['a.ts', [{ MonsterCfg: [{ id: 1, lel: 5 }] }, fallback({ MonsterCfg: [{ id: 2, lel: 1, cardId: 9 }] })]],
    ['b.ts', second],
  ]);

test.each<[object, string]>([
  [{ MonsterCfg: [{ id: 1 }] }, 'b.ts: MonsterCfg 1: a.ts has a row with the same id'],
  [{ MonsterCfg: [{ id: 3, level: 1 }] }, 'b.ts: MonsterCfg 3: there is no column level'],
  [{ MonsterCfg: [{ cardId: 3 }] }, 'the key column id needs a number'],
  [{ MonsterCfg: [{ id: '3' }] }, 'the key column id needs a number'],
  [{ MonstersCfg: [] }, 'b.ts: there is no table MonstersCfg'],
  [amend({ MonsterCfg: [{ id: 3, lel: 1 }] }), 'no such row'],
  [amend({ MonsterCfg: [{ id: 1, lel: 6 }] }), 'the column lel is filled already'],
])('%j stops the start', (seeds, error) => {
  expect(() => withFirst(seeds as Seeds)).toThrow(error);
});

test('a row replaces a fallback whole, and an amendment adds to a row', () => {
  const { MonsterCfg } = withFirst([
    amend({ MonsterCfg: [{ id: 1, cardId: 7 }] }),
    { MonsterCfg: [{ id: 2, lel: 3 }] },
  ]);
  expect(MonsterCfg.get(1)).toMatchObject({ lel: 5, cardId: 7 });
  expect(MonsterCfg.get(2)).toMatchObject({ lel: 3, cardId: 0 });
});

test('a text id in two files stops the start', () => {
  const files = { 'a.ts': { default: { 7: '一' } }, 'helper.ts': {}, 'b.ts': { default: { 7: '二' } } };
  expect(() => mergeDefaults('text', files)).toThrow('text 7 is defined twice: in a.ts and in b.ts');
});
