import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { timers } from '#engine';

/** How long it stays after the last word. */
const STAY = 2100;

/** Floats over all screens, one of a kind: what comes meanwhile takes the place of what it says. */
export abstract class FloatingNotice extends AComponent {
  private static readonly shown = new Map<unknown, FloatingNotice>();
  /** What it shows first also brings it in. */
  protected isNew = true;

  protected static instance<T extends FloatingNotice>(this: new () => T): T {
    const shown = FloatingNotice.shown.get(this);
    if (shown && !shown.destroyed) return shown as T;
    const made = R.app.topLayer.addChild(new this());
    made.mouseEnabled = false;
    FloatingNotice.shown.set(this, made);
    return made;
  }

  /** It has said something new. */
  protected stay(): void {
    this.isNew = false;
    timers.once(STAY, this, this.destroyAll);
  }
}
