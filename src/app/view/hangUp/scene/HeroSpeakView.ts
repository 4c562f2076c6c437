import { L } from '#app/config/L';
import { FunTipsData } from '#app/data/FunTipsData';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { type Callback, callBack, timers } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HeroSpeakView extends Nodes<'a__hangUp/HeroSpeakView'> {}

/** The bubble is so high with one line of text, and grows with more. */
const HIGH = 90;
const LINE = 50;

/** What a fighter of the idle fight says. */
export class HeroSpeakView extends AComponent {
  private onHide: Callback = null;

  hideCall(onHide: Callback): void {
    this.onHide = onHide;
  }

  /** Says the line that was chosen last, for as long as it takes to read it. */
  updateTipsCon(): void {
    const { langId = 0, time = 0 } = FunTipsData.getCurSpeak() ?? {};
    const { lbl_text } = this.build();
    lbl_text.text = TextUtils.matchExpress(L.getLan(langId));
    this.height = HIGH + Math.max(0, lbl_text.height - LINE);
    this.visible = true;
    timers.once(time, this, this.hide);
  }

  hide(): void {
    timers.clear(this, this.hide);
    this.visible = false;
    callBack(this.onHide);
  }
}
