import { ChatData, type ChatLine } from '#app/data/ChatData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { clock } from '#engine';
import type { Nodes } from '#generated/nodes';
import { openSenderCard } from './openSenderCard';
import { NAME, wordsOf } from './words';

export interface MainChatItem extends Nodes<'a__main/MainChatItem'> {}

const WIDTH = 654;
const LEAST_HEIGHT = 32;
const LINK_PAUSE_MS = 2000;
/** A press so soon after a new line was meant for the link that has just moved up. */
const NOTICE_MS = 250;

/** One chat line, as high as its text. A tap on the name opens the player's card. */
export class MainChatItem extends AComponent {
  private line: ChatLine | null = null;
  private shownAt = 0;
  private isPressedTooSoon = false;

  protected override onCreate(): void {
    this.lbl_content.on('down', this, this.onPress);
    this.lbl_content.on('link', this, this.onLink);
  }

  setInfo(line: ChatLine): void {
    this.line = line;
    this.shownAt = clock.now;
    this.write(wordsOf(line));
  }

  protected write(words: string): void {
    const { lbl_content } = this;
    TextUtils.setRichHtml(lbl_content, words);
    const height = Math.max(LEAST_HEIGHT, lbl_content.contentHeight);
    lbl_content.y = height - lbl_content.contentHeight;
    this.resize(WIDTH, height);
  }

  private onPress(): void {
    const newest = this.parent!.children.at(-1) as MainChatItem;
    this.isPressedTooSoon = clock.now < newest.shownAt + NOTICE_MS;
  }

  private onLink(link: string): void {
    // The same tap goes on to whatever holds the line.
    ChatData.isForceHideChatView = true;
    // It must not join another guild or team. A name only opens a card.
    if (link !== NAME && this.isPressedTooSoon) return;
    if (!ChatData.admitLinkTap(LINK_PAUSE_MS)) return;
    const role = this.line?.msg.role;
    if (link === NAME && role) openSenderCard(role);
    else ChatJumpUtils.doJump(link);
  }

  protected override doDestroy(): void {
    this.line = null;
  }
}
