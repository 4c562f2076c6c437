import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';

test('a fault is reported with its line, also in a file that imports a whole folder', () => {
  const folder = mkdtempSync(join(tmpdir(), 'load-'));
  const file = join(folder, 'main.ts');
  for (const name of ['a', 'b', 'c']) writeFileSync(join(folder, `${name}.js`), 'export default 1;');
  const glob = "import.meta.glob('./*.js', { eager: true })";
  writeFileSync(file, `export const all = ${glob};\nexport default (): void => {\n  throw new Error('no');\n};\n`);
  const { stderr } = spawnSync(process.execPath, ['build/run.mjs', file], { encoding: 'utf8' });
  expect(stderr).toContain('main.ts:3:');
  rmSync(folder, { recursive: true });
});
