import { later, timers } from '../time';
import { type HttpRequest, type TransportCallbacks, transports } from './transports';

export interface Timeout {
  /** Milliseconds after which the call has failed, unless it is renewed. */
  limit: number;
  /** Something arrived, but not yet all. */
  progress?(): void;
}

type Done = (reply: ArrayBuffer | null, reason: unknown) => void;

/**
 * One request to a server. Whatever the transport does, it calls back exactly once and never inside the starting call;
 * after an abort, not at all.
 */
export class Call implements TransportCallbacks {
  #done: Done | null;
  #abort: (() => void) | null = null;
  #started = false;
  /** The device's time from which the limit counts. */
  #since = 0;

  constructor(
    exchange: HttpRequest,
    private readonly timeout: Timeout,
    done: Done,
  ) {
    this.#done = done;
    this.renew();
    try {
      this.#abort = transports.request(exchange, this);
    } catch (reason) {
      this.fail(reason);
    }
    this.#started = true;
  }

  progress(): void {
    this.timeout.progress?.();
  }

  /** The limit counts from now. */
  renew(): void {
    if (!this.#done) return;
    this.#since = Date.now();
    timers.once(this.timeout.limit, this, this.#expire);
  }

  end(reply: ArrayBuffer): void {
    this.#answer(reply, null);
  }

  fail(reason: unknown): void {
    this.#answer(null, reason);
  }

  giveUp(): void {
    this.#done = null;
    timers.clearAll(this);
    later.clearAll(this);
    this.#abort?.();
  }

  #expire(): void {
    // After a sleep, the game's clock catches up before data can arrive.
    const now = Date.now();
    // The device's date may have been set back.
    this.#since = Math.min(this.#since, now);
    const left = this.#since + this.timeout.limit - now;
    if (left > 0) {
      timers.once(left, this, this.#expire);
      return;
    }
    this.#answer(null, 'no answer in time');
    this.#abort?.();
  }

  #answer(reply: ArrayBuffer | null, reason: unknown): void {
    const done = this.#done;
    if (!done) return;
    this.#done = null;
    timers.clearAll(this);
    if (this.#started) done(reply, reason);
    else later.call(this, done, [reply, reason]);
  }
}
