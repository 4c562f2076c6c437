import { type Callback, callBack, Script } from '#engine';
import { ports } from '../ports';

/** Opens the item's tip when tapped. */
export class SItemIconTips extends Script {
  /** Replaces the tip. */
  customFun: Callback = null;
  private item: [attr: number, id: number, code: number] = [0, 0, 0];

  /** The reward kind and id. The code identifies one piece among those with the same id. */
  setData(attr = 0, id = 0, code = 0): void {
    this.item = [attr, id, code];
  }

  override onClick(): void {
    if (this.customFun) callBack(this.customFun);
    else ports.items.showItemInfo(...this.item);
  }
}
