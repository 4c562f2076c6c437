/** The engine's error log. The game redirects it to its own. */
export const log = {
  error: (...what: unknown[]): void => console.error(...what),
  warn: (...what: unknown[]): void => console.warn(...what),
};
