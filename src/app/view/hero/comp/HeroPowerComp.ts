import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface HeroPowerComp extends Nodes<'hero/HeroPowerComp'> {}

/** A hero's power, in large digits. */
export class HeroPowerComp extends AComponent {
  setData(power: number, isShort = true): void {
    this.lbl_power.text = isShort ? AUtils.numberFormat(power) : power;
  }
}
