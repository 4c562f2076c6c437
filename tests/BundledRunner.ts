import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { relative, resolve } from 'node:path';
import { constants, Script } from 'node:vm';
import * as vitest from 'vitest';
import { saveGlobals } from './saveGlobals';

type Factory = (require: (name: string) => unknown, exports: object) => void;

const require = createRequire(import.meta.url);

// Vitest ends its processes with SIGTERM, which alone would skip the exit handlers that tidy up.
process.once('SIGTERM', () => process.exit());

/** The bundle's files, compiled once for each process. */
const factories = new Map<string, Factory>();

/** Loads test files from the bundle that `build/bundleTests.ts` has made, with new modules for each test file. */
export default class BundledRunner extends vitest.TestRunner {
  private isBundled = false;
  /** The exports of the modules that this test file has loaded, by path. */
  private readonly modules = new Map<string, object>();
  private restoreGlobals = (): void => {};

  /** Runs before the setup, which must come from where the test does: each has modules of its own. */
  onBeforeCollect([file]: string[]): void {
    this.isBundled = existsSync(bundled(file));
    if (!this.isBundled) vitest.vi.resetModules();
    this.restoreGlobals = saveGlobals();
  }

  override importFile(file: string, source: 'setup' | 'collect'): unknown {
    return this.isBundled ? this.load(bundled(file)) : super.importFile(file, source);
  }

  /** The next test file runs in the same process. */
  override onAfterRunFiles(): void {
    super.onAfterRunFiles();
    this.restoreGlobals();
    this.modules.clear();
    forgetMocks();
  }

  private load(path: string): object {
    const loaded = this.modules.get(path);
    if (loaded) return loaded;
    const exports = {};
    this.modules.set(path, exports);
    if (!factories.has(path)) factories.set(path, compile(path));
    const load = (name: string) => (name.startsWith('.') ? this.load(resolve(path, '..', name)) : loadPackage(name));
    factories.get(path)!(load, exports);
    return exports;
  }
}

/**
 * Vitest 4 keeps all mocks of a process, and these all modules of their test files. It never removes them from its set,
 * which only `clearAllMocks` goes through. Vitest 5 keeps no mocks, but needs Node.js 22: remove this then.
 */
function forgetMocks(): void {
  const { forEach } = Set.prototype;
  Set.prototype.forEach = Set.prototype.clear;
  vitest.vi.clearAllMocks();
  Set.prototype.forEach = forEach;
}

/** Vitest can't be required. */
const loadPackage = (name: string): unknown => (name === 'vitest' ? vitest : require(name));

const bundled = (file: string): string => resolve(process.env.TEST_BUNDLE ?? '', `${relative('.', file)}.cjs`);

function compile(path: string): Factory {
  // On the first line, so that positions stay true.
  const code = `((require, exports) => {${readFileSync(path, 'utf8')}\n})`;
  const script = new Script(code, {
    // Not as an address: by that, Vitest finds no sources on Windows, or in a folder with a space in its name.
    filename: path,
    importModuleDynamically: constants.USE_MAIN_CONTEXT_DEFAULT_LOADER,
  });
  return script.runInThisContext();
}
