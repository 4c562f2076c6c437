import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../../Server';
import { Refusal } from '../../tables/errors';
import { TestClient } from '../TestClient';
import { daysBetween, parseTime, startOfDay } from './calendar';
import { keepDaily, shareWeekly } from './periodic';
import { Schedule } from './Schedule';

// Summer time ends here on Sunday, 27 October 2030.
vi.stubEnv('TZ', 'Europe/Berlin');
const on = (day: number, time: string): number => new Date(`2030-10-${day}T${time}`).getTime() / 1000;
const SATURDAY_NOON = on(26, '12:00');

test.each([
  ['20:00', on(26, '20:00')],
  ['9:30', on(27, '09:30')],
  ['Sat  20:00', on(26, '20:00')],
  ['mon 00:00', on(28, '00:00')],
  ['+90m', on(26, '13:30')],
  ['2030-10-30 08:15', on(30, '08:15')],
  ...['', 'sat', 'may 20:00', '24:00', '-3h', '2030-13-01 08:00'].map(text => [text, null] as [string, null]),
])('on Saturday noon "%s" is %s', (text, time) => {
  expect(parseTime(text, SATURDAY_NOON)).toBe(time);
});

test('the day on which summer time ends is one day of 25 hours', () => {
  const sunday = on(27, '00:00');
  expect(startOfDay(sunday, 1) - sunday).toBe(25 * 3600);
  expect([daysBetween(sunday, on(27, '23:59')), daysBetween(sunday, on(28, '00:00'))]).toEqual([0, 1]);
});

describe('a schedule', () => {
  const war = new Schedule({ 'tue 10:00': 'signUp', 'sat 20:00': 'fight', 'sat 22:00': 'results' });
  const season = on(22, '10:00');

  test.each([
    [season, { name: 'signUp', begins: season, ends: on(26, '20:00') }],
    [on(26, '21:59'), { name: 'fight', begins: on(26, '20:00'), ends: on(26, '22:00') }],
    [on(28, '08:00'), { name: 'results', begins: on(26, '22:00'), ends: on(29, '10:00') }],
  ])('knows its phase at %i', (now, phase) => {
    expect(war.at(now)).toEqual({ ...phase, season });
  });

  test('lists each phase that a clock jump has passed once', () => {
    const names = (from: number, to: number) => war.begun(from, to).map(({ name }) => name);
    expect(names(SATURDAY_NOON, on(29, '10:00'))).toEqual(['fight', 'results', 'signUp']);
    expect(names(on(29, '10:00'), on(29, '10:01'))).toEqual([]);
  });

  test('may be daily', () => {
    const boss = new Schedule({ '12:00': 'open', '14:00': 'closed' });
    expect(boss.next('open', SATURDAY_NOON)).toMatchObject({ begins: on(27, '12:00'), ends: on(27, '14:00') });
  });

  test.each([['noon'], ['14:00', '12:00'], ['12:00', 'sat 14:00']])('refuses the starts %s, %s', (...starts) => {
    expect(() => new Schedule(Object.fromEntries(starts.map((text, i) => [text, i])))).toThrow();
  });
});

describe('the clock', () => {
  const triesOf = keepDaily<{ left: number }>('testTries', (_, before) => ({ left: 2 + (before?.left ?? 0) }));
  const scoresOf = shareWeekly('testScores', () => ({ best: 0 }));
  let server: Server;
  beforeEach(async () => {
    server = await Server.start({ isTest: true });
    server.game.moveClock('sat 12:00');
  });
  afterEach(() => server.stop());

  test('can only be moved forward from the console, and pushes the new time to clients', async () => {
    const client = await TestClient.enter(server, 'ann');
    const say = (chatData: string) => client.ask(ProtoDef.onChatGroup, { type: 2, chatData, rids: [] });
    const noon = server.game.now;
    expect(await say('@time 2020-01-01 10:00')).toEqual({ error: Refusal.BadRequest });
    client.received = [];
    client.send(client.frame(ProtoDef.onChatGroup, { type: 2, chatData: '@time sat 20:00', rids: [] }));
    const { time } = (await client.next(ProtoDef.onHeartbeat)).body;
    expect(Math.round((time / 1000 - noon) / 60)).toBe(8 * 60);
  });

  test("goes on when the machine's is set back or right again, and waits for it once nobody plays", async () => {
    const { game } = server;
    const client = await TestClient.enter(server, 'ann');
    const start = Date.now();
    const machine = vi.spyOn(Date, 'now').mockReturnValue(start);
    game.tick();
    const { now } = game;
    const passedAt = (seconds: number) => {
      machine.mockReturnValue(start + seconds * 1000);
      game.tick();
      return game.now - now;
    };
    const played = [-3600, -3570, 40, -3600].map(passedAt);
    game.drop();
    await client.closed;
    const alone = [-3000, 39, 600].map(passedAt);
    const moved = [passedAt(-3600), game.moveClock('+1h'), game.now - now, passedAt(600)];
    machine.mockRestore();
    expect([played, alone, moved]).toEqual([
      [0, 30, 40, 40],
      [40, 40, 600],
      [600, true, 4200, 4200],
    ]);
  });

  test('resets daily state at midnight and weekly state on Monday', async () => {
    await TestClient.enter(server, 'ann');
    const { game } = server;
    const player = game.everybody().find(({ connection }) => connection)!;
    triesOf(player).left--;
    scoresOf(game).best = 9;
    const after = (time: string) => game.moveClock(time) && [triesOf(player).left, scoresOf(game).best];
    expect(['23:59', '00:00', 'mon 00:00'].map(after)).toEqual([
      [1, 9],
      [3, 9],
      [5, 0],
    ]);
  });
});
