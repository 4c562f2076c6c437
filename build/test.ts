import { spawnSync } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { fetchNeeds } from './needs';

const REPORT = '.cache/tests.json';

interface Count {
  passed: number;
  failed: number;
}

/** npm test: all checks and tests. With file names it runs only those tests. */
export default async function test(names: string[]): Promise<void> {
  const total: Count = { passed: 0, failed: 0 };
  const count = ({ passed, failed }: Count) => {
    total.passed += passed;
    total.failed += failed;
  };
  const step = (command: string) => count(run(command) ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 });

  if (!fetchNeeds()) process.exit(1);
  if (!names.length) step('npm run -s check');
  count(await runTests(names));
  if (!names.length) {
    step('npm run -s smoke');
    // Judges sizes and counts. Times depend on the machine: only `npm run bench -- --check` judges them.
    step('npm run -s bench');
  }
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
}

function run(command: string): boolean {
  console.log(`\n> ${command}`);
  return spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;
}

async function runTests(names: string[]): Promise<Count> {
  await rm(REPORT, { force: true });
  const reporters = `--reporter=default --reporter=json --outputFile=${REPORT}`;
  const worked = run(`npx --no-install vitest run ${reporters} ${names.join(' ')}`);
  const report = await readFile(REPORT, 'utf8').catch(() => null);
  if (!report) return { passed: 0, failed: 1 };
  const { numPassedTests, numFailedTests } = JSON.parse(report);
  // A file that does not even load fails without a test.
  return { passed: numPassedTests, failed: numFailedTests || (worked ? 0 : 1) };
}
