import { afterEach, expect, test, vi } from 'vitest';
import { TimeUtils as T } from './TimeUtils';

const at = (text: string): number => new Date(text).getTime();
const serverSays = (text: string): void => T.sync(at(text));

afterEach(() => vi.useRealTimers());

test("between two replies the server clock advances with the device's clock", () => {
  vi.useFakeTimers({ now: 5_000_000 });
  T.sync(1_700_000_000_000);
  vi.setSystemTime(5_002_900);
  expect(T.getServerTime()).toBe(1_700_000_002);
});

test.each<[string, unknown]>([
  [T.format(90061), '25:01:01'],
  [T.format2(90061, false, true, '天'), '1天 01:01'],
  [T.format2(90061, true, true, '天'), '1天 01:01:01'],
  [T.format2(90061, true, false, '天'), '1天 01:01'],
  [T.format2(3661, false, true, '天'), '01:01'],
  [T.format2(3661, true, true, '天'), '01:01:01'],
  [T.format2(0, false, true, '天'), '00:00'],
  [T.format4(3 * 86400 + 5 * 3600, '天'), '3天 05'],
  [T.diffTimeFormat('dd天hh:mm:ss', 90061), '01天01:01:01'],
  [T.diffTimeFormat('d天hh:mm', 90061), '1天01:01'],
  [T.diffTimeFormat('mm:ss', 3725), '62:05'],
  [T.diffTimeFormat('hh:mm:ss', 360000), '100:00:00'],
  [T.format3(3599), '60分'],
  [T.format3(3600), '1小时'],
  [T.format3(3661), '1小时2分'],
  [T.format3(0), ''],
  [T.format3(-5), ''],
  [T.getTimeBefore(59), '1分钟以内'],
  [T.getTimeBefore(60), '1分钟前'],
  [T.getTimeBefore(86399), '23小时前'],
  [T.getTimeBefore(86400), '1天前'],
  [T.dateFormat('yyyy-MM-dd hh:mm:ss', at('2024-01-05T09:05:07') / 1000), '2024-01-05 09:05:07'],
  [T.dateFormat('MM月dd日-hh:mm', at('2024-01-05T09:05:07') / 1000), '01月05日-09:05'],
  [T.formatDate(at('2024-01-05T09:05:07') / 1000), '2024-1-5'],
  [T.formatDateAll(at('2024-01-05T09:05:07') / 1000), '2024-1-5 09:05:07'],
])('%s is %s', (made, wanted) => expect(made).toBe(wanted));

test.each([
  ['2024-02-04T12:00:00', 'getNextWeekClock', '2024-02-05T00:00:00'],
  ['2024-02-05T12:00:00', 'getNextWeekClock', '2024-02-12T00:00:00'],
  ['2024-12-31T23:59:59', 'getZeroClock', '2025-01-01T00:00:00'],
  ['2024-01-31T12:00:00', 'getNextMonthClock', '2024-02-01T00:00:00'],
  ['2024-12-31T12:00:00', 'getNextMonthClock', '2025-01-01T00:00:00'],
] as const)('on %s, %s is %s', (now, clock, wanted) => {
  serverSays(now);
  expect(T[clock]()).toBe(at(wanted) / 1000);
});

test.each([
  ['2024-02-06T12:00:00', '0 30 20 ? * MON,WED', '2024-02-12T20:30:00'],
  ['2024-02-05T21:00:00', '0 30 20 ? * MON,WED', '2024-02-05T20:30:00'],
  ['2024-02-05T21:00:00', '0 0 5 * * ?', '2024-02-05T05:00:00'],
])('on %s the schedule %s comes due at %s', (now, schedule, wanted) => {
  serverSays(now);
  expect(T.getTimeStamp2Cron(schedule)).toBe(at(wanted));
});

test.each([
  ['ends', '2024-10-27T23:30:00', '2024-10-28T00:00:00'],
  ['begins', '2024-03-31T12:00:00', '2024-04-01T00:00:00'],
])('on the Sunday on which summer time %s, day and week end at the calendar midnight', (_, now, monday) => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  serverSays(now);
  expect([T.getZeroClock(), T.getNextWeekClock()]).toEqual([at(monday) / 1000, at(monday) / 1000]);
  vi.unstubAllEnvs();
});
