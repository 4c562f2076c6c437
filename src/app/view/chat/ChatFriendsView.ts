import { byPresence, friendRows } from '#app/components/extend/playerRow';
import { FriendModel } from '#app/model/FriendModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface ChatFriendsView extends Nodes<'chat/ChatFriendsView'> {}

/** Picks a private partner from the friends: inside the chat window, or as a pop-up. */
export class ChatFriendsView extends AView {
  protected override onCreate(): void {
    this.img_bg.visible = this.viewInfo !== null;
    this.refresh();
  }

  refresh(): void {
    FriendModel.FriendDataReq();
    this.showFriends();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Friend_onFriendDataReqSucc];
  }
  override handleMessage(): void {
    this.showFriends();
  }

  private showFriends(): void {
    this.list.update(friendRows().sort((a, b) => byPresence(a, b) || b.level - a.level));
  }
}
