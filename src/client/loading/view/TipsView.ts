import { Handler } from '#engine';
import type { Nodes } from '#generated/nodes';
import { Overlay } from './Overlay';

export interface TipsView extends Nodes<'a__client/TipsView'> {}

/** A text with one button. */
export class TipsView extends Overlay {
  private maskClose = true;
  private clicked: Handler | null = null;

  override onCreate(): void {
    super.onCreate();
    this.btn_sure.on('click', this, this.onSure);
    this.btn_close.on('click', this, this.onMask);
  }

  showTips(text: string, maskClose = true): void {
    this.maskClose = this.btn_close.visible = maskClose;
    this.lbl_tips.text = text;
  }

  /** What the button does after it has hidden the box; only with both a target and a callback. */
  setClickCB(target: unknown, callback?: (() => void) | null): void {
    this.clicked = target && callback ? new Handler(target, callback) : null;
  }

  private onSure(): void {
    this.hide();
    this.clicked?.run();
  }

  protected override onMask(): void {
    if (this.maskClose) this.hide();
  }
}
