import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { timers } from '#engine';

/** After the last update. */
const STAY_MS = 2100;

/** A single notice above all screens; new content replaces the old. */
export abstract class FloatingNotice extends AComponent {
  /** The one that is shown. Each class has its own. */
  static Instance: FloatingNotice | null = null;
  /** True until its first content, which also plays the entrance. */
  protected isNew = true;

  /** The one that is shown, or a new one. */
  protected static getInstance<T extends FloatingNotice>(this: { new (): T; Instance: FloatingNotice | null }): T {
    if (!this.Instance || this.Instance.destroyed) {
      this.Instance = R.app.topLayer.addChild(new this());
      this.Instance.mouseEnabled = false;
    }
    return this.Instance as T;
  }

  /** Restarts the timer after new content. */
  protected stay(): void {
    this.isNew = false;
    timers.once(STAY_MS, this, this.destroyAll);
  }
}
