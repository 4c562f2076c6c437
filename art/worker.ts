import { JOBS } from './jobs';
import type { Order, Result } from './Workers';

// Ctrl+C reaches this process, too, but the one that has started it ends it.
process.on('SIGINT', () => {});

/** A process that does one job after the other. It ends with the process that has started it. */
process.on('message', async ({ job, args }: Order) => {
  const work = JOBS[job] as (...args: unknown[]) => unknown;
  const result: Result = await Promise.resolve(args)
    .then(all => work(...all))
    .then(
      made => ({ made }),
      fault => ({ fault }),
    );
  // Without a callback it would throw when that process was killed.
  process.send!(result, () => {});
});
