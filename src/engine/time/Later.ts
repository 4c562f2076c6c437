import { call, type Method } from '../base/Handler';
import { getOrCreate } from '../base/maps';
import { reportStepError } from './stepErrors';

/** Only against calls that repeat themselves for ever. */
const MOST_TURNS = 1000;

/**
 * Calls deferred to the end of the step: once per (owner, method), with the last arguments. A call added while the
 * queue runs waits for the next step.
 */
export class Later {
  private queue = new Map<object, Map<Method, readonly unknown[]>>();
  private running: Map<object, Map<Method, readonly unknown[]>> | null = null;

  call(owner: object, method: Method, args: readonly unknown[] = []): void {
    getOrCreate(this.queue, owner, () => new Map()).set(method, args);
  }

  clear(owner: object, method: Method): void {
    this.queue.get(owner)?.delete(method);
    this.running?.get(owner)?.delete(method);
  }

  clearAll(owner: object): void {
    this.queue.delete(owner);
    this.running?.get(owner)?.clear();
  }

  /** Runs the calls, and those that they add in turn. */
  finish(): void {
    for (let turn = 0; this.queue.size && turn < MOST_TURNS; turn++) this.step();
  }

  step(): void {
    if (!this.queue.size) return;
    const running = this.queue;
    this.running = running;
    this.queue = new Map();
    for (const [owner, calls] of running) {
      for (const [method, args] of calls) {
        try {
          call(method, owner, args);
        } catch (reason) {
          reportStepError('a deferred call', reason);
        }
      }
    }
    this.running = null;
  }
}
