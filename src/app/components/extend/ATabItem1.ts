import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { FRAMES, type Frame } from '#formats/kit';
import type { Nodes } from '#generated/nodes';
import { TabCell } from '../base/TabCell';

export interface ATabItem1 extends Nodes<'a__comp/ATabItem1'> {}

const MIDDLE_TAB = 1;
const LAST_TAB = 2;
/** The middle of the text: the outer corners of the strip are cut. */
const MIDDLES = [112, 101, 90];

/** A tab of a strip at the top of a window, named like its function. */
export class ATabItem1 extends TabCell {
  protected override dataChanged(): void {
    const { type = MIDDLE_TAB, funcType, isLock = false } = this.itemData ?? {};
    showFrame(this.img_bg, type === MIDDLE_TAB ? FRAMES.stripTab : FRAMES.stripEnd);
    showFrame(this.img_sel, type === MIDDLE_TAB ? FRAMES.stripTabOn : FRAMES.stripEndOn);
    this.img_bg.scaleX = this.img_sel.scaleX = type === LAST_TAB ? -1 : 1;
    this.gray = isLock;

    const name = C.FunctionOpenCfg[funcType ?? 0]?.name;
    for (const label of [this.bgLb, this.selLb]) {
      label.text = name ? L.getLan(name) : (this.itemData?.text ?? '');
      label.centerX = (MIDDLES[type] ?? MIDDLES[MIDDLE_TAB]) - MIDDLES[MIDDLE_TAB];
    }
    this.showRed();
  }

  private showRed(): void {
    const { funcType, hideRedDot, showRed = false } = this.itemData ?? {};
    if (funcType && !hideRedDot) {
      this.img_red.setKey(funcType);
      return;
    }
    this.img_red.setKeyEmpty();
    this.img_red.setVisible(!hideRedDot && showRed);
  }

  protected override restyle(): void {
    this.img_sel.visible = this.selLb.visible = this._isSelect;
  }
}

function showFrame(image: Image, { file, slice }: Frame): void {
  image.src = PathMgr.getCommon(file);
  image.slice = slice.join();
}
