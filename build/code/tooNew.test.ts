import { expect, test } from 'vitest';
import { findTooNew } from './tooNew';

test.each([
  ['class A { static { this.a = 1; } }', 'a static block'],
  ['new RegExp("(?<!a)b")', 'a look-behind expression'],
  ['/(?<=a)b/', 'a look-behind expression'],
  ['/[a--b]/v', 'SyntaxError'],
  ['class A { size = f((WIDTH + 1) * 2) }', 'a class field'],
  ['class A { #a; f() { this.#a ??= 1 } }', 'a private field'],
  ['class A { #a; f() { [this.#a] = [1] } }', 'a private field'],
  ['list.toSorted()', '.toSorted'],
  ['Object.groupBy(list, key)', '.groupBy'],
  ['new OffscreenCanvas(1, 1)', 'OffscreenCanvas'],
  ['AbortSignal.timeout(5)', 'AbortSignal.timeout'],
])('finds in %s what the oldest browsers lack', async (code, fault) => {
  expect(await findTooNew({ 'a.js': `\n${code}` })).toEqual([expect.stringMatching(/^a\.js:2:\d+: /)]);
  expect(await findTooNew({ 'a.js': code })).toEqual([expect.stringContaining(`: ${fault}`)]);
});

test('accepts what they have, what is tested for, and what a script defines', async () => {
  const scripts = {
    'a.js': 'class A { #a = f(b, (c, d) => c); has(e) { return #a in e; } }; a ??= b?.[/(?<name>a)/d]; list.flat();',
    'b.js':
      'typeof OffscreenCanvas == "function" && new OffscreenCanvas(1, 1); AbortSignal.any && AbortSignal.any([]);',
    'c.js': 'add(Array.prototype, { toSorted() {} }); add(globalThis, { structuredClone: copy });',
    'd.js': 'structuredClone(list.toSorted()); own.structuredClone; ({ OffscreenCanvas: 1 });',
  };
  expect(await findTooNew(scripts)).toEqual([]);
});
