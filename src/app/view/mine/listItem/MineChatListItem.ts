import type { MineChatEntry } from '#app/data/MineTeamData';
import { RoleData } from '#app/data/RoleData';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Nodes } from '#generated/nodes';

export interface MineChatListItem extends Nodes<'mine/listItem/MineChatListItem'> {}

const HEAD_WIDTH = 76;
const BUBBLE = { paddingX: 50, paddingY: 25, wide: 305, minHeight: 46, tip: 30 };
const ONE_LINE_HEIGHT = 40;

export const chatMarkup = (text: string): string => TextUtils.matchExpress(TextUtils.fromPlayer(text));

/** A chat line. The player's own are mirrored to the right. */
export class MineChatListItem extends AComponent {
  show({ rid, head, level, nick, time, chatText }: MineChatEntry): void {
    const { com_head, box_sender, img_bubble, lbl_text } = this;
    const isOwn = RoleData.checkIsMy(rid);
    const xOf = (left: number, width: number): number => (isOwn ? this.width - left - width : left);
    com_head.setHead(head, level);
    this.lbl_name.text = nick;
    this.lbl_time.text = `[${TimeUtils.dateFormat('MM-dd hh:mm:ss', time)}]`;
    lbl_text.text = chatMarkup(chatText);
    const { contentWidth, contentHeight } = lbl_text;
    const width = contentHeight > ONE_LINE_HEIGHT ? BUBBLE.wide : contentWidth + BUBBLE.paddingX;
    img_bubble.resize(width, Math.max(BUBBLE.minHeight, contentHeight + BUBBLE.paddingY));
    img_bubble.scaleX = isOwn ? -1 : 1;
    img_bubble.x = xOf(HEAD_WIDTH, 0);
    com_head.x = xOf(0, HEAD_WIDTH);
    box_sender.x = xOf(HEAD_WIDTH + 10, box_sender.width);
    lbl_text.x = xOf(HEAD_WIDTH + BUBBLE.tip, width - BUBBLE.paddingX);
    this.height = Math.max(100, img_bubble.height + 40);
  }
}
