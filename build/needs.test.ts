import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { findBrowser } from './needs';

test('the path may name what is no folder, or may not be read', () => {
  const folder = mkdtempSync(join(tmpdir(), 'path-'));
  const browser = join(folder, 'chromium');
  writeFileSync(browser, '');
  vi.stubEnv('CHROMIUM', '');
  vi.stubEnv('PATH', ['', browser, folder].join(delimiter));
  expect(findBrowser()).toBe(browser);
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});
