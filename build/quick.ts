import { type SpawnSyncOptions, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { screensOf, testsOf } from './changedTests';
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
/** They take longest, so they visit only the screens that `tests/lostAnswers/choices.ts` fills. */
const ON_FILLED = ['tests/lostAnswers/shard', 'tests/updates/shard', '-t', 'filled'];
const END_TO_END = 'tests/e2e/';
const UNTRACKED = ['ls-files', '--others', '--exclude-standard'];

/**
 * npm run quick [-- REVISION | PATHS]: the check, the tests that the changes since the revision can break, and the
 * general tests. Those that visit screens visit only the screens of the changed features. With paths, the files there
 * count as changed. Without either, the revision is the upstream branch of `main`, or `main` if it has none.
 */
export default function quick(args: string[]): void {
  const [upstream = 'main'] = git('for-each-ref', '--format=%(upstream:short)', 'refs/heads/main');
  const [base = upstream] = args;
  const arePaths = args.some(existsSync);
  const changed = arePaths
    ? present('--error-unmatch', ...args)
    : [...git('diff', '--name-only', '--merge-base', base), ...git(...UNTRACKED)];
  if (!changed.length) console.log(`Nothing differs from ${base}. Name an earlier revision, or files`);
  const references = new References(present('*.ts').filter(path => !path.startsWith(END_TO_END)));
  const screens = screensOf(changed, references);
  const tests = testsOf(changed, references).filter(existsSync);
  console.log(`${changed.length} changed files; screens: ${screens.join(', ') || 'none'}; tests:\n${tests.join('\n')}`);
  run('npm run -s check', [], { shell: true });
  runTests(new Set([...tests, ...GENERAL, ...(screens.length ? [DOUBLE_TAP] : [])]), screens);
  if (screens.length) runTests(ON_FILLED, screens);
}

const present = (...paths: string[]): string[] =>
  git(...UNTRACKED, '--cached', ...paths).filter(path => existsSync(path));

const git = (...args: string[]): string[] =>
  run('git', args, { stdio: ['ignore', 'pipe', 'inherit'] })
    .split('\n')
    .filter(Boolean);

const runTests = (files: Iterable<string>, screens: readonly string[]): void => {
  run(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', '--project', 'unit', ...files], {
    env: { ...process.env, SCREENS: screens.join() },
  });
};

/** Returns what it prints, unless that goes to the terminal. A failure ends this process. */
function run(command: string, args: string[], options: SpawnSyncOptions): string {
  const { status, stdout } = spawnSync(command, args, { stdio: 'inherit', ...options });
  if (status !== 0) process.exit(1);
  return String(stdout);
}
