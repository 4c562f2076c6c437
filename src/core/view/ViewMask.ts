import { Image, tweens } from '#engine';
import { R } from '../R';
import { PathMgr } from '../utils/PathMgr';

const DARK = 0.7;

/** The shared dark mask below the top view. */
export class ViewMask extends Image {
  constructor() {
    super(PathMgr.getComMainPath('black'));
    this.name = 'mask';
    this.left = this.right = -150;
    this.top = this.bottom = -250;
    this.alpha = DARK;
    this.mouseEnabled = true;
  }

  /** Moves the mask just below the top view. */
  lieBelowTop(): void {
    const { popLayer } = R.app;
    if (!this.isLive || !this.visible) this.showAni();
    this.removeSelf();
    popLayer.addChildAt(this, Math.max(0, popLayer.numChildren - 1));
  }

  /** Fades the mask in. */
  showAni(): void {
    tweens.clearAll(this);
    this.alpha = 0;
    tweens.to(this, { alpha: DARK }, 160);
  }
}
