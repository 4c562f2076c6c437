import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { EFuncType } from '#enums/EFuncType';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface FriendTabItem extends Nodes<'friend/FriendTabItem'> {}

export interface SubTab {
  func: EFuncType;
  /** The id of its caption. */
  text: number;
}

/** One half of the search page's switch. The picture is a left end, so later cells mirror it. */
export class FriendTabItem extends ItemBox<SubTab> {
  protected override showSelected(selected: boolean): void {
    this.img_bg.src = PathMgr.getCommon((selected ? FRAMES.stripEndOn : FRAMES.stripEnd).file);
  }

  protected override dataChanged(): void {
    const isMirrored = this.index > 0;
    this.lbl_text.text = L.getLan(this.item.text);
    this.img_bg.scaleX = isMirrored ? -1 : 1;
    this.img_bg.x = isMirrored ? this.width : 0;
  }
}
