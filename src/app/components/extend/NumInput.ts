import { MsgTips } from '#app/components/pop/MsgTips';
import { AView } from '#core/base/AView';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { type Callback, callBack } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface NumInput extends Nodes<'components/NumInput'> {}

/** Of a keypad without an upper bound. */
export const NO_LIMIT = -1;

/** Buttons to type a number with. */
export class NumInput extends AComponent {
  private _text = '';
  private m_pMinNum = 0;
  private m_pMaxNum = 0;
  private m_pResultHandle: Callback<[number: number]> = null;
  private isTips = true;

  protected override onCreate(): void {
    const keys = [this.num_0, this.num_1, this.num_2, this.num_3, this.num_4];
    keys.push(this.num_5, this.num_6, this.num_7, this.num_8, this.num_9);
    for (const [digit, key] of keys.entries()) key.on('click', this, this.onDigit, [digit]);
    this.num_clear.on('click', this, this.onClear);
    this.num_sure.on('click', this, this.isShow, [false]);
  }

  /** With tips, a toast reports a number that is too large. */
  initInput(min: number, max: number, result: Callback<[number: number]>, tips = true): void {
    Object.assign(this, { m_pMinNum: min, m_pMaxNum: max, m_pResultHandle: result, isTips: tips });
  }

  /** It may reach beyond its window. A tap that just misses it must not close that. */
  isShow(shown: boolean): void {
    this.visible = shown;
    const view = AView.holding(this);
    if (view) view.closesBeside = !shown;
    if (!shown) R.notifyView(EEvent.CloseNumView);
  }

  private onDigit(digit: number): void {
    this._text += digit;
    const number = Number(this._text);
    if (!number) {
      this._text = '';
      return;
    }
    const isTooMany = this.m_pMaxNum !== NO_LIMIT && number > this.m_pMaxNum;
    if (isTooMany && this.isTips) MsgTips.tipsError(`最大数量为:${this.m_pMaxNum}`);
    callBack(this.m_pResultHandle, isTooMany ? this.m_pMaxNum : number);
  }

  private onClear(): void {
    this._text = '';
    callBack(this.m_pResultHandle, this.m_pMinNum);
  }

  protected override doDestroy(): void {
    this.m_pResultHandle = null;
  }
}
