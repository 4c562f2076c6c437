import { ChatData } from '#app/data/ChatData';
import { ItemBox } from '#core/component/ItemBox';
import { HeadClickType } from '#enums/common';
import type { Nodes } from '#generated/nodes';
import { type PlayerRow, showOnlineState } from './friendRows';

export interface ChatFriendListItem extends Nodes<'chat/ChatFriendListItem'> {}

/** A friend who can be chosen as a private partner. */
export class ChatFriendListItem extends ItemBox<PlayerRow> {
  protected override onCreate(): void {
    this.head.cusClick = HeadClickType.CFriend;
    this.btn_add.on('click', this, this.onAdd);
  }

  protected override dataChanged(): void {
    const { rid, name, head, level, headFrame = 0 } = this.itemData!;
    this.head.setHead(head, level, name, rid);
    this.head.setHeadFrameId(headFrame);
    this.lbl_name.text = name;
    showOnlineState(this.lbl_state, this.itemData!);
  }

  private onAdd(): void {
    const { rid, name, head, level } = this.itemData!;
    ChatData.addChatFriendByData({ rid, nick: name, head, level });
  }
}
