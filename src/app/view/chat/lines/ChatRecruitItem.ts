import { type ChatLine, templateKindOf } from '#app/data/ChatData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { ChatTemplateUtils } from '#app/utils/ChatTemplateUtils';
import { PathMgr } from '#core/utils/PathMgr';
import { ChatTemplateType } from '#enums/chat';
import type { Nodes } from '#generated/nodes';
import { BUBBLE, ChatItem } from './ChatItem';

export interface ChatRecruitItem extends Nodes<'chat/ChatRecruitItem'> {}

/** For each kind of recruitment: its sign, and which of its segments holds the link to join. */
const RECRUITMENTS: Partial<Record<number, { sign: string; segment: number }>> = {
  [ChatTemplateType.GuildRecruit]: { sign: 'icon_warn_11.png', segment: 2 },
  [ChatTemplateType.TeamCopy]: { sign: 'icon_warn_6.png', segment: 1 },
  [ChatTemplateType.MineTeam]: { sign: 'icon_warn_9.png', segment: 0 },
  [ChatTemplateType.JJCTeam]: { sign: 'icon_warn_13.png', segment: 0 },
};
const SIGN_ROOM = 65;
const BUTTON_ROOM = 60;

export const isRecruitment = ({ msg }: ChatLine): boolean => templateKindOf(msg) in RECRUITMENTS;

/** A guild's or a team's search for members, with a button to join. */
export class ChatRecruitItem extends ChatItem {
  protected override onCreate(): void {
    super.onCreate();
    this.btn_join.on('click', this, this.onJoin);
  }

  override setInfo(line: ChatLine): void {
    const { img_sign, btn_join } = this;
    img_sign.visible = btn_join.visible = false;
    img_sign.src = PathMgr.getRes(`chat/${RECRUITMENTS[templateKindOf(line.msg)]!.sign}`);
    super.setInfo(line);
  }

  protected override layOutBubble(): { x: number; width: number; height: number } {
    const { img_sign, btn_join } = this;
    const bubble = super.layOutBubble(SIGN_ROOM, BUTTON_ROOM);
    img_sign.visible = btn_join.visible = true;
    img_sign.x = bubble.x + 16;
    btn_join.moveTo(bubble.x + bubble.width - btn_join.width - 14, BUBBLE.y + bubble.height - BUTTON_ROOM);
    return bubble;
  }

  private onJoin(): void {
    const { msg } = this.data!;
    const segment = msg.templateFiters?.[RECRUITMENTS[templateKindOf(msg)]!.segment];
    if (segment) ChatJumpUtils.doJump(ChatTemplateUtils.linkOf(segment));
  }
}
