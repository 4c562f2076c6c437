import { occurrence, parseRecurring, type Recurring } from './calendar';

/** One run of a phase. Times are in seconds. */
export interface Phase<Name> {
  name: Name;
  begins: number;
  ends: number;
  /** When the schedule's first phase last began: the same for all phases of one season. */
  season: number;
}

/**
 * Phases that repeat every day or every week. Each lasts until the next one begins, the last one until the first:
 * `new Schedule({ 'mon 00:00': 'signUp', 'sat 20:00': 'fight', 'sat 22:00': 'results' })`.
 */
export class Schedule<const Name extends string | number> {
  private readonly starts: { name: Name; time: Recurring }[];

  /** In the order of the day, or of the week from Monday. Either all starts name a weekday or none does. */
  constructor(starts: Readonly<Record<string, Name>>) {
    this.starts = Object.entries(starts).map(([text, name]) => {
      const time = parseRecurring(text);
      if (!time) throw new Error(`"${text}" is no time such as "20:00" or "sat 20:00"`);
      return { name, time };
    });
    const times = this.starts.map(({ time }) => occurrence(time, 0));
    const kinds = new Set(this.starts.map(({ time }) => time.weekday === undefined));
    if (kinds.size !== 1 || times.some((time, i) => time <= times[i - 1]))
      throw new Error(`a schedule is daily or weekly, and in order: ${Object.keys(starts).join(', ')}`);
  }

  /** The phase that runs at a time. */
  at(now: number): Phase<Name> {
    const first = this.starts[0].time;
    const shift = occurrence(first, now) > now ? -1 : 0;
    const times = [...this.starts.map(({ time }) => occurrence(time, now, shift)), occurrence(first, now, shift + 1)];
    const index = times.findIndex(time => time > now) - 1;
    return { name: this.starts[index].name, begins: times[index], ends: times[index + 1], season: times[0] };
  }

  /** The first run of a phase that begins after `now`. */
  next(name: Name, now: number): Phase<Name> {
    let phase = this.at(this.at(now).ends);
    while (phase.name !== name) phase = this.at(phase.ends);
    return phase;
  }

  /** The phases that began after `before`, up to `now`, in order. For `tick`: a moved clock may skip several. */
  begun(before: number, now: number): Phase<Name>[] {
    const phases: Phase<Name>[] = [];
    for (let time = this.at(before).ends; time <= now; time = this.at(time).ends) phases.push(this.at(time));
    return phases;
  }
}
