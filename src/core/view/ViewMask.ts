import { Image } from '#engine';
import { R } from '../R';
import { PathMgr } from '../utils/PathMgr';

/** The shared dark mask below the top view. It doesn't fade: between two windows, the stage would flash bright. */
export class ViewMask extends Image {
  constructor() {
    super(PathMgr.getComMainPath('black'));
    this.name = 'mask';
    this.left = this.right = -150;
    this.top = this.bottom = -250;
    this.alpha = 0.7;
    this.mouseEnabled = true;
  }

  /** Moves the mask just below the top view. */
  lieBelowTop(): void {
    const { popLayer } = R.app;
    this.removeSelf();
    popLayer.addChildAt(this, Math.max(0, popLayer.numChildren - 1));
  }
}
