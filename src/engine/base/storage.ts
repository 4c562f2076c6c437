/** Persistent storage: the browser's, or a host's replacement. */
export interface Store {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

/** Reading the property alone may throw, where the browser forbids storage. */
function browserStore(): Store | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

/** Strings by key. If the store is full or forbidden, values are kept in memory. */
export class Storage {
  readonly #refused = new Map<string, string>();

  constructor(public store: Store | null) {}

  /** The text, or the empty text where there is none. */
  get(key: string): string {
    const kept = this.#refused.get(key);
    if (kept !== undefined) return kept;
    try {
      return this.store?.getItem(key) ?? '';
    } catch {
      return '';
    }
  }

  /** Numbers and flags are read back as their text. */
  set(key: string, value: string | number | boolean): void {
    const text = String(value);
    try {
      if (!this.store) throw new Error('no store');
      this.store.setItem(key, text);
      this.#refused.delete(key);
    } catch {
      this.#refused.set(key, text);
    }
  }

  remove(key: string): void {
    this.#refused.delete(key);
    try {
      this.store?.removeItem(key);
    } catch {
      // A forbidden store has nothing to remove.
    }
  }
}

export const storage = new Storage(browserStore());
