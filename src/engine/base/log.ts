/** The engine's log. The game redirects errors and debug lines to its own. */
export const log = {
  error: (...what: unknown[]): void => console.error(...what),
  warn: (...what: unknown[]): void => console.warn(...what),
  debug: (..._what: unknown[]): void => {},
};
