import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { TabLook } from './ChatBtnItem';

export interface ChatFriendItem extends Nodes<'chat/ChatFriendItem'> {}

/** A longer name shrinks to this width. */
const TEXT_WIDTH = 132;

/** An entry of the strip of private partners. */
export class ChatFriendItem extends ItemBox<TabLook> {
  protected override dataChanged(): void {
    const { text, select, red = false, open = true } = this.itemData!;
    this.img_on.visible = select;
    this.img_off.gray = !open;
    this.img_red.visible = red;
    this.lbl_text.text = text;
    this.lbl_text.strokeColor = select ? '#5d3600' : '#0b0d20';
    this.lbl_text.setScale(Math.min(1, TEXT_WIDTH / this.lbl_text.width));
  }
}
