/** Where the platform layer reports its own faults. The client shell may redirect it. */
export const log = {
  error: (...what: unknown[]): void => console.error(...what),
  warn: (...what: unknown[]): void => console.warn(...what),
};
