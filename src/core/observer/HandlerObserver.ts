import { nextId } from '#engine';
import type { ANotification } from './ANotification';
import type { Observer, Observing } from './Observer';

/**
 * The notification router. Delivery is synchronous, in subscription order; a notification that a handler posts is
 * delivered before the current one continues.
 */
export class HandlerObserver {
  readonly hashCode = nextId();
  /** Oldest first. Lists are copied on write, so that a running delivery keeps its snapshot. */
  readonly m_pObserverMap = new Map<string, readonly Observer[]>();

  registerObserver(name: string, observer: Observer): void {
    this.m_pObserverMap.set(name, [...this.observers(name), observer]);
  }

  /** Removes the newest observer of that context; one per call. */
  removeObserver(name: string, context: Observing): void {
    this.replace(name, this.newest(name, context));
  }

  /** Replaces the newest observer of the same context, or appends if there is none. */
  replaceObserver(name: string, observer: Observer): void {
    const at = this.newest(name, observer);
    if (at < 0) this.registerObserver(name, observer);
    else this.replace(name, at, observer);
  }

  notifyObservers(notification: ANotification): void {
    const name = notification.getName();
    const list = this.observers(name);
    for (const observer of list) {
      const now = this.observers(name);
      // An earlier handler may have removed it, or a nested post may have used up a once-observer.
      if (now !== list && !now.includes(observer)) continue;
      if (observer.isOnce) this.replace(name, now.indexOf(observer));
      observer.notifyObserver(notification);
    }
  }

  private observers(name: string): readonly Observer[] {
    return this.m_pObserverMap.get(name) ?? NOBODY;
  }

  private newest(name: string, context: Observing): number {
    return this.observers(name).findLastIndex(observer => observer.compareNotifyContext(context));
  }

  private replace(name: string, at: number, ...by: Observer[]): void {
    if (at < 0) return;
    const list = [...this.observers(name)];
    list.splice(at, 1, ...by);
    if (list.length) this.m_pObserverMap.set(name, list);
    else this.m_pObserverMap.delete(name);
  }
}

const NOBODY: readonly Observer[] = [];
