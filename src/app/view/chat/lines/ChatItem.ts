import { openSenderCard } from '#app/components/chat/openSenderCard';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData, type ChatLine } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { RoleData } from '#app/data/RoleData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Node, type Pointer, timers } from '#engine';
import { ChatType } from '#enums/chat';
import { HeadClickType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { GChatRole } from '#formats/messages/chat';
import type { Nodes } from '#generated/nodes';
import { allowsMentions } from '../channels';
import { claim, claimLookOf } from './claims';

export interface ChatItem extends Nodes<'chat/ChatItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_MsgAddname]: { nick: string; rid: number };
  }
}

const TEXT_BLACK_LISTED = 1830027;

const WIDTH = 580;
const HEAD_WIDTH = 90;
/** `x` is the distance from the sender's side. The picture is larger than the bubble by its tip and its shadow. */
export const BUBBLE = { x: 108, y: 38, maxWidth: 400, padding: 20, tip: 14, shadow: 4 };
/** A text above this height has several lines. */
const ONE_LINE = 40;
const NOTICE_TEXT = { x: 88, width: 472 };
const EMOTICON_SIZE = '#32#32';

const LONG_PRESS_MS = 500;
const LINK_PAUSE_MS = 500;

/** One message in the chat window: another player's at the left, the player's own at the right, or a notice. */
export class ChatItem extends AComponent {
  data: ChatLine | null = null;
  /** When the finger touched the head. */
  private pressedAtMs: number | null = null;

  protected override onCreate(): void {
    this.lbl_body.on('link', this, this.onLink);
    this.btn_claim.on('click', this, () => this.data && claim(this.data.msg, this));
    this.head.on('down', this, this.onHeadDown);
    this.head.on('move', this, this.onHeadMove);
    this.head.on('out', this, this.endPress);
    this.head.on('up', this, () => timers.clear(this, this.onLongPress));
    this.head.on('click', this, this.onHeadTap);
  }

  /** Redraws everything, since lines are reused. The height is final when this returns. */
  setInfo(line: ChatLine): void {
    this.data = line;
    this.endPress();
    const sender = line.isNotice ? undefined : line.msg.role;
    this.img_notice.visible = !sender;
    this.box_sender.visible = Boolean(sender);
    this.lbl_body.text = bodyOf(line);
    this.updateSendProp();
    if (sender) {
      this.showSender(sender, line);
      this.height = Math.max(112, this.layOutBubble().height + 52);
    } else this.layOutNotice();
  }

  /** Shows the state of the gift that the line carries. */
  updateSendProp(): void {
    const look = this.data && claimLookOf(this.data.msg);
    this.btn_claim.visible = Boolean(look);
    if (!look) return;
    this.btn_claim.src = PathMgr.getComUiPath(look);
    this.btn_claim.mouseEnabled = look === 'com_get' || look === 'com_oget';
  }

  private get isOwn(): boolean {
    return RoleData.checkIsMy(this.data?.msg.role?.rid ?? 0);
  }

  /** The x of something that stands at a distance from the sender's side. */
  private fromSide(distance: number, width: number): number {
    return this.isOwn ? WIDTH - distance - width : distance;
  }

  private showSender({ rid, nick, head, headFrame, level, vipLevel = 0, serverId }: GChatRole, line: ChatLine): void {
    this.head.setHead(head, level, nick, rid);
    this.head.setHeadFrameId(headFrame);
    this.head.cusClick = this.isOwn ? HeadClickType.Normal : HeadClickType.NONE;
    this.head.x = this.fromSide(0, HEAD_WIDTH);
    this.lbl_name.text = line.type === ChatType.Server ? `[S${serverId}]${nick}` : nick;
    this.box_vip.visible = vipLevel > 0 && FuncUtils.FuncOpen(EFuncType.Vip);
    if (this.box_vip.visible) this.img_vip.src = PathMgr.getVipIcon(vipLevel);
    this.lbl_vip.text = vipLevel;
    this.lbl_time.visible = line.type === ChatType.Friend;
    this.lbl_time.text = this.lbl_time.visible ? `[${TimeUtils.dateFormat('MM-dd hh:mm', line.time)}]` : '';

    let distance = BUBBLE.x - 4;
    for (const node of [this.lbl_name, this.box_vip, this.lbl_time] as Node[]) {
      if (!node.visible) continue;
      node.x = this.fromSide(distance, node.width);
      distance += node.width + 10;
    }
  }

  /** `indent` is kept free left of the text, `foot` below it. Returns the bubble without its tip. */
  protected layOutBubble(indent = 0, foot = 0): { x: number; width: number; height: number } {
    const { lbl_body, img_bubble, btn_claim, isOwn } = this;
    const { maxWidth, padding, tip, shadow } = BUBBLE;
    lbl_body.width = maxWidth - 2 * padding - indent;
    const width = lbl_body.contentHeight > ONE_LINE ? maxWidth : lbl_body.contentWidth + 2 * padding + indent;
    const height = Math.max(56, lbl_body.contentHeight + 25);
    const x = this.fromSide(BUBBLE.x, width);
    img_bubble.src = PathMgr.getRes(`chat/${isOwn ? 'chat_bubble_own' : 'chat_bubble'}.png`);
    img_bubble.resize(width + tip, height + foot + shadow);
    img_bubble.x = isOwn ? x : x - tip;
    lbl_body.moveTo(x + padding + indent, BUBBLE.y + Math.round((height - lbl_body.contentHeight) / 2));
    const claimX = this.fromSide(BUBBLE.x + width + 4, btn_claim.width);
    btn_claim.moveTo(claimX, BUBBLE.y + (height - btn_claim.height) / 2);
    return { x, width, height: height + foot };
  }

  private layOutNotice(): void {
    const { lbl_body, img_notice, btn_claim } = this;
    lbl_body.width = NOTICE_TEXT.width - (btn_claim.visible ? btn_claim.width : 0);
    this.height = img_notice.height = Math.max(100, lbl_body.contentHeight + 38);
    lbl_body.moveTo(NOTICE_TEXT.x, Math.round((this.height - lbl_body.contentHeight) / 2));
    btn_claim.moveTo(WIDTH - 10 - btn_claim.width, (this.height - btn_claim.height) / 2);
  }

  private onLink(link: string): void {
    if (ChatData.admitLinkTap(LINK_PAUSE_MS)) ChatJumpUtils.doJump(link);
  }

  // --- Another player's head: a tap opens the card, a long press starts a mention ---------------

  private onHeadDown(): void {
    if (this.isOwn || !this.data) return;
    this.pressedAtMs = TimeUtils.getServerTimeMill();
    if (allowsMentions(this.data.type)) timers.once(LONG_PRESS_MS, this, this.onLongPress);
  }

  private onHeadMove({ hasMoved }: Pointer): void {
    if (hasMoved) this.endPress();
  }

  private endPress(): void {
    this.pressedAtMs = null;
    timers.clear(this, this.onLongPress);
  }

  private onLongPress(): void {
    this.endPress();
    const { rid, nick } = this.data!.msg.role!;
    if (FriendData.isBlackList(rid)) MsgTips.tipsError2Tag(TEXT_BLACK_LISTED);
    else R.notifyView(EEvent.chat_MsgAddname, { nick, rid });
  }

  private onHeadTap(): void {
    const { pressedAtMs } = this;
    const isShort = pressedAtMs !== null && TimeUtils.getServerTimeMill() - pressedAtMs < LONG_PRESS_MS;
    const sender = this.data?.msg.role;
    this.endPress();
    if (isShort && sender?.rid) openSenderCard(sender);
  }

  protected override doDestroy(): void {
    this.data = null;
  }
}

/** A template's text is markup already, and so is what the server wrote without a sender. */
function bodyOf({ type, msg }: ChatLine): string {
  const prefix = type === ChatType.System ? '[系统]' : '';
  if (msg.templateId) return prefix + msg.chatData;
  const words = TextUtils.matchExpress(msg.role ? TextUtils.fromPlayer(msg.chatData) : msg.chatData);
  // With a size given, the line's height does not depend on whether the pictures have loaded.
  return prefix + words.replace(/(emoticon_\d+\.png)(?=\[)/g, `$1${EMOTICON_SIZE}`);
}
