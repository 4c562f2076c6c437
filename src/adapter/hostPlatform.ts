type HostFunction = (...args: unknown[]) => void;

/** Calls a function of the host's global `platform` object. Does nothing if the host lacks it. */
export function askHost(name: string, ...args: unknown[]): void {
  const { platform } = globalThis as { platform?: Record<string, HostFunction | undefined> };
  platform?.[name]?.(...args);
}
