import { afterEach, expect } from 'vitest';
import { readTestTrace } from '../../build/trace';

/** What client and server have logged as errors, and no test has taken yet. */
let logged: string[] = [];

/** The stand-in atlases are empty, so picture fonts miss every letter. */
const MISSING_LETTER = /^缺失\w+类型图片/;

/** The client logs the end of every connection as an error, also of one that it closes itself. */
export const CONNECTION_ENDED = /^on(Connected)?(Close|Error)\b/;

const describe = (part: unknown): string => (part instanceof Error ? (part.stack ?? part.message) : String(part));

/** Not a spy: a test's `vi.restoreAllMocks()` would remove it, and errors would pass unnoticed from then on. */
export function recordErrors(): void {
  console.error = (...parts) => {
    const line = parts.map(describe).join(' ');
    if (!MISSING_LETTER.test(line)) logged.push(line);
  };
}

/** Removes the logged errors that match, or all, and returns them. */
export function takeErrors(pattern = /^/): string[] {
  const taken = logged.filter(line => pattern.test(line));
  logged = logged.filter(line => !pattern.test(line));
  return taken;
}

/** Call it after causing an error on purpose. Fails if no such error was logged. */
export function expectError(pattern: RegExp): void {
  expect(takeErrors(pattern), `errors that match ${pattern}`).not.toEqual([]);
}

afterEach(() => expect(takeErrors().map(readTestTrace), 'unexpected errors in the log').toEqual([]));
