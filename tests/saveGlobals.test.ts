import { expect, test } from 'vitest';
import { saveGlobals } from './saveGlobals';

test('a test file leaves neither its time zone nor its clock to the next one', () => {
  const { performance } = globalThis;
  const restore = saveGlobals();
  process.env.TZ = 'Europe/Berlin';
  process.env.ADDED = 'yes';
  globalThis.performance = { now: () => 0 } as Performance;
  restore();
  expect([new Date(2030, 6, 1).getTimezoneOffset(), process.env.ADDED]).toEqual([0, undefined]);
  expect(globalThis.performance).toBe(performance);
});
