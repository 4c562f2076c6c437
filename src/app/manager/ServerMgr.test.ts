import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LoginModel } from '#app/model/LoginModel';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock } from '#engine';
import { DAY, HOUR } from '#enums/time';
import { ServerMgr } from './ServerMgr';

const EVENING = new Date(2027, 0, 6, 22).getTime();
const MIDNIGHT = EVENING + 2 * HOUR * 1000;

const newDay = vi.spyOn(ServerMgr, 'zeroResetData').mockReturnValue();

/** The server's time by the device's date, which players can change. */
function passTo(time: number): number {
  vi.setSystemTime(time);
  clock.tick(1000);
  return newDay.mock.calls.length;
}

beforeEach(() => {
  vi.useFakeTimers({ now: EVENING, toFake: ['Date'] });
  newDay.mockClear();
  TimeUtils.sync(EVENING);
  Object.assign(ServerMgr, { lastTime: 0 });
  ServerMgr.startZeroResetTimer();
  passTo(EVENING);
});
afterEach(() => vi.useRealTimers());

test("midnight is not missed after the device's date was set forward and back", () => {
  passTo(EVENING + 3 * DAY * 1000);
  vi.setSystemTime(EVENING);
  LoginModel.onHeartbeat({ time: EVENING });
  newDay.mockClear();
  expect([passTo(MIDNIGHT - 1), passTo(MIDNIGHT)]).toEqual([0, 1]);
});

test('midnight is not missed after a journey to another time zone', () => {
  Object.assign(ServerMgr, { lastTime: 0 });
  vi.stubEnv('TZ', 'America/New_York');
  passTo(EVENING);
  vi.unstubAllEnvs();
  LoginModel.onHeartbeat({ time: EVENING });
  expect([passTo(MIDNIGHT - 1), passTo(MIDNIGHT)]).toEqual([0, 1]);
});

test('a reply that was longer on its way than the last one brings no second midnight', () => {
  expect(passTo(MIDNIGHT)).toBe(1);
  LoginModel.onHeartbeat({ time: MIDNIGHT - 500 });
  expect(passTo(MIDNIGHT + 1000)).toBe(1);
});
