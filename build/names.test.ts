import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { NAMES, namesPage } from './names';

test('the table of names follows the messages: node build/run.mjs build/names.ts', () => {
  expect(readFileSync(NAMES, 'utf8')).toBe(namesPage());
});
