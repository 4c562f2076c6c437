import { spawn } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { relative } from 'node:path';
import { UserError } from '#formats/UserError';
import { fetchNeeds } from './needs';

interface Count {
  passed: number;
  failed: number;
}

/** What is read of Vitest's report. */
interface Report {
  numPassedTests: number;
  numFailedTests: number;
  testResults: {
    /** The file. */
    name: string;
    status: string;
    assertionResults: { status: string; fullName: string; failureMessages: string[] }[];
  }[];
}

const sum = (counts: readonly Count[]): Count => ({
  passed: counts.reduce((total, { passed }) => total + passed, 0),
  failed: counts.reduce((total, { failed }) => total + failed, 0),
});

/** The commands that have failed, and the test files that broke off. Their output may stand far above the run's end. */
const failures: string[] = [];

/** npm test: all checks and tests. With file names it runs only those tests. */
export default async function test(names: string[]): Promise<void> {
  if (!fetchNeeds()) process.exit(1);
  const { passed, failed } = sum(names.length ? [await runTests(names)] : await runAll());
  console.log(`\n${passed} passed, ${failed} failed`);
  for (const failure of failures) console.log(`failed: ${failure}`);
  process.exit(failed ? 1 : 0);
}

/** A browser leaves most cores idle, so what needs one runs beside the unit tests. */
async function runAll(): Promise<Count[]> {
  // On a terminal, Vitest's live summary would erase what the commands beside it print.
  process.env.CI = '1';
  const check = await step('npm run -s check');
  const [units, others] = await Promise.all([runTests(['--project', 'unit']), inBrowsers()]);
  return [check, units, ...others];
}

async function inBrowsers(): Promise<Count[]> {
  // Draws the pictures, which the other builds then find in the cache.
  const build = await step('npm run -s build', true);
  // Three builds at once, into the same folders, would only hide the fault.
  if (!build.passed) return [build];
  // What runs next plays this build, in place of one of its own.
  process.env.IS_BUILT = '1';
  const others = await Promise.all([
    runTests(['--project', 'e2e'], true),
    step('npm run -s smoke', true),
    // Judges sizes and counts. Times depend on the machine: only `npm run bench -- --check` judges them.
    step('node build/run.mjs tests/bench.ts --sizes', true),
  ]);
  return [build, ...others];
}

async function step(command: string, isQuiet = false): Promise<Count> {
  const worked = await run(command, isQuiet);
  return { passed: Number(worked), failed: Number(!worked) };
}

/** The output of a quiet command is shown once it has ended. */
async function run(command: string, isQuiet: boolean): Promise<boolean> {
  if (!isQuiet) console.log(`\n> ${command}`);
  const child = spawn(command, { shell: true, stdio: isQuiet ? 'pipe' : 'inherit' });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', text => {
      output += text;
    });
  }
  const status = await new Promise(resolve => child.on('close', resolve));
  if (isQuiet) console.log(`\n> ${command}\n${output}`);
  if (status !== 0) failures.push(command);
  return status === 0;
}

async function runTests(args: string[], isQuiet = false): Promise<Count> {
  const file = `.cache/tests${isQuiet ? '-quiet' : ''}.json`;
  await rm(file, { force: true });
  const options = `--passWithNoTests --reporter=default --reporter=json --outputFile=${file}`;
  const worked = await run(`npx --no-install vitest run ${options} ${args.join(' ')}`, isQuiet);
  const report = await readFile(file, 'utf8').catch(() => null);
  if (!report) return { passed: 0, failed: 1 };
  const { numPassedTests, numFailedTests, testResults } = JSON.parse(report) as Report;
  if (worked && !testResults.length) throw new UserError(`no test file is called ${args.join(' or ')}`);
  for (const { status, fullName, failureMessages } of testResults.flatMap(file => file.assertionResults)) {
    if (status !== 'passed' || !failureMessages.length) continue;
    // Vitest keeps silent about why.
    console.log(`\n"${fullName}" passed only at its second attempt. The first one failed:`, ...failureMessages);
  }
  // Out of memory, for example. Vitest reports only that a process has ended.
  for (const { name, status, assertionResults: tests } of testResults)
    if (status === 'passed' && (!tests.length || tests.some(test => test.status === 'pending')))
      failures.push(`${relative('.', name)}, whose process has ended`);
  // A file that does not even load fails without a test.
  return { passed: numPassedTests, failed: numFailedTests || (worked ? 0 : 1) };
}
