import { readFile } from 'node:fs/promises';
import { getPriority, setPriority } from 'node:os';
import { relative, resolve } from 'node:path';
import type { TestProject } from 'vitest/node';
import { bundle } from './load.mjs';
import { makeScreens, writeScenes } from './screens';

/** In these tests no real time passes. The browser tests beside them may time out, so they get the processor first. */
const NICENESS = 5;

/** These load modules anew within one process, which a bundle can't. */
const NEEDS_MODULES = /\bvi\.(resetModules|mock)\(/;

/** All packages but these, which load faster as a part of the bundle. */
const PACKAGES = /^(?!three|ws|fflate|\w:)[^.#/]/;

/**
 * Generates the screens first: the sources import the generated code, and tests open the scenes. Then bundles the tests
 * with all that they import. Loading thousands of modules one by one takes longer than most tests.
 */
export default async function beforeTests(project: TestProject): Promise<void> {
  setPriority(Math.max(getPriority(), NICENESS));
  // Vite's own mapping of stack traces throws on modules from its cache, which would hide the fault.
  Reflect.deleteProperty(Error, 'prepareStackTrace');
  await writeScenes(await makeScreens());
  // Vitest starts tests again after a change in what it has loaded itself.
  if (project.vitest.config.watch) return;
  // The words of the command line. Without this member of Vitest, all tests are bundled.
  const { filenamePattern } = project.vitest as { filenamePattern?: string[] };
  const { testFiles } = await project.globTestFiles(filenamePattern);
  const input: Record<string, string> = {};
  for (const file of [...testFiles, resolve('tests/setup.ts')]) {
    if (!NEEDS_MODULES.test(await readFile(file, 'utf8'))) input[relative('.', file)] = file;
  }
  const names = { entryFileNames: '[name].cjs', chunkFileNames: '[name].cjs' };
  process.env.TEST_BUNDLE = await bundle({
    input,
    external: PACKAGES,
    // Each module runs only when a test imports it.
    output: { ...names, format: 'cjs', strictExecutionOrder: true },
  });
  // Each test file gets new modules from the bundle. So it needs no process of its own, and finds the code compiled.
  project.config.isolate = false;
}
