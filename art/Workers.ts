import { type ChildProcess, fork } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import type { Plugin } from 'rolldown';
import { bundle } from '../build/load.mjs';
import { hashOf } from './bake/cache';
import type { Order } from './jobs';

/** An error loses its name between processes, by which those for the user are known. */
export type Result = { made: unknown } | { fault: Error; name: string };

interface Module {
  /** As written: the bundler puts this checkout's path into it. */
  code: Uint8Array;
  imports: readonly string[];
}

/** Each worker has a core to itself, on which several threads would only hinder each other. */
const ONE_THREAD = { UV_THREADPOOL_SIZE: '1', VIPS_CONCURRENCY: '1' };
/** Also on a single core, a short job doesn't wait for a long one. */
export const MOST_WORKERS = Math.max(2, availableParallelism());
/** Milliseconds without a job after which the processes end. */
const REST_MS = 1000;

/**
 * Processes that draw the art in parallel, one for each core. Threads wouldn't do: all threads of a process share four
 * for rendering and packing pictures. Each starts at the first job that finds none idle.
 */
export class Workers {
  #all: ChildProcess[] = [];
  #idle: ChildProcess[] = [];
  #busy = 0;
  readonly #waiting: (() => void)[] = [];
  readonly #rest = setTimeout(() => {
    if (!this.#busy) this.#close();
  }, REST_MS);

  private constructor(
    /** Holds the workers' code. It goes with this process. */
    private readonly folder: string,
    private readonly modules: ReadonlyMap<string, Module>,
  ) {
    process.once('exit', () => this.#close());
  }

  /** Bundles the workers' code. */
  static async open(entry = 'worker.ts'): Promise<Workers> {
    const modules = new Map<string, Module>();
    const graph: Plugin = {
      name: 'module-graph',
      moduleParsed: ({ id, importedIds }) => void modules.set(id, { code: readFileSync(id), imports: importedIds }),
    };
    const folder = await bundle({ input: { worker: join(import.meta.dirname, entry) }, plugins: [graph] });
    return new Workers(folder, modules);
  }

  /**
   * Hash of a source file, relative to this folder, and of all its imports, for cache keys: a changed scene leaves the
   * cached heroes valid.
   */
  sourceHash(file: string): string {
    const ids = new Set([join(import.meta.dirname, file)]);
    const code: Uint8Array[] = [];
    for (const id of ids) {
      const module = this.modules.get(id)!;
      code.push(module.code);
      for (const next of module.imports) if (this.modules.has(next)) ids.add(next);
    }
    return hashOf(...code);
  }

  /** Has the next free process do a job, and returns its result. */
  async do(order: Order): Promise<unknown> {
    if (this.#busy === MOST_WORKERS) await new Promise<void>(free => this.#waiting.push(free));
    else this.#busy++;
    try {
      // The system may have ended the first one because memory was short.
      const result = await this.#try(order, this.#idle.pop()).catch(() => this.#try(order));
      if ('fault' in result) throw Object.assign(result.fault, { name: result.name });
      return result.made;
    } finally {
      const next = this.#waiting.shift();
      if (next) next();
      else this.#busy--;
      this.#rest.refresh();
    }
  }

  async #try(order: Order, worker = this.#start()): Promise<Result> {
    const result = await answer(worker, order);
    this.#idle.push(worker);
    return result;
  }

  #start(): ChildProcess {
    const worker = fork(join(this.folder, 'worker.mjs'), {
      serialization: 'advanced',
      // A fault in a drawing names its line.
      execArgv: [...process.execArgv, '--enable-source-maps'],
      env: { ...process.env, ...ONE_THREAD },
    });
    this.#all.push(worker);
    return worker;
  }

  #close(): void {
    for (const worker of this.#all) worker.kill();
    this.#all = [];
    this.#idle = [];
  }
}

/** Rejects if the process ends before its answer, for instance because memory is short. */
function answer(worker: ChildProcess, order: Order): Promise<Result> {
  return new Promise<Result>((done, fail) => {
    worker.once('message', done).once('error', fail);
    worker.once('exit', (code, signal) => fail(new Error(`${order.job}: its process ended with ${signal ?? code}`)));
    worker.send(order);
  }).finally(() => worker.removeAllListeners('exit').removeAllListeners('error'));
}
