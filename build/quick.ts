import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { featuresOf, testsOf } from './changedTests';

/** They hold for every feature. */
const GENERAL = ['tests/importRules.test.ts', 'tests/features.test.ts', 'tests/screens.test.ts'];
const DOUBLE_TAP = 'tests/doubleTap/shard';

const git = (...args: string[]): string[] =>
  execFileSync('git', args, { encoding: 'utf8' }).split('\n').filter(Boolean);

/**
 * npm run quick [-- REVISION]: the check, the tests of what differs from `main` or the revision, and the general
 * tests. Those that visit screens visit only the screens of the changed features.
 */
export default function quick([base = 'main']: string[]): void {
  const untracked = git('ls-files', '--others', '--exclude-standard');
  const changed = [...git('diff', '--name-only', '--merge-base', base), ...untracked];
  const tests = [...git('ls-files'), ...untracked].filter(path => path.endsWith('.test.ts') && existsSync(path));
  const features = featuresOf(changed);
  const files = new Set([...testsOf(changed, tests), ...GENERAL, ...(features.length ? [DOUBLE_TAP] : [])]);
  console.log(`${changed.length} changed files; features: ${features.join(', ') || 'none'}`);
  run('npm', ['run', '-s', 'check']);
  run('npx', ['--no-install', 'vitest', 'run', '--project', 'unit', ...files], { SCREENS: features.join() });
}

function run(command: string, args: string[], env = {}): void {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  if (status !== 0) process.exit(1);
}
