import { type Ease, type Handler, type Method, tweens } from '#engine';
import { ATools } from './ATools';

export type Values = Record<string, number | boolean | string>;

/**
 * A chain of tweens, pauses and calls on one object:
 *
 *     ATween.get(chest).to({ y: 20 }, 300).wait(200).to({ y: 0 }, 300).call(this, this.onLanded);
 */
export class ATween {
  /** Milliseconds from now until the next step begins. */
  private delay = 0;
  /** The last step: when it ends, and what it then calls. */
  private step: { end: number; call?: Handler } | null = null;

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
    this.step = { end: this.delay };
    return this;
  }

  /** Has the next step begin later. A call does not wait for that. */
  addDelay(ms: number): this {
    this.delay += ms;
    return this;
  }

  /** Sets the values between two steps, or at once. */
  set(values: Values): this {
    tweens.to(this.target, {}, 0, { delay: this.delay, done: () => Object.assign(this.target, values) });
    return this;
  }

  /** Runs at the end of the last step, in place of an earlier call there. Without a step it does nothing. */
  call(caller: unknown, method: Method, args: readonly unknown[] = []): this {
    const { step } = this;
    if (!step) return this;
    const isFirst = !step.call;
    step.call = ATools.handler(caller, method, args);
    if (isFirst) tweens.to(this.target, {}, 0, { delay: step.end, done: () => step.call!.run() });
    return this;
  }
}
