import { vi } from 'vitest';

/** Objects of the process that tests change. */
const SHARED: readonly object[] = [globalThis, console, Math, process.env];

/** Returns a function that ends all spies and fake timers, and puts back all members as they are now. */
export function saveGlobals(): () => void {
  const saved = SHARED.map(Object.getOwnPropertyDescriptors);
  const { performance } = globalThis;
  return () => {
    // First: ended later, a spy would bring back the member that it has replaced.
    vi.restoreAllMocks();
    vi.useRealTimers();
    for (const [i, object] of SHARED.entries()) {
      const added = Reflect.ownKeys(object).filter(key => !Object.hasOwn(saved[i], key));
      for (const key of added) Reflect.deleteProperty(object, key);
      Object.defineProperties(object, saved[i]);
    }
    // In Node.js 20 its accessors keep what fake timers have assigned.
    globalThis.performance = performance;
  };
}
