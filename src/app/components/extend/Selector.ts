import { MsgTips } from '#app/components/pop/MsgTips';
import { AComponent } from '#core/component/AComponent';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { type Callback, callBack, clamp, type Method, timers } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface Selector extends Nodes<'components/Selector'> {}

const TEXT_TOO_MANY = 4000108;
const TEXT_TOO_FEW = 4000109;

/** Milliseconds until a held button goes on by itself, and from then on for each step. */
const HOLD_DELAY_MS = 500;
const REPEAT_MS = 100;

/** How many: buttons for less and more, between two bounds. */
export class Selector extends AComponent {
  private _value = 0;
  private max = Number.POSITIVE_INFINITY;
  private min = 0;
  private step = 1;
  private tips = true;
  private isHeld = false;
  private sign = 1;
  private changed: Callback<[value: number]> = null;
  private onNumber: Callback = null;

  protected override onCreate(): void {
    for (const [key, sign] of [
      [this.btn_reduce, -1],
      [this.btn_plus, 1],
    ] as const) {
      key.on('down', this, this.hold, [sign]);
      key.on('up', this, this.release);
      key.on('out', this, this.release);
      key.on('click', this, this.onKey, [sign]);
    }
    this.box_num.on('click', this, () => callBack(this.onNumber));
  }

  /** With tips, a toast explains a rejected number. */
  init(value = 0, max = Number.POSITIVE_INFINITY, min = 0, step = 1, tips = true): void {
    Object.assign(this, { max, min, step, tips });
    const { btn_reduce, btn_plus } = this;
    btn_reduce.src = PathMgr.getComUiPath(`com_sub${step}`);
    btn_plus.src = PathMgr.getComUiPath(`com_add${step}`);
    this.value = value;
  }

  get value(): number {
    return this._value;
  }
  set value(value: number) {
    if (value > this.max && this.tips) MsgTips.tipsError2Tag(TEXT_TOO_MANY);
    else if (value < this.min && this.tips) MsgTips.tipsError2Tag(TEXT_TOO_FEW);
    this._value = clamp(this.min, this.max, value);
    this.lbl_num.text = this._value;
  }

  /** Called with the number after each tap on a button. */
  setCallback(method: Method, owner: unknown): void {
    this.changed = ATools.handler2(owner, method);
  }
  /** Called on a tap on the number itself. */
  setNumClickCb(method: Method, owner: unknown): void {
    this.onNumber = ATools.handler2(owner, method);
  }

  // --- Buttons -----------------------------------------------------------------------------

  /** A button that is held goes on by itself; then its release is no tap. */
  private hold(sign: number): void {
    this.isHeld = false;
    this.sign = sign;
    timers.once(HOLD_DELAY_MS, this, this.goOn);
  }
  private goOn(): void {
    timers.loop(REPEAT_MS, this, this.repeat);
  }
  private repeat(): void {
    this.isHeld = true;
    const before = this._value;
    this.move(this.sign);
    if (this._value === before) this.release();
  }
  private release(): void {
    timers.clear(this, this.goOn);
    timers.clear(this, this.repeat);
  }

  private onKey(sign: number): void {
    if (!this.isHeld) this.move(sign);
  }

  private move(sign: number): void {
    this.value += sign * this.step;
    callBack(this.changed, this._value);
  }

  protected override doDestroy(): void {
    this.changed = this.onNumber = null;
  }
}
