import type { Handler } from '../base/Handler';
import { EPSILON } from './Clock';
import { type Ease, easing } from './easing';
import { reportStepError } from './stepErrors';

export interface TweenOptions {
  ease?: Ease;
  /** Milliseconds before the tween begins and reads its start values. */
  delay?: number;
  /** Run once, after the exact end values are set. */
  done?: Handler | (() => void) | null;
  /** Run after every step. */
  update?: (() => void) | null;
}

type Values = Record<string, number>;

class Tween {
  private from: Values | null = null;
  private time: number;
  dead = false;

  constructor(
    readonly target: object,
    private readonly to: Values,
    private readonly ms: number,
    private readonly options: TweenOptions,
  ) {
    this.time = -(options.delay ?? 0);
  }

  advance(ms: number): void {
    this.time += ms;
    if (this.time < -EPSILON) return;
    const target = this.target as Values;
    if (!this.from) {
      this.from = {};
      for (const key in this.to) this.from[key] = target[key];
    }
    if (this.time >= this.ms - EPSILON) {
      this.dead = true;
      for (const key in this.to) target[key] = this.to[key];
      this.options.update?.();
      const done = this.options.done;
      if (typeof done === 'function') done();
      else done?.run();
      return;
    }
    const ease = this.options.ease ?? easing.linear;
    for (const key in this.to) {
      const start = this.from[key];
      target[key] = ease(Math.max(this.time, 0), start, this.to[key] - start, this.ms);
      if (this.dead) return;
    }
    this.options.update?.();
  }
}

/** Moves numeric properties of any object. Starting a tween never stops another: to replace one, clear first. */
export class Tweens {
  private list: Tween[] = [];

  /** Without delay and duration the values are set, and `done` runs, inside the call. */
  to(target: object, values: Values, ms: number, options: TweenOptions = {}): void {
    const tween = new Tween(target, values, ms, options);
    if (ms <= 0 && !options.delay) tween.advance(0);
    else this.list.push(tween);
  }

  /** Ends running and delayed tweens of a target, leaves its values as they are and calls nothing back. */
  clearAll(target: object): void {
    for (const tween of this.list) if (tween.target === target) tween.dead = true;
  }

  has(target: object): boolean {
    return this.list.some(t => !t.dead && t.target === target);
  }

  get count(): number {
    return this.list.filter(t => !t.dead).length;
  }

  step(ms: number): void {
    const list = this.list;
    if (!list.length) return;
    const length = list.length;
    for (let i = 0; i < length; i++) {
      try {
        if (!list[i].dead) list[i].advance(ms);
      } catch (reason) {
        reportStepError('a tween', reason);
      }
    }
    this.list = list.filter(t => !t.dead);
  }
}
