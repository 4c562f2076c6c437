import { headPicture } from '#app/components/icon/heads';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import type { GChatMsg } from '#formats/messages/chat';
import type { Nodes } from '#generated/nodes';

export interface TeamNoticeItem extends Nodes<'team/TeamNoticeItem'> {}

const RIM = 10;
const NICK_COLOUR = '#5da2f5';

/** A line that flies across the screen. */
export class TeamNoticeItem extends AComponent {
  /** A team member's line, with head, name and emoticons. */
  setInfo({ role, chatData }: GChatMsg): void {
    const { headIcon, lbl_rich, lbl_text } = this;
    const nick = TextUtils.setColorString(`${TextUtils.fromPlayer(role?.nick ?? '')}：`, NICK_COLOUR);
    headIcon.visible = true;
    headIcon.src = headPicture(role?.head ?? 0);
    lbl_text.text = '';
    lbl_rich.text = nick + TextUtils.matchExpress(TextUtils.fromPlayer(chatData));
    this.width = lbl_rich.x + lbl_rich.contentWidth + RIM;
  }

  /** A plain line, which is never markup. */
  setInfo2({ chatData }: Pick<GChatMsg, 'chatData'>): void {
    const { headIcon, lbl_rich, lbl_text } = this;
    headIcon.visible = false;
    lbl_rich.text = '';
    lbl_text.text = TextUtils.onOneLine(chatData);
    this.width = lbl_text.textWidth + 2 * RIM;
  }
}
