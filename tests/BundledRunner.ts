import { existsSync } from 'node:fs';
import { relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type RunnerTestFile, TestRunner } from 'vitest';

const bundled = (file: string): string => `${process.env.TEST_BUNDLE}/${relative('.', file)}.mjs`;

/** Loads test files from the bundle that `build/beforeTests.ts` has made. */
export default class BundledRunner extends TestRunner {
  private isBundled = false;

  override onCollectStart(file: RunnerTestFile): void {
    super.onCollectStart(file);
    this.isBundled = existsSync(bundled(file.filepath));
  }

  override importFile(file: string, source: 'setup' | 'collect'): unknown {
    return this.isBundled ? import(pathToFileURL(bundled(file)).href) : super.importFile(file, source);
  }
}
