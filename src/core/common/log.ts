import { GameConst } from '#client/GameConst';
import { NativeHelper } from '#client/native/NativeHelper';

/** The debug log: silent outside debug builds. In a native shell every line also goes to the shell's log. */
export function alog(first: unknown, ...rest: unknown[]): void {
  if (!GameConst.DEBUG) return;
  console.log(first, ...rest);
  tellShell(first, rest);
}

/** The error log: always written. */
export function sayError(first: unknown, ...rest: unknown[]): void {
  console.error(first, ...rest);
  tellShell(first, rest);
}

function tellShell(first: unknown, rest: unknown[]): void {
  if (GameConst.isNative) NativeHelper.debugLog([first, ...rest].map(String).join(','));
}

/** Publishes a value as a program-wide global, for hosts and the console. */
export function setWindow(name: string, value: unknown): void {
  (globalThis as Record<string, unknown>)[name] = value;
}
