import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface ChatBtnItem extends Nodes<'chat/ChatBtnItem'> {}

/** How a channel's tab, a sub-tab or a partner's entry is drawn. */
export interface TabLook {
  text: string;
  select: boolean;
  red?: boolean;
  /** False draws it grey. */
  open?: boolean;
  /** Only `ChatFriendItem` reads it. */
  fontSize?: number;
}

/** A channel's tab at the left edge of the chat window. */
export class ChatBtnItem extends ItemBox<TabLook> {
  protected override dataChanged(): void {
    const { text, select, red = false, open = true } = this.item;
    const isChosen = select && open;
    this.img_on.visible = isChosen;
    this.img_off.visible = !isChosen;
    this.img_off.gray = !open;
    this.img_red.visible = red;
    this.lbl_text.text = text;
    this.lbl_text.color = isChosen ? '#6c3a2a' : open ? '#dfe5f7' : '#8b8f9c';
  }
}
