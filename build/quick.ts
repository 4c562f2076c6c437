import { execFileSync, type SpawnSyncOptions, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { screensOf, testsOf, viewsOf } from './changedTests';
import { References } from './References';

/** They hold for every feature. */
const GENERAL = [
  'build/names.test.ts',
  'server/game/answers.test.ts',
  'server/game/odds.test.ts',
  'server/tables/',
  'src/app/data/logout.test.ts',
  'tests/importRules.test.ts',
  'tests/jumps.test.ts',
  'tests/redPointRules.test.ts',
  'tests/screens.test.ts',
];
const DOUBLE_TAP = 'tests/doubleTap/shard';
const CHOICES = 'tests/lostAnswers/choices.ts';
/** They take longest, so they visit only changed views that `CHOICES` fills. */
const ON_FILLED = ['tests/lostAnswers/shard', 'tests/updates/shard', '-t', 'filled'];
const END_TO_END = 'tests/e2e/';

const git = (...args: string[]): string[] =>
  execFileSync('git', args, { encoding: 'utf8' }).split('\n').filter(Boolean);

/**
 * npm run quick [-- REVISION | FILES]: the check, the tests that the changes since `main` or the revision can break, and
 * the general tests. Those that visit screens visit only the screens of the changed features. Files that are named count
 * as changed.
 */
export default function quick(args: string[]): void {
  const untracked = git('ls-files', '--others', '--exclude-standard');
  const [base = 'main'] = args;
  const areFiles = args.length > 0 && args.every(existsSync);
  const changed = areFiles ? args : [...git('diff', '--name-only', '--merge-base', base), ...untracked];
  if (!changed.length) console.log(`Nothing differs from ${base}. Name an earlier revision, or files`);
  const sources = [...git('ls-files'), ...untracked].filter(
    path => path.endsWith('.ts') && !path.startsWith(END_TO_END) && existsSync(path),
  );
  const references = new References(sources);
  const screens = screensOf(changed, references);
  const tests = testsOf(changed, references).filter(existsSync);
  console.log(`${changed.length} changed files; screens: ${screens.join(', ') || 'none'}; tests:\n${tests.join('\n')}`);
  const files = new Set([...tests, ...GENERAL, ...(screens.length ? [DOUBLE_TAP] : [])]);
  run('npm run -s check', [], { shell: true });
  runTests(files, screens);
  const filled = readFileSync(CHOICES, 'utf8').toLowerCase();
  const views = viewsOf(changed).filter(view => filled.includes(view.toLowerCase()));
  if (views.length) runTests(ON_FILLED, views);
}

const runTests = (files: Iterable<string>, screens: readonly string[]): void =>
  run(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', '--project', 'unit', ...files], {
    env: { ...process.env, SCREENS: screens.join() },
  });

function run(command: string, args: string[], options: SpawnSyncOptions): void {
  const { status } = spawnSync(command, args, { stdio: 'inherit', ...options });
  if (status !== 0) process.exit(1);
}
