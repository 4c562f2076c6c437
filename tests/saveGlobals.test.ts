import { expect, test, vi } from 'vitest';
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

test('a spy that a test file leaves behind does not bring back what the file had assigned', () => {
  const { random } = Math;
  const restore = saveGlobals();
  Math.random = () => 0;
  vi.spyOn(Math, 'random');
  restore();
  // As Vitest does after each file.
  vi.restoreAllMocks();
  expect(Math.random).toBe(random);
});
