import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { TabLook } from './ChatBtnItem';

export interface ChatFriendItem extends Nodes<'chat/ChatFriendItem'> {}

/** An entry of a strip of tabs: a private partner, or a sub-channel. */
export class ChatFriendItem extends ItemBox<TabLook> {
  protected override dataChanged(): void {
    const { text, select, red = false, open = true, fontSize = 23 } = this.item;
    this.img_on.visible = select;
    this.img_off.gray = !open;
    this.img_red.visible = red;
    this.lbl_text.fontSize = fontSize;
    this.lbl_text.text = text;
    this.lbl_text.strokeColor = select ? '#5d3600' : '#0b0d20';
  }
}
