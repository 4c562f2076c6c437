/** One measurement: the client's figure beside that of a reference, taken in the same run. */
export interface Row {
  what: string;
  ours: number;
  /** Absent where there is nothing to compare with. */
  reference?: number;
  unit: string;
  /** The limit for `ours`: a multiple of the reference, as for all times, or an absolute value. */
  limit: { times: number } | { most: number };
}

export const misses = ({ ours, reference = 0, limit }: Row): boolean =>
  'times' in limit ? ours > reference * limit.times : ours > limit.most;

/** Times depend on the machine and its load. Sizes and counts do not. */
export const isTime = ({ unit }: Row): boolean => unit === 'ms';

export const median = (values: readonly number[]): number => [...values].sort((a, b) => a - b)[values.length >> 1];

/** Milliseconds that something takes. */
export function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Times two functions alternately, so that both see the same load, and returns the median time of each. */
export function compare(turns: number, ours: () => void, reference: () => void): [ours: number, reference: number] {
  const times = Array.from({ length: turns }, () => [time(ours), time(reference)]);
  return [median(times.map(([mine]) => mine)), median(times.map(([, others]) => others))];
}
