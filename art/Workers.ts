import { type ChildProcess, fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import type { Plugin } from 'rolldown';
import { bundle } from '../build/load.mjs';
import type { Jobs } from './jobs';

export interface Order {
  job: keyof Jobs;
  args: unknown[];
}
export type Result = { made: unknown } | { fault: unknown };

interface Module {
  code: string;
  imports: readonly string[];
}

/** Each worker has a core to itself, on which several threads would only hinder each other. */
const ONE_THREAD = { UV_THREADPOOL_SIZE: '1', VIPS_CONCURRENCY: '1' };

/**
 * Processes that draw the art in parallel, one for each core. Threads wouldn't do: all threads of a process share four
 * for rendering and packing pictures. Each starts at the first job that finds none idle.
 */
export class Workers {
  readonly #all: ChildProcess[] = [];
  readonly #idle: ChildProcess[] = [];
  readonly #waiting: ((worker: ChildProcess) => void)[] = [];

  /** The jobs, done by the next free process. */
  readonly jobs = new Proxy({} as Jobs, {
    get:
      (_, job: keyof Jobs) =>
      (...args: unknown[]) =>
        this.#do({ job, args }),
  });

  private constructor(
    /** Holds the workers' code. It goes with this process. */
    readonly folder: string,
    private readonly modules: ReadonlyMap<string, Module>,
    private readonly most = availableParallelism(),
  ) {
    process.once('exit', () => this.close());
  }

  /** Bundles the workers' code. */
  static async open(entry = 'worker.ts'): Promise<Workers> {
    const modules = new Map<string, Module>();
    const graph: Plugin = {
      name: 'module-graph',
      moduleParsed: ({ id, code, importedIds }) => void modules.set(id, { code: code ?? '', imports: importedIds }),
    };
    const folder = await bundle({ input: { worker: join(import.meta.dirname, entry) }, plugins: [graph] });
    return new Workers(folder, modules);
  }

  /** At most so many further processes, with jobs of their own. */
  more(most: number): Workers {
    return new Workers(this.folder, this.modules, most);
  }

  /**
   * Hash of a source file, relative to this folder, and all its imports, for cache keys: a changed scene leaves the
   * cached heroes valid.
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

  /** Ends the processes. Jobs that aren't done stay unanswered. */
  close(): void {
    this.#waiting.length = 0;
    for (const worker of this.#all) worker.removeAllListeners('exit').kill();
  }

  async #do(order: Order): Promise<unknown> {
    const worker = await this.#acquire();
    const result = await answer(worker, order);
    const next = this.#waiting.shift();
    if (next) next(worker);
    else this.#idle.push(worker);
    if ('fault' in result) throw result.fault;
    return result.made;
  }

  #acquire(): Promise<ChildProcess> {
    const idle = this.#idle.pop();
    if (idle) return Promise.resolve(idle);
    if (this.#all.length >= this.most) return new Promise(done => this.#waiting.push(done));
    const file = join(this.folder, 'worker.mjs');
    const worker = fork(file, {
      serialization: 'advanced',
      // A fault in a drawing names its line.
      execArgv: [...process.execArgv, '--enable-source-maps'],
      env: { ...process.env, ...ONE_THREAD },
    });
    this.#all.push(worker);
    return Promise.resolve(worker);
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
