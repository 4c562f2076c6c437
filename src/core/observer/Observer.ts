import { call, type Method } from '#engine';
import type { ANotification } from './ANotification';

/** A subscriber is identified by its number; methods are never compared. */
export interface Observing {
  readonly hashCode: number;
}

/** A method that is called for a notification, and the object on which it runs. */
export class Observer {
  /** The context's number; kept after `clear`. */
  hashCode = 0;
  #context: Observing | null = null;

  constructor(
    public notify: Method | null,
    context: Observing | null,
    /** Handed to the method after the notification. */
    public other?: unknown,
    /** Removed from the router just before its first call. */
    readonly isOnce = false,
  ) {
    this.context = context;
  }

  get context(): Observing | null {
    return this.#context;
  }
  set context(context: Observing | null) {
    this.#context = context;
    if (context) this.hashCode = context.hashCode;
  }

  notifyObserver(notification: ANotification): void {
    if (this.notify) call(this.notify, this.#context, [notification, this.other]);
  }

  compareNotifyContext(context: Observing): boolean {
    return this.hashCode === context.hashCode;
  }

  /** After this, a delivery that still reaches the observer does nothing. */
  clear(): void {
    this.notify = null;
    this.context = null;
    this.other = undefined;
  }
}
