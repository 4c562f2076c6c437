type HostFunction = (...args: unknown[]) => void;

/** Calls a function of the host's global `platform` object. Does nothing if the host lacks it. */
export function askHost(name: string, ...args: unknown[]): void {
  const { platform } = globalThis as { platform?: Record<string, HostFunction | undefined> };
  platform?.[name]?.(...args);
}

/** Whether the host's object has a function of that name. */
export const hostOffers = (name: string): boolean =>
  typeof (globalThis as { platform?: Record<string, unknown> }).platform?.[name] === 'function';
