import { AView } from '#core/base/AView';
import { R } from '#core/R';
import type { Pointer } from '#engine';

/** A small panel over a screen, made inactive. A tap anywhere else hides it. */
export class FloatingPanel extends AView {
  protected override onCreate(): void {
    for (const event of ['down', 'click'] as const) this.on(event, this, this.keepInside);
  }

  /** Stop the opening tap from reaching the stage, or it closes the panel again. */
  toggle(): void {
    if (this.active) this.hide();
    else this.show();
  }

  show(): void {
    this.active = true;
    R.app.stage.on('click', this, this.hide);
  }

  hide(): void {
    this.active = false;
    R.app.stage.off('click', this, this.hide);
  }

  private keepInside(pointer: Pointer): void {
    pointer.stopPropagation();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    R.app.stage.off('click', this, this.hide);
  }
}
