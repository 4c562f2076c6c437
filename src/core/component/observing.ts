import type { ANotification } from '../observer/ANotification';
import { Observer } from '../observer/Observer';
import { R } from '../R';

/** An object that receives notifications. The router identifies it by its `hashCode`. */
export interface Observed {
  readonly hashCode: number;
  /** The observed names in order of registration, with duplicates. */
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

/** Removes all observers of the object, newest first. */
export function dropObservers(target: Observed): void {
  for (const name of target.$observers.reverse()) R.router.removeObserver(name, target);
  target.$observers = [];
}
