import { type Ease, type Method, tweens } from '#engine';
import { ATools } from './ATools';

export type Values = Record<string, number | boolean | string>;

/**
 * A chain of tweens, pauses and calls on one object:
 *
 *     ATween.get(chest).to({ y: 20 }, 300).wait(200).to({ y: 0 }, 300).call(this, this.onLanded);
 */
export class ATween {
  /** Milliseconds from now until the next step begins, and until the last one ends. */
  private delay = 0;
  private end = 0;

  private constructor(private readonly target: object) {}

  static get(target: object): ATween {
    return new ATween(target);
  }

  /** Stops all tweens of an object, without their callbacks. */
  static removeAll(target: object): void {
    tweens.clearAll(target);
  }

  /** Starts from where the object then is. */
  to(values: Record<string, number>, ms: number, ease?: Ease): this {
    tweens.to(this.target, values, ms, { ease, delay: this.delay });
    return this.wait(ms);
  }

  wait(ms: number): this {
    this.delay += ms;
    this.end = this.delay;
    return this;
  }

  /** Has the next step begin later. A call does not wait for that. */
  addDelay(ms: number): this {
    this.delay += ms;
    return this;
  }

  set(values: Values): this {
    return this.call(null, () => Object.assign(this.target, values));
  }

  call(caller: unknown, method: Method, args: readonly unknown[] = []): this {
    tweens.to(this.target, {}, 0, { delay: this.end, done: ATools.handler(caller, method, args) });
    return this;
  }
}
