import { PathMgr } from '#core/utils/PathMgr';
import { IconButton } from './IconButton';

/** A button with a picture before its caption. */
export class ImageButton extends IconButton {
  setImgIcon(name: string, gray = false, ext = '.png'): void {
    const { img_icon, lbl_num } = this;
    img_icon.src = PathMgr.getComButtonIcon(gray ? `gray_${name}` : name, ext);
    lbl_num.text = '';
    this.showItem();
  }
}
