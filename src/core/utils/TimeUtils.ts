import { DAY, HOUR, MINUTE, WEEKDAYS } from '#enums/time';
import { L } from '../config/L';

const TEXT_DAYS = 1170019;

/** A run of one letter takes the plain number, a longer run a leading zero. */
const fill = (run: string, value: number): string => (run.length > 1 ? String(value).padStart(2, '0') : String(value));

/** Puts the values into the first run of each letter, in the order given. */
function fillPattern(pattern: string, values: readonly (readonly [RegExp, number])[]): string {
  return values.reduce((text, [letters, value]) => text.replace(letters, run => fill(run, value)), pattern);
}

const midnight = (date: Date, daysAhead = 0): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysAhead);
const seconds = (date: Date): number => Math.floor(date.getTime() / 1000);

/** The server's time, and all time formatting. Days begin at the device's midnight. */
export class TimeUtils {
  /** The server's time at the last sync and the device's time at that moment, in milliseconds. */
  static ServerTime = 0;
  static ServerTimeStamp = 0;

  static sync(serverTime: number): void {
    TimeUtils.ServerTime = serverTime;
    TimeUtils.ServerTimeStamp = Date.now();
  }

  static getServerTimeMill(): number {
    return TimeUtils.ServerTime + Date.now() - TimeUtils.ServerTimeStamp;
  }

  static getServerTime(): number {
    return Math.floor(TimeUtils.getServerTimeMill() / 1000);
  }

  /** The server's date as the number yyyyMMdd, the key of all daily counters. */
  static getServerTimeYmd(): number {
    return Number(TimeUtils.dateFormat('yyyyMMdd', TimeUtils.getServerTime()));
  }

  static getServerTimeYmd2(): string {
    return TimeUtils.dateFormat('yyyyMMdd-hh:mm:ss', TimeUtils.getServerTime());
  }
  static getServerTimeYmd3(): string {
    return TimeUtils.dateFormat('yyyy-MM-dd hh:mm:ss', TimeUtils.getServerTime());
  }
  static getServerTimeYmd4(): string {
    return TimeUtils.dateFormat('yyyy-MM-dd', TimeUtils.getServerTime());
  }

  private static today(): Date {
    return midnight(new Date(TimeUtils.getServerTimeMill()));
  }

  /** The next midnight, by the calendar: the days on which summer time begins and ends have 23 and 25 hours. */
  static getZeroClock(): number {
    return seconds(midnight(TimeUtils.today(), 1));
  }

  /** The next Monday's midnight; on a Monday a week ahead. */
  static getNextWeekClock(): number {
    const today = TimeUtils.today();
    return seconds(midnight(today, 8 - (today.getDay() || 7)));
  }

  /** The midnight at which the next month begins. */
  static getNextMonthClock(): number {
    const today = TimeUtils.today();
    return seconds(new Date(today.getFullYear(), today.getMonth() + 1));
  }

  static isSameDay(time: number): boolean {
    return TimeUtils.isSameDay2(time, TimeUtils.getServerTime());
  }

  static isSameDay2(a: number, b: number): boolean {
    return midnight(new Date(a * 1000)).getTime() === midnight(new Date(b * 1000)).getTime();
  }

  static dateFormat(pattern: string, time: number): string {
    const date = new Date(time * 1000);
    const year = String(date.getFullYear());
    return fillPattern(
      pattern.replace(/y+/, run => year.slice(-run.length)),
      [
        [/M+/, date.getMonth() + 1],
        [/d+/, date.getDate()],
        [/h+/, date.getHours()],
        [/m+/, date.getMinutes()],
        [/s+/, date.getSeconds()],
        [/q+/, Math.floor(date.getMonth() / 3) + 1],
        [/S/, date.getMilliseconds()],
      ],
    );
  }

  /** A duration in a pattern; units that the pattern lacks go into the next smaller one. */
  static diffTimeFormat(pattern: string, duration: number): string {
    const days = Math.trunc(duration / DAY);
    let hours = Math.trunc((duration % DAY) / HOUR);
    let minutes = Math.trunc((duration % HOUR) / MINUTE);
    if (!pattern.includes('d')) hours += days * 24;
    if (!pattern.includes('h')) minutes += hours * 60;
    return fillPattern(pattern, [
      [/d+/, days],
      [/h+/, hours],
      [/m+/, minutes],
      [/s+/, Math.trunc(duration % MINUTE)],
    ]);
  }

  static format(duration: number): string {
    return TimeUtils.diffTimeFormat('hh:mm:ss', duration);
  }

  /** As `format`, with the days in front when there is more than one left. */
  static formatLeft(duration: number): string {
    return TimeUtils.diffTimeFormat(duration > DAY ? 'dd天hh:mm:ss' : 'hh:mm:ss', duration);
  }

  static format2(duration: number, withSeconds = false, secondsWithDays = true, day = L.getLan(TEXT_DAYS)): string {
    const days = Math.trunc(duration / DAY);
    if (!days) return TimeUtils.diffTimeFormat(withSeconds ? 'hh:mm:ss' : 'hh:mm', duration);
    return `${days}${day} ${TimeUtils.diffTimeFormat(withSeconds && secondsWithDays ? 'hh:mm:ss' : 'hh:mm', duration % DAY)}`;
  }

  static format4(duration: number, day = L.getLan(TEXT_DAYS)): string {
    return `${Math.trunc(duration / DAY)}${day} ${TimeUtils.diffTimeFormat('hh', duration % DAY)}`;
  }

  /** Hours and minutes in words, minutes rounded up. */
  static format3(duration: number): string {
    if (duration < 0) return '';
    const hours = Math.trunc(duration / HOUR);
    const minutes = Math.ceil((duration % HOUR) / MINUTE);
    return (hours ? `${hours}小时` : '') + (minutes ? `${minutes}分` : '');
  }

  static formatDate(time: number): string {
    return TimeUtils.dateFormat('yyyy-M-d', time);
  }
  static formatDateAll(time: number): string {
    return TimeUtils.dateFormat('yyyy-M-d hh:mm:ss', time);
  }

  static getTimeBefore(age: number): string {
    if (age < MINUTE) return '1分钟以内';
    if (age < HOUR) return `${Math.trunc(age / MINUTE)}分钟前`;
    if (age < DAY) return `${Math.trunc(age / HOUR)}小时前`;
    return `${Math.trunc(age / DAY)}天前`;
  }

  /** Reads a schedule: "second minute hour day month weekdays". */
  static getTimeByStrValue(schedule: string): { second: number; minute: number; hour: number; week: string[] | null } {
    const [second, minute, hour, , , week] = schedule.split(' ');
    return { second: Number(second), minute: Number(minute), hour: Number(hour), week: week ? week.split(',') : null };
  }

  /** When a schedule comes due, today or on a coming day, in milliseconds. Its first weekday decides the day. */
  static getTimeStamp2Cron(schedule: string): number {
    const { second, minute, hour, week } = TimeUtils.getTimeByStrValue(schedule);
    const now = new Date(TimeUtils.getServerTimeMill());
    const anyDay = !week || week[0] === '*' || week[0] === '?' || week.includes(WEEKDAYS[now.getDay()]);
    const ahead = anyDay ? 0 : (WEEKDAYS.indexOf(week[0]) - now.getDay() + 7) % 7 || 7;
    return new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead, hour, minute, second).getTime();
  }
}
