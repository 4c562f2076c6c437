import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { afterEach, expect, test, vi } from 'vitest';
import { endWithNpm } from './endWithNpm';

afterEach(() => {
  vi.restoreAllMocks();
  syncBuiltinESMExports();
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

test('the game goes on while the system only fails to tell where npm is, and ends with npm', () => {
  vi.useFakeTimers();
  vi.stubEnv('npm_lifecycle_event', 'start');
  const exit = vi.spyOn(process, 'exit').mockReturnValue(undefined as never);
  const read = vi.spyOn(fs, 'readFileSync').mockReturnValue('20 (sh) S 10 20');
  syncBuiltinESMExports();
  endWithNpm();
  vi.advanceTimersByTime(1000);
  read.mockImplementationOnce(() => {
    throw new Error('EMFILE');
  });
  vi.advanceTimersByTime(1000);
  expect(exit).not.toHaveBeenCalled();
  read.mockReturnValue('20 (sh) S 1 20');
  vi.advanceTimersByTime(500);
  expect(exit).toHaveBeenCalledWith(0);
});
