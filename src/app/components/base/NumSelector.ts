import { MsgTips } from '#app/components/pop/MsgTips';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { type Callback, callBack } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface NumSelector extends Nodes<'prefabs/NumSelector'> {}

const TEXT_TOO_FEW = 6011105;
const TEXT_TOO_MANY = 6011106;

/** Runs with true after a plus, with false after a minus, and with nothing after any other change. */
type NumChanged = Callback<[more?: boolean]>;

/** Chooses a number between two bounds, by buttons for less and more or by typing. */
export class NumSelector extends AComponent {
  private _min = 0;
  private _max = 0;
  private _value = 0;
  private _step = 0;
  private _ignoreMax = false;
  private _isInit = false;
  private _changeCall: NumChanged = null;

  protected override onCreate(): void {
    this.m_BtnAdd.on('click', this, this.onStep, [true]);
    this.m_BtnSub.on('click', this, this.onStep, [false]);
    this.m_input.on('focus', this, this.onFocus);
    this.m_input.on('blur', this, this.onBlur);
  }

  init(min: number, max: number, value: number, changed: NumChanged = null, editable = false, step = 1): void {
    Object.assign(this, { _min: min, _max: max, _step: step, _changeCall: changed, _isInit: true });
    this.m_input.locked = !editable;
    this.show(value);
  }

  /** Lifts the upper bound. */
  ignoreMax(on: boolean): void {
    this._ignoreMax = on;
  }

  get value(): number {
    return this._value;
  }
  set value(value: number) {
    this.show(value);
    callBack(this._changeCall);
  }

  private onStep(more: boolean): void {
    if (!this._isInit) return;
    this.show(this._value + (more ? this._step : -this._step), true);
    callBack(this._changeCall, more);
  }

  /** Shows the full number for editing: the short form could not be parsed. */
  private onFocus(): void {
    this.m_input.text = this._value;
  }

  private onBlur(): void {
    const typed = Number(this.m_input.text);
    if (Number.isNaN(typed)) {
      MsgTips.tipsError('请输入有效数字');
      this.show(this._value);
      return;
    }
    this.show(typed, true);
    callBack(this._changeCall);
  }

  /** Clamps the value; with `tips` a toast explains the limit. */
  private show(wanted: number, tips = false): void {
    const isTooMany = !this._ignoreMax && wanted > this._max;
    if (tips && isTooMany) MsgTips.tipsError2Tag(TEXT_TOO_MANY);
    else if (tips && wanted < this._min) MsgTips.tipsError2Tag(TEXT_TOO_FEW);
    this._value = Math.max(this._min, isTooMany ? this._max : wanted);
    this.m_input.text = AUtils.numberFormat(this._value);
  }

  protected override doDestroy(): void {
    this._changeCall = null;
  }
}
