import { nextId } from '#engine';
import type { ANotification } from './observer/ANotification';
import { Observer, type Observing } from './observer/Observer';
import { R } from './R';

/** Observes a list of notifications and passes each to `execute`. Features extend `Ctrl` instead. */
export class GKernel implements Observing {
  readonly hashCode = nextId();

  /** Names of the notifications to observe. */
  registerListens(): readonly string[] {
    return [];
  }

  register(): void {
    const observer = new Observer(this._execute, this);
    for (const name of this.registerListens()) R.router.registerObserver(name, observer);
  }

  removes(): void {
    for (const name of [...this.registerListens()].reverse()) R.router.removeObserver(name, this);
  }

  _execute(notification: ANotification): void {
    this.execute(notification.getName(), notification.getBody());
  }

  execute(_name: string, _body: unknown): void {}
}
