import { Image } from '#engine';
import { R } from '../R';
import { PathMgr } from '../utils/PathMgr';

/** The one dark veil under the top view. */
export class ViewMask extends Image {
  constructor() {
    super(PathMgr.getComMainPath('black'));
    this.name = 'mask';
    this.resize(R.app.stage.width + 300, R.app.stage.height + 500);
    this.alpha = 0.7;
    this.anchor(0.5, 0.5);
    this.mouseEnabled = true;
  }
}
