import { showHead, showOnlineState } from '#app/components/extend/playerRow';
import { ChatData } from '#app/data/ChatData';
import { ItemBox } from '#core/component/ItemBox';
import { HeadClickType } from '#enums/common';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface ChatFriendListItem extends Nodes<'chat/ChatFriendListItem'> {}

/** A friend who can be chosen as a private partner. */
export class ChatFriendListItem extends ItemBox<MsgRoleInfo> {
  protected override onCreate(): void {
    this.head.cusClick = HeadClickType.CFriend;
    this.btn_add.on('click', this, this.onAdd);
  }

  protected override dataChanged(): void {
    showHead(this.head, this.item);
    this.lbl_name.text = this.item.name;
    showOnlineState(this.lbl_state, this.item);
  }

  private onAdd(): void {
    const { rid, name, head, level } = this.item;
    ChatData.addChatFriendByData({ rid, nick: name, head, level });
  }
}
