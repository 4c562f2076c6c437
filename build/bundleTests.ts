import { readFile } from 'node:fs/promises';
import { relative } from 'node:path';
import type { TestProject } from 'vitest/node';
import { bundle } from './load.mjs';
import { readTestTrace } from './trace';

/** These load modules anew within one process, which a bundle can't. */
const NEEDS_MODULES = /\bvi\.(resetModules|mock)\(/;

/** All packages but these, which load faster as a part of the bundle. */
const PACKAGES = /^(?!three|ws|fflate|\w:)[^.#/]/;

/** Bundles the tests with all that they import. Loading thousands of modules one by one takes longer than most tests. */
export default async function bundleTests(project: TestProject): Promise<void> {
  // Vitest starts tests again after a change in what it has loaded itself.
  if (project.vitest.config.watch) return;
  // The words of the command line. Without this member of Vitest, all tests are bundled.
  const { filenamePattern } = project.vitest as { filenamePattern?: string[] };
  const { testFiles } = await project.globTestFiles(filenamePattern);
  const { config } = project;
  const input: Record<string, string> = {};
  for (const file of [...testFiles, ...config.setupFiles]) {
    if (!NEEDS_MODULES.test(await readFile(file, 'utf8'))) input[relative('.', file)] = file;
  }
  const names = { entryFileNames: '[name].cjs', chunkFileNames: '[name].cjs' };
  const folder = await bundle({
    input,
    external: PACKAGES,
    // In strict mode, like the game. Each module runs only when a test imports it.
    output: { ...names, format: 'cjs', strict: true, strictExecutionOrder: true },
  });
  config.env = { ...config.env, TEST_BUNDLE: folder };
  // Vitest itself looks up the sources only of what a test throws, not of what nobody has caught.
  project.vitest.state.onUnhandledError = error => {
    error.stack &&= readTestTrace(error.stack);
  };
  // Each test file gets new modules from the bundle. So it needs no process of its own, and finds the code compiled.
  config.isolate = false;
}
