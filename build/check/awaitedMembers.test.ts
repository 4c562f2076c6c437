import { expect, test } from 'vitest';
import { compareCalls } from './awaitedMembers';

const BUILT = new Set(['ShopData', 'ShopData.goods']);

test.each([
  ['an awaited member', "askFeature<Map<string, number[]>>(\n  'ShopData.price', 1)", 'ShopData.price', []],
  ['a misspelt member', "askFeature('ShopData.prize')", '', ['code.ts: is not listed']],
  [
    'a member that exists',
    "tellFeature('ShopData.goods', [])",
    'ShopData.goods',
    ['code.ts: exists', 'shop.txt: exists'],
  ],
  ['a computed name', "callFeature(store + '.init')", '', ['code.ts: a call by name needs']],
  ['an entry without a call', '', 'ShopData.price', ['shop.txt: nothing calls']],
  [
    'a class out of reach',
    "export class Shop {}\ncallFeature('Shop.init')",
    'Shop.init',
    ['shop.txt: Shop is written'],
  ],
])('%s', (_, code, list, expected) => {
  const problems = compareCalls(new Map([['code.ts', code]]), new Map([['shop.txt', list]]), name => BUILT.has(name));
  const lines = problems.map(({ file, reason }) => `${file}: ${reason}`);
  expect(lines).toEqual(expected.map(start => expect.stringContaining(start)));
});
