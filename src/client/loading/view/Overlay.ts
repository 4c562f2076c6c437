import type { Image } from '#engine';
import { BaseView } from './BaseView';

/** A window over the loading screen. A tap beside it hides it; it is made once and then shown again. */
export abstract class Overlay extends BaseView {
  declare img_mask: Image;

  override onCreate(): void {
    this.fillStage();
    this.img_mask.on('click', this, this.onMask);
  }

  override doOpen(): void {
    this.visible = true;
    super.doOpen();
  }

  hide(): void {
    this.visible = false;
  }

  protected onMask(): void {
    this.hide();
  }
}
