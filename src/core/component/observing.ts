import type { ANotification } from '../observer/ANotification';
import { Observer } from '../observer/Observer';
import { R } from '../R';

/** What can follow notifications: found again by its `hashCode` alone. */
export interface Observed {
  readonly hashCode: number;
  /** Every name it follows, in order, repeated ones included. */
  $observers: string[];
  handleMessage(name: string, body: unknown): void;
}

function deliver(this: Observed, note: ANotification): void {
  this.handleMessage(note.getName(), note.getBody());
}

/** Delivers a notification to the object from now on. */
export function observe(target: Observed, name: string): void {
  target.$observers.push(name);
  R.router.registerObserver(name, new Observer(deliver, target));
}

/** Ends everything the object observes, the last name first. */
export function dropObservers(target: Observed): void {
  for (const name of target.$observers.reverse()) R.router.removeObserver(name, target);
  target.$observers = [];
}
