import { later, timeouts } from '../time';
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
    if (this.#done) timeouts.once(this.timeout.limit, this, this.#expire);
  }

  end(reply: ArrayBuffer): void {
    this.#answer(reply, null);
  }

  fail(reason: unknown): void {
    this.#answer(null, reason);
  }

  giveUp(): void {
    this.#done = null;
    timeouts.clearAll(this);
    later.clearAll(this);
    this.#abort?.();
  }

  #expire(): void {
    this.#answer(null, 'no answer in time');
    this.#abort?.();
  }

  #answer(reply: ArrayBuffer | null, reason: unknown): void {
    const done = this.#done;
    if (!done) return;
    this.#done = null;
    timeouts.clearAll(this);
    if (this.#started) done(reply, reason);
    else later.call(this, done, [reply, reason]);
  }
}
