import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { type Plugin, rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

const FOLDER = join(import.meta.dirname, '../../.cache');

interface Module {
  code: string;
  imports: readonly string[];
}

/** Worker threads that make 3D files in parallel. Each starts at the first request that finds none idle. */
export class WorkerPool {
  readonly #all: Worker[] = [];
  readonly #idle: Worker[] = [];
  readonly #waiting: ((worker: Worker) => void)[] = [];

  private constructor(
    private readonly file: string,
    private readonly modules: ReadonlyMap<string, Module>,
  ) {}

  /** Bundles the worker's code into one file. */
  static async open(): Promise<WorkerPool> {
    const modules = new Map<string, Module>();
    const graph: Plugin = {
      name: 'module-graph',
      moduleParsed: ({ id, code, importedIds }) => void modules.set(id, { code: code ?? '', imports: importedIds }),
    };
    const bundle = await rolldown({
      input: join(import.meta.dirname, 'worker.ts'),
      platform: 'node',
      // A native module.
      external: ['@resvg/resvg-js'],
      plugins: [importGlobPlugin(), graph],
    });
    const { output } = await bundle.generate({ format: 'esm', codeSplitting: false });
    await bundle.close();
    const { code } = output[0];
    const file = join(FOLDER, 'models.mjs');
    await mkdir(FOLDER, { recursive: true });
    await writeFile(file, code);
    return new WorkerPool(file, modules);
  }

  /**
   * Hash of a source file in this folder and all its imports, for cache keys: a changed scene leaves the cached heroes
   * valid.
   */
  sourceHash(file: string): string {
    const ids = new Set([join(import.meta.dirname, file)]);
    const hash = createHash('sha1');
    for (const id of ids) {
      const { code, imports } = this.modules.get(id)!;
      hash.update(code);
      for (const next of imports) if (this.modules.has(next)) ids.add(next);
    }
    return hash.digest('hex');
  }

  async make(address: string): Promise<Uint8Array> {
    const worker = await this.#acquire();
    worker.postMessage(address);
    const [made] = await once(worker, 'message');
    const next = this.#waiting.shift();
    if (next) next(worker);
    else this.#idle.push(worker);
    return made;
  }

  async close(): Promise<void> {
    await Promise.all(this.#all.map(worker => worker.terminate()));
  }

  #acquire(): Promise<Worker> {
    const idle = this.#idle.pop();
    if (idle) return Promise.resolve(idle);
    if (this.#all.length >= availableParallelism()) return new Promise(done => this.#waiting.push(done));
    const worker = new Worker(this.file);
    this.#all.push(worker);
    return Promise.resolve(worker);
  }
}
