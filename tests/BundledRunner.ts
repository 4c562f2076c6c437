import { existsSync } from 'node:fs';
import { relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { TestRunner } from 'vitest';

const bundled = (file: string): string => `${process.env.TEST_BUNDLE}/${relative('.', file)}.mjs`;

/** Loads test files from the bundle that `build/beforeTests.ts` has made. */
export default class BundledRunner extends TestRunner {
  private isBundled = false;

  /** Runs before the setup, which must come from where the test does: each has modules of its own. */
  onBeforeCollect([file]: string[]): void {
    this.isBundled = existsSync(bundled(file));
  }

  override importFile(file: string, source: 'setup' | 'collect'): unknown {
    return this.isBundled ? import(pathToFileURL(bundled(file)).href) : super.importFile(file, source);
  }
}
