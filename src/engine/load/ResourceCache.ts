import { call, type Method } from '../base/Handler';
import { log } from '../base/log';
import { clock, later } from '../time';
import { EPSILON } from '../time/Clock';
import { Job } from './Job';
import type { Resource } from './Resource';

interface Request<T> {
  address: string;
  owner: object;
  done: (item: T | null) => void;
}

interface Rules {
  /** Whether items stay cached after all requests are answered. */
  keep?: boolean;
  /** Milliseconds for which a missing file is not asked for again. */
  rest?: number;
}

export const caches: ResourceCache<Resource>[] = [];

/**
 * A cache of one kind of resource, by address. Each request is answered exactly once and never inside its call, with
 * null on failure. Requests for one address share one load.
 */
export class ResourceCache<T extends Resource> {
  readonly #items = new Map<string, T>();
  readonly #jobs = new Map<string, Job>();
  readonly #requests = new Set<Request<T>>();
  /** When an address failed last. */
  readonly #missing = new Map<string, number>();

  /** `make` loads and parses an address, and throws on failure. */
  constructor(
    private readonly make: (address: string, job: Job) => Promise<T>,
    private readonly rules: Rules = {},
  ) {
    caches.push(this as unknown as ResourceCache<Resource>);
  }

  get(address: string): T | null {
    return this.#items.get(address) ?? null;
  }

  get all(): IterableIterator<T> {
    return this.#items.values();
  }

  /** Adds an item that was loaded elsewhere. */
  put(item: T): void {
    this.#items.set(item.address, item);
  }

  load(address: string, owner: object, done: (item: T | null) => void, urgent = true): void {
    const request = { address, owner, done };
    this.#requests.add(request);
    const job = this.#jobs.get(address);
    if (job) job.urgent ||= urgent;
    else if (this.#items.has(address) || this.#rests(address))
      later.call(request, () => this.#answer(request, this.get(address)));
    else this.#start(address, urgent);
  }

  /** Cancels an owner's requests without calling back, and any load that has no other owner. */
  withdraw(owner: object): void {
    for (const request of this.#requests) {
      if (request.owner !== owner) continue;
      this.#requests.delete(request);
      if (!this.#isAsked(request.address)) this.#stop(request.address);
    }
  }

  /** The owners whose requests still wait for a load. */
  get waiting(): object[] {
    return [...this.#requests].filter(({ address }) => this.#jobs.has(address)).map(({ owner }) => owner);
  }

  /** Frees an item, unless it is in use or just asked for. */
  release(address: string): boolean {
    const item = this.#items.get(address);
    if (!item || item.lock || item.count > 0 || this.#isAsked(address)) return false;
    this.#items.delete(address);
    item.free();
    return true;
  }

  #rests(address: string): boolean {
    const since = this.#missing.get(address);
    return since !== undefined && clock.now - since < (this.rules.rest ?? 0) - EPSILON;
  }

  #isAsked(address: string): boolean {
    for (const request of this.#requests) if (request.address === address) return true;
    return false;
  }

  #start(address: string, urgent: boolean): void {
    const job = new Job(urgent);
    this.#jobs.set(address, job);
    this.make(address, job)
      .catch(reason => {
        if (job.hasFailed) throw reason;
        // What arrived can't be read. The browser would keep the damaged file for a year.
        job.cache = 'reload';
        return this.make(address, job);
      })
      .then(
        item => this.#arrived(address, job, item),
        reason => this.#failed(address, job, reason),
      );
  }

  #stop(address: string): void {
    this.#jobs.get(address)?.withdraw();
    this.#jobs.delete(address);
  }

  #arrived(address: string, job: Job, item: T): void {
    if (this.#jobs.get(address) !== job) {
      item.free();
      return;
    }
    this.#jobs.delete(address);
    this.#missing.delete(address);
    if (this.rules.keep !== false) this.#items.set(address, item);
    this.#answerAll(address, item);
  }

  #failed(address: string, job: Job, reason: unknown): void {
    if (this.#jobs.get(address) !== job) return;
    // Its other files are of no use now.
    this.#stop(address);
    if (!this.#missing.has(address)) log.error('could not be loaded:', address, reason);
    this.#missing.set(address, clock.now);
    this.#answerAll(address, null);
  }

  #answerAll(address: string, item: T | null): void {
    for (const request of [...this.#requests]) if (request.address === address) this.#answer(request, item);
  }

  #answer(request: Request<T>, item: T | null): void {
    if (!this.#requests.delete(request)) return;
    if (item) item.asked = clock.now;
    try {
      call(request.done as Method, request.owner, [item]);
    } catch (reason) {
      // The other requests must still be answered.
      log.error('whoever waited failed on', request.address, reason);
    }
  }
}
