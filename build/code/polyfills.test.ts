import { readFile } from 'node:fs/promises';
import { inspect } from 'node:util';
import { createContext, runInContext } from 'node:vm';
import { beforeAll, expect, test } from 'vitest';

const REMOVE = `
  const lists = [Array.prototype, Object.getPrototypeOf(Int8Array.prototype), String.prototype];
  for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with']) {
    for (const list of lists) delete list[name];
  }
  delete Object.hasOwn;`;

const latest = createContext({ structuredClone, TextEncoder, TextDecoder });
/** A browser without them, and then with the polyfills. */
const old = createContext();
beforeAll(async () => {
  runInContext(REMOVE, old);
  expect(() => runInContext('[1].at(0)', old)).toThrow();
  runInContext(await readFile('build/code/polyfills.js', 'utf8'), old);
});

test.each([
  '[-1, 0, 2, 3, -4, 1.7, undefined].map(i => [[1, 2, 3].at(i), "abc".at(i), new Int8Array([1, 2, 3]).at(i)])',
  '[2, 9].map(n => [[1, 2, 3, 2].findLast(i => i === n), [1, 2, 3, 2].findLastIndex(i => i === n)])',
  '[[3, 1, 2].toSorted(), [3, 1, 2].toSorted((a, b) => b - a), [1, 2].toReversed(), [1, 2, 3].toSpliced(1, 1, 8, 9)]',
  '[[1, 2].with(-1, 5), new Int8Array([3, 1]).toSorted()]',
  'try { [1].with(1, 0) } catch ({ name }) { name }',
  '[Object.hasOwn({ a: undefined }, "a"), Object.hasOwn({}, "toString")]',
  'for (const key in [1]) key',
  'structuredClone({ a: [1, , { b: null }], day: new Date(5), map: new Map([[{}, new Set([1])]]), text: /a/g })',
  'const list = [new Int16Array([1, 2, 3]).subarray(1), new DataView(new ArrayBuffer(2))]; structuredClone(list)',
  'const ring = { one: {} }; ring.ring = ring; ring.two = ring.one; structuredClone(ring)',
  '[...new TextEncoder().encode("aé羽😀\\ud800b")]',
  'new TextDecoder().decode(new Uint8Array([239, 187, 191, 97, 195, 169, 231, 190, 189, 240, 159, 152, 128, 231, 190]))',
  'new TextDecoder().decode(new Uint8Array([255, 97, 128, 195, 98]).buffer)',
  'try { structuredClone({ run() {} }) } catch ({ name }) { name }',
])('as in a new browser: %s', code => {
  const [ours, theirs] = [old, latest].map(context => inspect(runInContext(`{ ${code} }`, context), { depth: 9 }));
  expect(ours.replaceAll(/Object <.*?> /g, '')).toBe(theirs);
});
