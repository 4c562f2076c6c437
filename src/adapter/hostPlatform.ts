type HostFunction = (...args: unknown[]) => void;

/**
 * Asks the host in which a web or mini-game build runs. It puts a global `platform` in place, with whatever
 * functions it offers; what it lacks does nothing.
 */
export function askHost(name: string, ...args: unknown[]): void {
  const { platform } = globalThis as { platform?: Record<string, HostFunction | undefined> };
  platform?.[name]?.(...args);
}
