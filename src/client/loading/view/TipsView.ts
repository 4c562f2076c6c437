import type { Nodes } from '#generated/nodes';
import { Overlay } from './Overlay';

export interface TipsView extends Nodes<'a__client/TipsView'> {}

/** A text with one button. */
export class TipsView extends Overlay {
  private maskClose = true;
  /** What the button does, with the targets. */
  private readonly clicked = new Map<() => void, unknown>();

  override onCreate(): void {
    super.onCreate();
    this.btn_sure.on('click', this, this.onSure);
    this.btn_close.on('click', this, this.onMask);
  }

  showTips(text: string, maskClose = true): void {
    // A second message must not let the player close one that has to be answered.
    this.maskClose &&= maskClose;
    this.btn_close.visible = this.maskClose;
    this.lbl_tips.text = text;
    // A platform may explain its refusal in a whole paragraph. The title and the button need 186.
    this.box_window.height = Math.max(392, this.lbl_tips.height + 186);
  }

  /**
   * What the button does after it has hidden the box; only with both a target and a callback. A box that has to be answered
   * keeps what it was to do before: several downloads may fail at once, and each waits to be repeated.
   */
  setClickCB(target: unknown, callback?: (() => void) | null): void {
    if (this.maskClose) this.clicked.clear();
    if (target && callback) this.clicked.set(callback, target);
  }

  override hide(): void {
    super.hide();
    this.maskClose = true;
    this.clicked.clear();
  }

  private onSure(): void {
    const clicked = [...this.clicked];
    this.hide();
    for (const [callback, target] of clicked) callback.call(target);
  }

  protected override onMask(): void {
    if (this.maskClose) this.hide();
  }
}
