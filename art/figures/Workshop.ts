import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

const FOLDER = join(import.meta.dirname, '../../.cache');

/** Workers that make figures side by side. They start when there is something to do. */
export class Workshop {
  readonly #all: Worker[] = [];
  readonly #idle: Worker[] = [];
  readonly #waiting: ((worker: Worker) => void)[] = [];

  private constructor(
    private readonly file: string,
    /** Changes with every line of code that takes part in the making. */
    readonly recipe: string,
  ) {}

  /** All that a worker needs, in one file. */
  static async open(): Promise<Workshop> {
    const bundle = await rolldown({
      input: join(import.meta.dirname, 'worker.ts'),
      platform: 'node',
      plugins: [importGlobPlugin()],
    });
    const { output } = await bundle.generate({ format: 'esm', codeSplitting: false });
    await bundle.close();
    const { code } = output[0];
    const file = join(FOLDER, 'figures.mjs');
    await mkdir(FOLDER, { recursive: true });
    await writeFile(file, code);
    return new Workshop(file, createHash('sha1').update(code).digest('hex'));
  }

  async make(address: string): Promise<Uint8Array> {
    const worker = await this.#hire();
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

  #hire(): Promise<Worker> {
    const idle = this.#idle.pop();
    if (idle) return Promise.resolve(idle);
    if (this.#all.length >= availableParallelism()) return new Promise(done => this.#waiting.push(done));
    const worker = new Worker(this.file);
    this.#all.push(worker);
    return Promise.resolve(worker);
  }
}
