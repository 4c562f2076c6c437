import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ports } from '#core/ports';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';

export interface GoChargeView extends Nodes<'tips/GoChargeView'> {}

const TEXT_TOO_FEW_DIAMONDS = 1880035;
const TEXT_CONFIRM = 1880021;

/** The "not enough diamonds" dialog, which leads to the recharge window. */
export class GoChargeView extends AView {
  protected override onCreate(): void {
    this.popUp.title = L.getLan(TEXT_TOO_FEW_DIAMONDS);
    this.btn_go.text = L.getLan(TEXT_CONFIRM);
    this.btn_go.currentState = ButtonState.Yellow;
    this.btn_go.on('click', this, this.onGo);
  }

  private onGo(): void {
    this.close();
    ports.activities.openFunction(EFuncType.Charge);
  }
}
