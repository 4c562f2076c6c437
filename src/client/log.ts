import { bridge } from '#adapter/nativeRuntime';
import { GameConst } from './GameConst';

/** The launcher's logs are silent outside debug builds. Every line also goes to a native shell's log. */
export function debug(message: unknown, ...values: unknown[]): void {
  write('log', message, values);
}

export function sayError(message: unknown, ...values: unknown[]): void {
  write('error', message, values);
}

function write(level: 'log' | 'error', message: unknown, values: unknown[]): void {
  if (!GameConst.DEBUG) return;
  console[level](message, ...values);
  logToShell(message, ...values);
}

/** A native shell has a log of its own. */
export function logToShell(...line: unknown[]): void {
  if (bridge.shell) bridge.call('debugLog', line.map(String).join(','));
}
