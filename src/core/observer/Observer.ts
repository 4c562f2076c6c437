import { call, type Method } from '#engine';
import type { ANotification } from './ANotification';

/** Whoever subscribes is known by its number; methods are never compared. */
export interface Observing {
  readonly hashCode: number;
}

/** A method that is called for a notification, and the object on which it runs. */
export class Observer {
  /** The number of the context, also after the context has gone. */
  hashCode = 0;
  #context: Observing | null = null;

  constructor(
    public notify: Method | null,
    context: Observing | null,
    /** Handed to the method after the notification. */
    public other?: unknown,
    /** Leaves the router right before its first call. */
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

  compareObserver(other: Observer): boolean {
    return this.hashCode === other.hashCode;
  }

  /** A cleared observer that is still reached does nothing. */
  clear(): void {
    this.notify = null;
    this.context = null;
    this.other = undefined;
  }
}
