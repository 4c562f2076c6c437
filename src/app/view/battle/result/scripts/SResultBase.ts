import type { ComButton } from '#app/components/extend/ComButton';
import { SCountDown } from '#core/script/SCountDown';
import { Script } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import type { BattleResult } from '../BattleResult';

const SURE = '确定';

/** What can follow the result of a battle. Each kind of fight has its own buttons. */
export class SResultBase extends Script<BattleResult> {
  private closeCB: () => void = () => {};

  setCloseCB(caller: object, method: () => void): void {
    this.closeCB = () => method.call(caller);
  }
  protected closeView(): void {
    this.closeCB();
  }

  // --- For each kind -----------------------------------------------------------------------

  protected doStart(): void {}
  protected doDestroy(): void {}
  /** Cancels the automatic close when the player opens something else. */
  cancelAutoClose(): void {}
  protected onNextClick(): void {}
  protected onCheck(): void {}
  protected onCloseClick(): void {
    this.closeView();
  }

  // --- Life --------------------------------------------------------------------------------

  /** Runs once all data is there: the buttons must not show before they have their captions. */
  begin(): void {
    const { btn_sure, btn_oneSure, btn_next, checkbox } = this.owner;
    for (const button of [btn_sure, btn_oneSure, btn_next]) {
      button.currentState = ButtonState.Yellow;
      button.visible = false;
    }
    checkbox.visible = false;
    btn_sure.text = btn_oneSure.text = SURE;
    btn_next.on('click', this, this.onNextClick);
    for (const button of [btn_sure, btn_oneSure]) button.on('click', this, this.onCloseClick);
    checkbox.setCheckCallback(this, this.onCheck);
    this.doStart();
  }

  override onDestroy(): void {
    const { btn_sure, btn_oneSure, btn_next, checkbox } = this.owner;
    for (const button of [btn_sure, btn_oneSure, btn_next]) {
      button.offAll(this);
      this.stopCount(button);
    }
    checkbox.setCheckCallback(null, null);
    this.doDestroy();
  }

  // --- Buttons -----------------------------------------------------------------------------

  protected doStyle1(): void {
    this.owner.btn_sure.visible = true;
  }
  protected doStyle2(): void {
    this.doStyle3();
    this.owner.checkbox.visible = true;
  }
  protected doStyle3(): void {
    const { btn_oneSure, btn_next } = this.owner;
    btn_oneSure.visible = btn_next.visible = true;
  }

  protected showTips(text: string): void {
    const { lbl_tips } = this.owner;
    lbl_tips.visible = true;
    lbl_tips.text = text;
  }

  /** A button that is pressed by itself after a while. */
  protected countDown(button: ComButton, then: () => void): void {
    const count = button.getScript(SCountDown) ?? button.addScript(SCountDown);
    count.cb = then;
    count.start();
  }
  protected stopCount(button: ComButton): void {
    button.getScript(SCountDown)?.doStop();
  }
}
