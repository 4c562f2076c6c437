import { expect, test, vi } from 'vitest';
import { log } from '../base/log';
import { Clock, STEP } from './Clock';
import { easing } from './easing';
import { inParts } from './inParts';
import { Later } from './Later';
import { Timers } from './Timers';
import { Tweens } from './Tweens';
import { UpdateList } from './UpdateList';

function world() {
  const timers = new Timers();
  const tweens = new Tweens();
  const later = new Later();
  const updates = new UpdateList();
  const clock = new Clock([timers, tweens, updates, later]);
  return { timers, tweens, updates, later, clock };
}

test.each([30, 60, 120, 144])('ten seconds at %i Hz are 600 steps', hertz => {
  const { clock } = world();
  for (let i = 0; i < 10 * hertz; i++) clock.frame(1000 / hertz);
  expect(clock.steps).toBe(600);
});

test('a frozen display catches up by at most 15 steps', () => {
  const { clock } = world();
  clock.frame(5000);
  expect(clock.steps).toBe(15);
});

test('a time limit that is set while the clock catches up after a sleep counts from the end of the catch-up', () => {
  const timeouts = new Timers();
  const timers = new Timers();
  const clock = new Clock([timers], undefined, timeouts);
  const onTimeout = vi.fn();
  timers.once(1000, clock, () => timeouts.once(10_000, clock, onTimeout));
  clock.tick(60_000);
  clock.tick(9900);
  expect(onTimeout).not.toHaveBeenCalled();
  clock.tick(100);
  expect(onTimeout).toHaveBeenCalledTimes(1);
});

test('starting a pair again restarts its time; other methods of the owner are other timers', () => {
  const { timers, clock } = world();
  const ran: string[] = [];
  const owner = { a: () => ran.push(`a ${Math.round(clock.now)}`), b: () => ran.push(`b ${Math.round(clock.now)}`) };
  timers.once(100, owner, owner.a);
  timers.once(100, owner, owner.b);
  clock.tick(50);
  timers.loop(100, owner, owner.a);
  clock.tick(250);
  expect(ran).toEqual(['b 100', 'a 150', 'a 250']);
});

test('a loop keeps its interval, and drops or makes up missed runs', () => {
  const { timers, clock } = world();
  const owner = { slow: 0, fast: 0, all: 0 };
  const slow = () => owner.slow++;
  const fast = () => owner.fast++;
  const all = () => owner.all++;
  timers.loop(25, owner, slow);
  timers.loop(5, owner, fast);
  timers.loop(5, owner, all, [], true);
  clock.tick(1000);
  expect(owner).toEqual({ slow: 40, fast: 60, all: 200 });
});

test('clearing in a callback reaches timers due in the same step; new ones wait', () => {
  const { timers, later, clock } = world();
  const ran: string[] = [];
  const owner = {};
  const second = () => ran.push('second');
  const started = () => ran.push('started');
  timers.once(10, {}, () => {
    timers.clearAll(owner);
    later.clearAll(owner);
    timers.once(0, {}, started);
  });
  timers.once(10, owner, second);
  later.call(owner, second);
  clock.tick(STEP);
  expect(ran).toEqual([]);
  clock.tick(STEP);
  expect(ran).toEqual(['started']);
});

test('a deferred call runs once with the latest arguments; requested while it runs, it runs again later', () => {
  const { later, clock } = world();
  const ran: number[] = [];
  const owner = {};
  const again = () => ran.push(9);
  const note = (n: number) => {
    ran.push(n);
    later.call(owner, again);
  };
  later.call(owner, note, [1]);
  later.call(owner, note, [2]);
  clock.tick(STEP);
  expect(ran).toEqual([2]);
  clock.tick(STEP);
  expect(ran).toEqual([2, 9]);
});

test('a deferred call that throws does not stop the others', () => {
  const { later, clock } = world();
  const logError = vi.spyOn(log, 'error').mockImplementation(() => {});
  const ran = vi.fn();
  later.call({}, () => {
    throw new Error('a fault of the game');
  });
  later.call({}, ran);
  clock.tick(STEP);
  expect([ran.mock.calls.length, logError.mock.calls.length]).toEqual([1, 1]);
  logError.mockRestore();
});

type Start = (into: ReturnType<typeof world>, run: () => void) => void;

test.each<[string, Start]>([
  ['timer', ({ timers }, run) => timers.frameLoop(1, {}, run)],
  ['tween', ({ tweens }, run) => tweens.to({ x: 0 }, { x: 1 }, 1000, { update: run })],
  ['script', ({ updates }, run) => updates.add({ step: run })],
])('a %s that throws in every step is logged once, and stops nothing else', (_, start) => {
  const time = world();
  const logged = vi.spyOn(log, 'error').mockImplementation(() => {});
  const neighbour = vi.fn();
  const laterPhase = vi.fn();
  start(time, () => {
    throw new Error('a fault of the game');
  });
  start(time, neighbour);
  time.later.call({}, laterPhase);
  time.clock.tick(3 * STEP);
  expect([neighbour, laterPhase, logged].map(({ mock }) => mock.calls.length)).toEqual([3, 1, 1]);
  logged.mockRestore();
});

test('two tweens on one property both finish, the newer decides; the end is exact', () => {
  const { tweens, clock } = world();
  const target = { y: 0 };
  const done: string[] = [];
  tweens.to(target, { y: 100 }, 200, { done: () => done.push('old') });
  tweens.to(target, { y: -7.3 }, 300, { ease: easing.back.out, done: () => done.push('new') });
  clock.tick(250);
  expect(target.y).not.toBe(100);
  clock.tick(100);
  expect([target.y, done]).toEqual([-7.3, ['old', 'new']]);
});

test('a delayed tween reads its start when it begins; without time it ends inside the call', () => {
  const { tweens, clock } = world();
  const target = { x: 0 };
  tweens.to(target, { x: 10 }, 100, { delay: 100 });
  target.x = 8;
  clock.tick(150);
  expect(target.x).toBeCloseTo(9);
  tweens.clearAll(target);
  clock.tick(500);
  expect(target.x).toBeCloseTo(9);
  tweens.to(target, { x: 1 }, 0, { done: () => (target.x = 2) });
  expect(target.x).toBe(2);
});

test('every easing runs from start to end', () => {
  for (const [name, ease] of Object.entries(easing))
    for (const form of typeof ease === 'function' ? [ease] : Object.values(ease)) {
      expect([form(0, 5, 10, 300), name]).toEqual([expect.closeTo(5), name]);
      expect([form(300, 5, 10, 300), name]).toEqual([expect.closeTo(15), name]);
    }
});

test('long work is spread over frames, also where a late frame makes up many steps', () => {
  const done: number[] = [];
  function* work(): Generator<number, void> {
    for (let i = 1; i <= 5; i++) {
      done.push(i);
      yield 10;
    }
  }
  const frame = new Later();
  const clock = new Clock([], frame);
  inParts(work(), 20, frame);
  const frames = [0, 10, 10, 10].map(steps => {
    if (steps) clock.frame(steps * STEP);
    return done.length;
  });
  expect(frames).toEqual([2, 4, 5, 5]);
});
