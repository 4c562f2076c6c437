import { FunTipsData } from '#app/data/FunTipsData';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { type Callback, callBack, type Point, timers } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HeroSpeakView extends Nodes<'a__hangUp/HeroSpeakView'> {}

/** What the bubble is wider and higher than its text. */
const MARGIN = { x: 48, y: 46 };
const MAX_TEXT_WIDTH = 300;
/** The tip is this far from the bubble's nearer side. */
const TIP_X = 30;

/** What a fighter of the idle fight says. */
export class HeroSpeakView extends AComponent {
  private onHide: Callback = null;

  hideCall(onHide: Callback): void {
    this.onHide = onHide;
  }

  /** Says the line that was chosen last, for as long as it takes to read it. */
  updateTipsCon(): void {
    const { langId = 0, time = 0 } = FunTipsData.getCurSpeak() ?? {};
    const { lbl_text } = this;
    lbl_text.width = MAX_TEXT_WIDTH;
    lbl_text.text = TextUtils.matchExpress(L.getLan(langId));
    this.resize(lbl_text.contentWidth + MARGIN.x, lbl_text.height + MARGIN.y);
    this.visible = true;
    timers.once(time, this, this.hide);
  }

  /** Puts the tip on a point. The bubble reaches to the right of it, or to the left. */
  standOn({ x, y }: Point, reachesLeft: boolean): void {
    this.img_bg.scaleX = reachesLeft ? -1 : 1;
    this.moveTo(reachesLeft ? x + TIP_X - this.width : x - TIP_X, y - this.height);
  }

  hide(): void {
    timers.clear(this, this.hide);
    this.visible = false;
    callBack(this.onHide);
  }
}
