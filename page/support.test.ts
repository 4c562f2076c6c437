import { readFile } from 'node:fs/promises';
import { createContext, runInContext } from 'node:vm';
import { parse } from 'acorn';
import { expect, test } from 'vitest';

test('a browser from before 2021 is told that it is too old, by a script that every browser can run', async () => {
  const code = await readFile('page/support.js', 'utf8');
  parse(code, { ecmaVersion: 5 });
  const isTold = (preparation: string) => {
    let told = false;
    const removeAttribute = (name: string) => {
      told = name === 'hidden';
    };
    const page = createContext({ document: { getElementById: () => ({ removeAttribute }) } });
    runInContext(preparation, page);
    runInContext(code, page);
    return told;
  };
  expect([isTold(''), isTold('delete RegExp.prototype.hasIndices')]).toEqual([false, true]);
});
