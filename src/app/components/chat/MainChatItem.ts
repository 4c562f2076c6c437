import { ChatData, type ChatLine } from '#app/data/ChatData';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { NAME, wordsOf } from './words';

export interface MainChatItem extends Nodes<'a__main/MainChatItem'> {}

const WIDTH = 730;
const LEAST_HEIGHT = 32;
/** Milliseconds between two taps on links. */
const REST = 2000;

/** One line of what was said, as high as its text. A tap on a name tells who it is. */
export class MainChatItem extends AComponent {
  private line: ChatLine | null = null;

  protected override onCreate(): void {
    this.lbl_content.on('link', this, this.onLink);
  }

  setInfo(line: ChatLine): void {
    this.line = line;
    this.write(wordsOf(line));
  }

  protected write(words: string): void {
    const { lbl_content } = this.build();
    TextUtils.setRichHtml(lbl_content, words);
    const height = Math.max(LEAST_HEIGHT, lbl_content.contentHeight);
    lbl_content.y = height - lbl_content.contentHeight;
    this.resize(WIDTH, height);
  }

  private onLink(link: string): void {
    // The same tap goes on to whatever holds the line.
    ChatData.isForceHideChatView = true;
    const now = TimeUtils.getServerTimeMill();
    const role = this.line?.msg.role;
    if (now - ChatData.lastLickClickTIme <= REST || link !== NAME || !role) return;
    ChatData.lastLickClickTIme = now;
    const { rid, head, level, nick: name, headFrame } = role;
    R.notifyView(EEvent.Friend_RoleInfo, {
      roleInfo: { rid, head, level, name, headFrame },
      type: HeadClickType.Normal,
    });
  }

  protected override doDestroy(): void {
    this.line = null;
  }
}
