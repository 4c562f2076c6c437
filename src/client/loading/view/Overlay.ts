import { easing, type Image, type Node, tweens } from '#engine';
import { BaseView } from './BaseView';

/** Margin above and below a window in which a tap does not close it. */
const AROUND = 130;

/** A window over the loading screen. A tap beside it hides it; it is made once and then shown again. */
export abstract class Overlay extends BaseView {
  declare img_mask: Image;
  private darkness = 0;

  override onCreate(): void {
    this.fillStage();
    this.darkness = this.img_mask.alpha;
    this.img_mask.on('click', this, this.onMask);
  }

  override doOpen(): void {
    const appears = !this.parent || !this.visible;
    this.visible = true;
    super.doOpen();
    if (appears) this.appear();
  }

  hide(): void {
    this.visible = false;
  }

  protected onMask(): void {
    this.hide();
  }

  /** Scales the window in while the mask fades in. */
  private appear(): void {
    const window: Node = this.childAt(1)!;
    for (const node of [this.img_mask, window]) tweens.clearAll(node);
    this.img_mask.alpha = 0;
    window.setScale(0.7);
    tweens.to(this.img_mask, { alpha: this.darkness }, 160);
    const scale = Math.min(1, this.height / (window.height + AROUND));
    tweens.to(window, { scaleX: scale, scaleY: scale }, 240, { ease: easing.back.out });
  }
}
