import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** What each room may import, as docs/house.md says. Every room may import the formats. */
const MAY: Record<string, readonly string[]> = {
  formats: [],
  enums: [],
  engine: [],
  adapter: ['engine', 'client'],
  client: ['engine', 'enums', 'adapter', 'core/observer', 'generated'],
  core: ['engine', 'enums', 'client', 'script', 'app/config', 'app/utils', 'generated'],
  script: ['engine', 'enums', 'core', 'app/config', 'app/utils'],
  app: ['engine', 'enums', 'client', 'core', 'script', 'generated'],
};

const sources = execFileSync('git', ['ls-files', 'src'], { encoding: 'utf8' })
  .split('\n')
  .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));

test('every room imports only what it may', () => {
  const strangers = sources.flatMap(file => {
    const room = file.split('/')[1];
    const code = readFileSync(file, 'utf8');
    return [...code.matchAll(/(?:from|import) '#([^']+)'/g)]
      .map(([, path]) => path)
      .filter(path => ![room, 'formats', ...MAY[room]].some(open => path === open || path.startsWith(`${open}/`)))
      .map(path => `${file}: #${path}`);
  });
  expect(strangers).toEqual([]);
});

test('only the platform layer knows the packages that draw', () => {
  const known = sources.filter(file => /from '(pixi\.js|three)/.test(readFileSync(file, 'utf8')));
  expect(known.filter(file => !file.startsWith('src/engine/'))).toEqual([]);
});
