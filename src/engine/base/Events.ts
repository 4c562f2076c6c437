import { call, type Method } from './Handler';

interface Listener {
  readonly owner: unknown;
  readonly method: Method;
  readonly args: readonly unknown[];
  readonly once: boolean;
  removed: boolean;
}

/** Listeners keyed by (event, owner, method): adding one again replaces it in its place. */
export class Events {
  #listeners?: Map<string, Listener[]>;

  /** The number of an object's listeners, for tests that look for leaks. */
  static count(events: Events): number {
    let count = 0;
    for (const list of events.#listeners?.values() ?? []) count += list.length;
    return count;
  }

  on(event: string, owner: unknown, method: Method, args: readonly unknown[] = []): this {
    return this.#listen(event, { owner, method, args, once: false, removed: false });
  }

  once(event: string, owner: unknown, method: Method, args: readonly unknown[] = []): this {
    return this.#listen(event, { owner, method, args, once: true, removed: false });
  }

  off(event: string, owner: unknown, method: Method): this {
    return this.#drop(event, l => l.owner === owner && l.method === method);
  }

  /** Removes all listeners of one event, or those of one owner for every event. */
  offAll(which?: string | object): this {
    if (typeof which === 'string') return this.#drop(which, () => true);
    for (const event of [...(this.#listeners?.keys() ?? [])]) this.#drop(event, l => !which || l.owner === which);
    return this;
  }

  hasListener(event: string): boolean {
    return this.#listeners?.has(event) ?? false;
  }

  /** Calls the listeners that were registered when the event began and still are. True if there was one. */
  emit(event: string, ...args: unknown[]): boolean {
    const list = this.#listeners?.get(event);
    if (!list) return false;
    for (const l of [...list]) {
      if (l.removed) continue;
      if (l.once) this.#drop(event, other => other === l);
      call(l.method, l.owner, l.args.length ? [...l.args, ...args] : args);
    }
    return true;
  }

  #listen(event: string, added: Listener): this {
    this.#listeners ??= new Map();
    const list = this.#listeners.get(event);
    if (!list) {
      this.#listeners.set(event, [added]);
      return this;
    }
    const at = list.findIndex(l => l.owner === added.owner && l.method === added.method);
    if (at < 0) list.push(added);
    else {
      list[at].removed = true;
      list[at] = added;
    }
    return this;
  }

  #drop(event: string, goes: (l: Listener) => boolean): this {
    const list = this.#listeners?.get(event);
    if (!list) return this;
    const left = list.filter(l => {
      if (!goes(l)) return true;
      l.removed = true;
      return false;
    });
    if (left.length) this.#listeners!.set(event, left);
    else this.#listeners!.delete(event);
    return this;
  }
}
