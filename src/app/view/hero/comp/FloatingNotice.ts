import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { timers } from '#engine';

/** After the last update. */
const STAY_MS = 2100;

/** A single notice above all screens; new content replaces the old. */
export abstract class FloatingNotice extends AComponent {
  private static readonly shown = new Map<unknown, FloatingNotice>();
  /** True until its first content, which also plays the entrance. */
  protected isNew = true;

  protected static Instance<T extends FloatingNotice>(this: new () => T): T {
    const shown = FloatingNotice.shown.get(this);
    if (shown && !shown.destroyed) return shown as T;
    const made = R.app.topLayer.addChild(new this());
    made.mouseEnabled = false;
    FloatingNotice.shown.set(this, made);
    return made;
  }

  /** Restarts the timer after new content. */
  protected stay(): void {
    this.isNew = false;
    timers.once(STAY_MS, this, this.destroyAll);
  }
}
