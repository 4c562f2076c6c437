import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { covers, later, type Pointer } from '#engine';

/** A small panel over a screen, made inactive. A tap or a drag anywhere else hides it. */
export class FloatingPanel extends AView {
  protected override onCreate(): void {
    for (const event of ['down', 'click'] as const) this.on(event, this, this.keepInside);
  }

  toggle(): void {
    if (this.active) this.hide();
    else this.show();
  }

  show(): void {
    this.active = true;
    R.app.stage.on('up', this, this.onRelease);
  }

  hide(): void {
    this.active = false;
    R.app.stage.off('up', this, this.onRelease);
  }

  /** The click comes first, or the button that toggles the panel would open it again. */
  private onRelease({ start }: Pointer): void {
    if (!covers(this, start)) later.call(this, this.hide);
  }

  private keepInside(pointer: Pointer): void {
    pointer.stopPropagation();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    R.app.stage.off('up', this, this.onRelease);
  }
}
