/** Where the platform layer reports its own faults. The game leads it into its own log. */
export const log = {
  error: (...what: unknown[]): void => console.error(...what),
  warn: (...what: unknown[]): void => console.warn(...what),
};
