import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { covers, type Pointer } from '#engine';

/** A small panel over a screen, made inactive. A tap or a drag anywhere else hides it. */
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
    R.app.stage.on('up', this, this.onRelease);
  }

  hide(): void {
    this.active = false;
    R.app.stage.offAll(this);
  }

  /** A tap is left to 'click', or the button that toggles the panel would open it again. */
  private onRelease({ hasMoved, start }: Pointer): void {
    if (hasMoved && !covers(this, start)) this.hide();
  }

  private keepInside(pointer: Pointer): void {
    pointer.stopPropagation();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    R.app.stage.offAll(this);
  }
}
