// Times are seconds since the epoch. Days begin at this machine's midnight, as the client's begin at the device's.

import { DAY, HOUR, MINUTE } from '#enums/time';

export { DAY, HOUR, MINUTE };

const WEEKDAYS = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'];
const UNITS: Record<string, number> = { s: 1, m: MINUTE, h: HOUR, d: DAY };

/** A time that recurs every day, or every week if it has a weekday (0 is Monday). */
export interface Recurring {
  weekday?: number;
  hour: number;
  minute: number;
}

/** A local day. Every second the features ask for the same times in the same few days, and each `Date` is slow to make. */
class Day {
  private static latest: readonly Day[] = [];

  readonly weekday: number;
  readonly dayOfMonth: number;
  private readonly year: number;
  private readonly month: number;
  private readonly start: number;
  private readonly end: number;
  /** Times that were asked for, by their minutes since the day's start. */
  private readonly known = new Map<number, number>();

  private constructor(time: number) {
    const date = new Date(time * 1000);
    this.weekday = (date.getDay() + 6) % 7;
    this.dayOfMonth = date.getDate();
    this.year = date.getFullYear();
    this.month = date.getMonth();
    this.start = this.at(0);
    this.end = this.at(1);
  }

  static of(time: number): Day {
    const found = Day.latest.find(day => day.start <= time && time < day.end);
    if (found) return found;
    const day = new Day(time);
    Day.latest = [day, ...Day.latest.slice(0, 7)];
    return day;
  }

  at(daysLater: number, hour = 0, minute = 0): number {
    const key = (daysLater * 24 + hour) * 60 + minute;
    const known = this.known.get(key);
    if (known !== undefined) return known;
    const time = new Date(this.year, this.month, this.dayOfMonth + daysLater, hour, minute).getTime() / 1000;
    this.known.set(key, time);
    return time;
  }
}

const localTime = (time: number, daysLater: number, hour?: number, minute?: number): number =>
  Day.of(time).at(daysLater, hour, minute);

/** 0 is Monday, 6 is Sunday. */
export const weekdayOf = (time: number): number => Day.of(time).weekday;

/** `startOfDay(now, 1)` is the next midnight. */
export const startOfDay = (time: number, daysLater = 0): number => localTime(time, daysLater);

export const isSameDay = (a: number, b: number): boolean => startOfDay(a) === startOfDay(b);

/** Weeks begin on Monday. */
export const startOfWeek = (time: number, weeksLater = 0): number => localTime(time, weeksLater * 7 - weekdayOf(time));

export const startOfMonth = (time: number): number => localTime(time, 1 - Day.of(time).dayOfMonth);

/** The number of midnights between two times. */
export const daysBetween = (from: number, to: number): number => Math.round((startOfDay(to) - startOfDay(from)) / DAY);

/** Whether a multiple of `seconds` lies in the time since the last tick: for what happens every so often. */
export const hasPassed = (seconds: number, now: number, before: number): boolean =>
  Math.floor(now / seconds) > Math.floor(before / seconds);

/** Reads "20:00" or "sat 20:00". */
export function parseRecurring(text: string): Recurring | null {
  const [, day, hour, minute] = /^(?:([a-z]{3}) )?([01]?\d|2[0-3]):([0-5]\d)$/.exec(text) ?? [];
  if (!hour || (day && !WEEKDAYS.includes(day))) return null;
  return { weekday: day ? WEEKDAYS.indexOf(day) : undefined, hour: Number(hour), minute: Number(minute) };
}

/** When it falls in the day or week of `time`, or so many days or weeks later. */
export const occurrence = ({ weekday, hour, minute }: Recurring, time: number, later = 0): number =>
  localTime(time, weekday === undefined ? later : later * 7 + weekday - weekdayOf(time), hour, minute);

/** Reads the next "20:00" or "sat 20:00", a step such as "+90m" (s, m, h, d), or "2030-05-01 20:00". */
export function parseTime(input: string, now: number): number | null {
  const text = input.trim().toLowerCase().replace(/\s+/g, ' ');
  const recurring = parseRecurring(text);
  if (recurring) return occurrence(recurring, now, occurrence(recurring, now) < now ? 1 : 0);
  const step = /^\+(\d{1,6})([smhd])$/.exec(text);
  if (step) return now + Number(step[1]) * UNITS[step[2]];
  if (!/^\d{4}-\d\d-\d\d \d\d:\d\d$/.test(text)) return null;
  return new Date(text.replace(' ', 'T')).getTime() / 1000 || null;
}
