import { type Ease, type Method, tweens } from '#engine';
import { ATween, type Values } from './ATween';

interface FrameData {
  ms: number;
  values: Values;
  ease?: Ease;
  call?: [caller: unknown, method: Method];
}

type Moved = object & { x: number; y: number };

/**
 * A key-frame animation that can be played repeatedly. `next` and `set` begin a frame; the calls after them give the
 * object's values at the frame's end:
 *
 *     ATweenAction.get(icon).next(80).rotateTo(10).next(80).rotateTo(0).wait(500).play(0);
 */
export class ATweenAction {
  private readonly frames: FrameData[] = [];
  private readonly from: { x: number; y: number };
  private start: Values = {};
  private pace = 1;
  private passes = 1;

  private constructor(private readonly target: Moved) {
    this.from = { x: target.x, y: target.y };
  }

  static get(target: Moved): ATweenAction {
    return new ATweenAction(target);
  }

  // --- Frames ------------------------------------------------------------------------------

  next(ms: number): this {
    return this.add({ ms, values: {} });
  }
  /** A frame without duration, which also shows the object. */
  set(): this {
    return this.add({ ms: 0, values: { visible: true } });
  }
  wait(ms: number): this {
    return this.next(ms);
  }
  call(caller: unknown, method: Method): this {
    return this.add({ ms: 0, values: {}, call: [caller, method] });
  }

  private add(frame: FrameData): this {
    this.frames.push(frame);
    return this;
  }

  // --- Values at the end of the last frame --------------------------------------------------

  attrTo(values: Values, ease?: Ease): this {
    const frame = this.frames.at(-1)!;
    Object.assign(frame.values, values);
    frame.ease = ease ?? frame.ease;
    return this;
  }

  orderTo(x: number, y: number, ease?: Ease): this {
    return this.attrTo({ x, y }, ease);
  }
  orderToX(x: number, ease?: Ease): this {
    return this.attrTo({ x }, ease);
  }
  orderToY(y: number, ease?: Ease): this {
    return this.attrTo({ y }, ease);
  }

  /** From where the object was at first, to the right and up. */
  offsetTo(dx: number, dy: number, ease?: Ease): this {
    return this.offsetToX(dx, ease).offsetToY(dy, ease);
  }
  offsetToX(dx: number, ease?: Ease): this {
    return this.attrTo({ x: this.from.x + dx }, ease);
  }
  offsetToY(dy: number, ease?: Ease): this {
    return this.attrTo({ y: this.from.y - dy }, ease);
  }

  /** In percent. */
  scaleTo(x: number, y = x): this {
    return this.scaleToX(x).scaleToY(y);
  }
  scaleToX(percent: number): this {
    return this.attrTo({ scaleX: percent / 100 });
  }
  scaleToY(percent: number): this {
    return this.attrTo({ scaleY: percent / 100 });
  }

  alphaTo(alpha: number, ease?: Ease): this {
    return this.attrTo({ alpha }, ease);
  }
  rotateTo(rotation: number, ease?: Ease): this {
    return this.attrTo({ rotation }, ease);
  }
  valueTo(value: number, ease?: Ease): this {
    return this.attrTo({ value }, ease);
  }

  // --- Playing -----------------------------------------------------------------------------

  /** The object's values at the start of every pass. */
  init(values: Values): this {
    this.start = values;
    return this;
  }

  /** 2 is twice as fast. */
  speed(pace: number): this {
    this.pace = pace;
    return this;
  }

  /** Plays it that many times; 0 repeats it without end. */
  play(times = 1): this {
    this.passes = times || Number.POSITIVE_INFINITY;
    this.pass();
    return this;
  }

  /** Stops the object where it is. */
  clear(): void {
    tweens.clearAll(this.target);
  }

  private pass(): void {
    this.passes--;
    tweens.clearAll(this.target);
    const chain = ATween.get(this.target).set(this.start);
    for (const { ms, values, ease, call } of this.frames) {
      if (call) chain.call(...call);
      else if (ms) chain.to(values as Record<string, number>, ms / this.pace, ease);
      else chain.set(values);
    }
    if (this.passes > 0) chain.call(this, this.pass);
  }
}
