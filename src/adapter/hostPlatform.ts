import { log } from '#engine';

type HostFunction = (...args: unknown[]) => void;

/** Calls a function of the host's global `platform` object. The game goes on if the host lacks it, or if it throws. */
export function askHost(name: string, ...args: unknown[]): void {
  const { platform } = globalThis as { platform?: Record<string, HostFunction | undefined> };
  try {
    platform?.[name]?.(...args);
  } catch (reason) {
    log.error(`the host's ${name} failed`, reason);
  }
}

/** Whether the host's object has a function of that name. */
export const hostOffers = (name: string): boolean =>
  typeof (globalThis as { platform?: Record<string, unknown> }).platform?.[name] === 'function';
