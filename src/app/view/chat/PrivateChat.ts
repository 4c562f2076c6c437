import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData, type ChatLine, type ChatPartner } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { GuildData } from '#app/data/GuildData';
import { ChatModel } from '#app/model/ChatModel';
import { R } from '#core/R';
import { subjects } from '#engine';
import { ChatType, GiftTarget } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import type { TabLook } from './ChatBtnItem';
import { ChatFriendsView } from './ChatFriendsView';
import type { ChatView } from './ChatView';

/** The private channel of the chat window: the strip of partners, and the open conversation or the friend picker. */
export class PrivateChat {
  /** The current partner. It is kept while another channel, or the picker, shows. */
  friendId?: number;
  /** Whose conversation is on screen. */
  partner?: ChatPartner;
  /** In the strip's order, after its first entry, which opens the picker. */
  private listed: ChatPartner[] = [];
  private picker: ChatFriendsView | null = null;

  constructor(private readonly view: ChatView) {
    view.list_partners.on('tap', this, (index: number) => this.select(this.listed[index - 1]));
    view.btn_delete.on('click', this, this.onDelete);
  }

  private get isEntered(): boolean {
    return this.view.type === ChatType.Friend;
  }

  /** Sorts the partners anew and shows the current one. */
  rebuild(): void {
    if (!this.isEntered) return;
    this.listed = (ChatData.chatFriend ?? []).toSorted((a, b) => a.readed! - b.readed! || b.time! - a.time!);
    if (!this.listed.length) this.friendId = undefined;
    const index = this.listed.findIndex(({ rid }) => rid === this.friendId);
    this.select(this.listed[index]);
    this.view.list_partners.scrollTo(Math.max(0, index - 1));
  }

  leave(): void {
    this.partner = undefined;
    if (this.picker) this.picker.visible = false;
  }

  /** A partner wrote or was added. The conversation does not follow while the player writes to somebody else. */
  onPartnerNamed(partner?: ChatPartner): void {
    if (partner && !(this.isEntered && this.view.isWriting)) this.friendId = partner.rid;
    this.rebuild();
  }

  onMessage(talkId: number, line: ChatLine): void {
    // Before the partners are sorted: those with unread lines stand behind the others.
    if (talkId === this.partner?.rid) ChatData.clearFriendNewMsg(talkId);
    this.rebuild();
    if (talkId === this.partner?.rid) this.view.messages.add(line);
  }

  /** It may have marked a partner. The picker stays open. */
  onLog(talkId: number): void {
    if (this.isEntered) this.select(this.partner);
    if (talkId === this.partner?.rid) this.view.messages.load(ChatData.getFriendLog(talkId));
  }

  giveGift(): void {
    if (!this.partner) return;
    const { rid, nick } = this.partner;
    if (FriendData.isFriend(rid) || GuildData.isMember(rid))
      R.notifyView(EEvent.SendPropView, { type: GiftTarget.Partner, friendId: rid, nick });
    else MsgTips.tipsError('只能给好友或公会成员赠送');
  }

  /** Without a partner it shows the picker. */
  private select(partner?: ChatPartner): void {
    const { view } = this;
    const isOther = partner?.rid !== this.partner?.rid;
    this.partner = partner;
    if (partner) {
      this.friendId = partner.rid;
      ChatData.clearFriendNewMsg(partner.rid);
      view.lbl_partner.text = `和${partner.nick}聊天中。。。`;
      subjects.set(view.box_partner, partner.rid);
      if (this.picker) this.picker.visible = false;
      if (isOther) view.messages.load(ChatData.getFriendLog(partner.rid));
    } else this.showPicker();
    const entries = this.listed.map(
      ({ rid, nick }): TabLook => ({ text: nick, select: rid === partner?.rid, red: rid in ChatData.friendNewMsgMap }),
    );
    view.list_partners.update([{ text: '添加私聊', fontSize: 30, select: !partner }, ...entries]);
    // Whoever has written moves up.
    subjects.set(view.list_partners, this.listed.map(({ rid }) => rid).join());
    view.showState();
  }

  private showPicker(): void {
    if (!this.picker) {
      const place = { x: 87, top: 84, bottom: 4, mouseThrough: true };
      this.picker = this.view.addChildAt(Object.assign(new ChatFriendsView(), place), 2);
    } else if (!this.picker.visible) {
      this.picker.visible = true;
      this.picker.refresh();
    }
  }

  private onDelete(): void {
    if (!this.partner) return;
    ChatData.removeChatFriend(this.partner.rid);
    ChatModel.readPrivateMsg(this.partner.rid);
    this.friendId = undefined;
    R.notifyView(EEvent.chat_ChatFriendUpate);
  }
}
