/** One measurement: the client's figure beside that of a reference, taken in the same run. */
export interface Row {
  what: string;
  ours: number;
  reference: number;
  unit: string;
  /** What `ours` may be: so many times the reference, or so much at all. */
  limit: { times: number } | { most: number };
}

export const misses = ({ ours, reference, limit }: Row): boolean =>
  'times' in limit ? ours > reference * limit.times : ours > limit.most;

/** The middle of several measurements: single ones are at the mercy of the machine. */
export const median = (values: readonly number[]): number => [...values].sort((a, b) => a - b)[values.length >> 1];

/** Milliseconds that something takes. */
export function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Measures two things in turns, so that both meet the same machine, and gives the middle of each. */
export function compare(turns: number, ours: () => void, reference: () => void): [ours: number, reference: number] {
  const mine: number[] = [];
  const others: number[] = [];
  for (let turn = 0; turn < turns; turn++) {
    mine.push(time(ours));
    others.push(time(reference));
  }
  return [median(mine), median(others)];
}
