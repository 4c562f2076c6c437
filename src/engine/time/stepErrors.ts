import { log } from '../base/log';

const MAX_REMEMBERED = 100;

const reported = new Set<string>();

/**
 * Logs an error that a timer, tween or script threw during a step. The step goes on with the next one.
 * An error that comes again from the same place is logged once, not sixty times a second.
 */
export function reportStepError(source: string, reason: unknown): void {
  const place = reason instanceof Error ? reason.stack?.split('\n', 2).join() : '';
  const key = `${source} ${String(reason)} ${place}`;
  if (reported.has(key)) return;
  if (reported.size >= MAX_REMEMBERED) reported.clear();
  reported.add(key);
  log.error(`${source} failed`, reason);
}
