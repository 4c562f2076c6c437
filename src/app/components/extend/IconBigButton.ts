import { IconButton } from './IconButton';

/** The button with a cost in its large size. */
export class IconBigButton extends IconButton {
  /** Keeps the amount in its usual colour, whatever the player owns. */
  setNormal(normal: boolean): void {
    this._normal = normal;
    this.updateItemNum();
  }
}
