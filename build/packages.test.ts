import { expect, test } from 'vitest';
import { checkSizes } from './packages';

test("a package above the mini-game hosts' size limit fails the build", () => {
  const half = 'x'.repeat(2 ** 21);
  expect(() => checkSizes({ 'index.js': half, 'core/core.js': half, 'views/views.js': half })).not.toThrow();
  expect(() => checkSizes({ 'core/core.js': half, 'core/more.js': half })).toThrow('core');
});
