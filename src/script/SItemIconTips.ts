import { ports } from '#core/ports';
import { type Callback, callBack, Script } from '#engine';

/** A tap tells about the item that its node shows. */
export class SItemIconTips extends Script {
  /** Runs instead. */
  customFun: Callback = null;
  private item: [attr: number, id: number, code: number] = [0, 0, 0];

  /** A kind of reward and the id within it; the code tells one piece from others of its id. */
  setData(attr = 0, id = 0, code = 0): void {
    this.item = [attr, id, code];
  }

  override onClick(): void {
    if (this.customFun) callBack(this.customFun);
    else ports.items.showItemInfo(...this.item);
  }
}
