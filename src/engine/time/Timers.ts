import { call, type Method } from '../base/Handler';
import { getOrCreate } from '../base/maps';
import { EPSILON } from './Clock';
import { reportStepError } from './stepErrors';

interface Timer {
  readonly owner: object;
  readonly method: Method;
  readonly args: readonly unknown[];
  /** Milliseconds, or steps where `inFrames`. */
  readonly period: number;
  readonly inFrames: boolean;
  readonly loop: boolean;
  readonly catchUp: boolean;
  due: number;
  dead: boolean;
}

/**
 * Timers keyed by (owner, method): starting a pair again, of whatever kind, replaces the pending one.
 * A timer started inside a callback never runs in the same step.
 */
export class Timers {
  private list: Timer[] = [];
  private readonly byOwner = new Map<object, Map<Method, Timer>>();
  private now = 0;
  private frame = 0;

  once(ms: number, owner: object, method: Method, args: readonly unknown[] = []): void {
    this.start(ms, owner, method, args, false, false);
  }

  /** Repeats without drift, at most once a step. Missed runs are dropped unless `catchUp` is set. */
  loop(ms: number, owner: object, method: Method, args: readonly unknown[] = [], catchUp = false): void {
    this.start(ms, owner, method, args, true, false, catchUp);
  }

  frameOnce(frames: number, owner: object, method: Method, args: readonly unknown[] = []): void {
    this.start(frames, owner, method, args, false, true);
  }

  frameLoop(frames: number, owner: object, method: Method, args: readonly unknown[] = []): void {
    this.start(frames, owner, method, args, true, true);
  }

  has(owner: object, method: Method): boolean {
    return this.byOwner.get(owner)?.has(method) ?? false;
  }

  clear(owner: object, method: Method): void {
    const timer = this.byOwner.get(owner)?.get(method);
    if (timer) this.remove(timer);
  }

  clearAll(owner: object): void {
    for (const timer of [...(this.byOwner.get(owner)?.values() ?? [])]) this.remove(timer);
  }

  /** The number of pending timers, for tests that look for leaks. */
  get count(): number {
    return this.list.filter(t => !t.dead).length;
  }

  step(ms: number): void {
    this.now += ms;
    this.frame++;
    const due = this.list;
    const length = due.length;
    let died = false;
    for (let i = 0; i < length; i++) {
      const timer = due[i];
      try {
        if (!timer.dead) this.run(timer);
      } catch (reason) {
        reportStepError('a timer', reason);
      }
      died ||= timer.dead;
    }
    if (died) this.list = this.list.filter(t => !t.dead);
  }

  private run(timer: Timer): void {
    const now = (timer.inFrames ? this.frame : this.now) + EPSILON;
    if (timer.due > now) return;
    if (!timer.loop) {
      this.remove(timer);
      call(timer.method, timer.owner, timer.args);
      return;
    }
    const missed = Math.floor((now - timer.due) / timer.period);
    timer.due += timer.period * (missed + 1);
    const runs = timer.catchUp ? missed + 1 : 1;
    for (let i = 0; i < runs && !timer.dead; i++) call(timer.method, timer.owner, timer.args);
  }

  private start(
    time: number,
    owner: object,
    method: Method,
    args: readonly unknown[],
    loop: boolean,
    inFrames: boolean,
    catchUp = false,
  ): void {
    this.clear(owner, method);
    const period = Math.max(time, inFrames ? 1 : EPSILON);
    const due = (inFrames ? this.frame : this.now) + Math.max(time, 0);
    const timer: Timer = { owner, method, args, period, inFrames, loop, catchUp, due, dead: false };
    this.list.push(timer);
    getOrCreate(this.byOwner, owner, () => new Map()).set(method, timer);
  }

  private remove(timer: Timer): void {
    timer.dead = true;
    const own = this.byOwner.get(timer.owner);
    own?.delete(timer.method);
    if (own?.size === 0) this.byOwner.delete(timer.owner);
  }
}
