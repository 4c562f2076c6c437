import { constants, setPriority } from 'node:os';
import { JOBS, type Order } from './jobs';
import type { Result } from './Workers';

// Ctrl+C and a closed terminal reach this process, too, but the one that has started it ends it.
for (const signal of ['SIGINT', 'SIGHUP']) process.on(signal, () => {});

// Browser, server and bundler come first.
setPriority(constants.priority.PRIORITY_BELOW_NORMAL);

/** A process that does one job after the other. It ends with the process that has started it. */
process.on('message', async ({ job, args }: Order) => {
  const work = JOBS[job] as (...args: unknown[]) => unknown;
  const result: Result = await Promise.resolve(args)
    .then(all => work(...all))
    .then(
      made => ({ made }),
      fault => ({ fault, name: fault.name }),
    );
  // Without a callback it would throw when that process was killed.
  process.send!(result, () => {});
});
