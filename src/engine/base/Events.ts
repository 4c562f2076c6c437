import type { ScrollBar } from '../controls/ScrollBar';
import type { Pointer, PointerEvent } from '../input/Pointer';
import type { LoadedPicture } from '../load/Sheet';
import type { Node } from '../tree/Node';
import { call, type Method } from './Handler';

interface Listener {
  readonly owner: unknown;
  readonly method: Method;
  readonly args: readonly unknown[];
  readonly once: boolean;
  removed: boolean;
}

/**
 * The arguments of every event. A component adds its own beside its class:
 *
 *     declare module '#engine/base/Events' {
 *       interface EventArguments {
 *         toggle: [mailId: number];
 *       }
 *     }
 */
export interface EventArguments extends Record<PointerEvent, [pointer: Pointer]> {
  // Sizes and the page
  resize: [];
  focus: [];
  blur: [];
  shown: [];
  hidden: [];
  online: [];
  crowded: [];
  // Controls
  tap: [index: number, cell: Node];
  rendered: [];
  scroll: [value: number, difference: number, bar: ScrollBar];
  input: [];
  enter: [];
  link: [link: string];
  // Pictures, clips and sounds
  loaded: [picture?: LoadedPicture | null];
  open: [];
  completed: [];
  stopped: [];
  end: [];
  [label: `label ${string}`]: [];
  // Connections
  message: [data: Uint8Array];
  error: [reason: unknown];
  close: [];
}

export type EventName = keyof EventArguments;

/** A method that takes the listener's own arguments, then the event's. */
type Listening<Name extends EventName, Own extends unknown[]> = (...args: [...Own, ...EventArguments[Name]]) => unknown;

/** Listeners keyed by (event, owner, method): adding one again replaces it in its place. */
export class Events {
  #listeners?: Map<string, Listener[]>;

  /** The number of an object's listeners, for tests that look for leaks. */
  static count(events: Events): number {
    let count = 0;
    for (const list of events.#listeners?.values() ?? []) count += list.length;
    return count;
  }

  on<Name extends EventName, Own extends unknown[] | [] = []>(
    event: Name,
    owner: unknown,
    method: Listening<Name, Own>,
    args?: Own,
  ): this {
    return this.#listen(event, { owner, method, args: args ?? [], once: false, removed: false });
  }

  once<Name extends EventName, Own extends unknown[] | [] = []>(
    event: Name,
    owner: unknown,
    method: Listening<Name, Own>,
    args?: Own,
  ): this {
    return this.#listen(event, { owner, method, args: args ?? [], once: true, removed: false });
  }

  off(event: EventName, owner: unknown, method: Method): this {
    return this.#drop(event, l => l.owner === owner && l.method === method);
  }

  /** Removes all listeners of one event, or those of one owner for every event. */
  offAll(which?: EventName | object): this {
    if (typeof which === 'string') return this.#drop(which, () => true);
    for (const event of [...(this.#listeners?.keys() ?? [])]) this.#drop(event, l => !which || l.owner === which);
    return this;
  }

  /** Whether there is any, for whatever event. */
  get hasListeners(): boolean {
    return this.#listeners !== undefined && this.#listeners.size > 0;
  }

  /** Whether there is one, or one of an owner that passes the filter. */
  hasListener(event: EventName, filter: (owner: unknown) => boolean = () => true): boolean {
    return this.#listeners?.get(event)?.some(({ owner }) => filter(owner)) ?? false;
  }

  /** Calls the listeners that were registered when the event began and still are. True if there was one. */
  emit<Name extends EventName>(event: Name, ...args: EventArguments[Name]): boolean {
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
    if (!this.#listeners) this.#listeners = new Map();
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
