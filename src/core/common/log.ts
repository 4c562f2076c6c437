import { GameConst } from '#client/GameConst';
import { logToShell } from '#client/log';

/** The debug log: silent outside debug builds. In a native shell every line also goes to the shell's log. */
export function alog(first: unknown, ...rest: unknown[]): void {
  if (!GameConst.DEBUG) return;
  console.log(first, ...rest);
  logToShell(first, ...rest);
}

/** The error log: always written. */
export function sayError(first: unknown, ...rest: unknown[]): void {
  console.error(first, ...rest);
  logToShell(first, ...rest);
}

/** Sets a global, for hosts and the console. */
export function setWindow(name: string, value: unknown): void {
  (globalThis as Record<string, unknown>)[name] = value;
}
