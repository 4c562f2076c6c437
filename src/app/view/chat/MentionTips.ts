import { type ChatLine, isSameMessage } from '#app/data/ChatData';
import type { Node } from '#engine';
import { ChatTips } from './ChatTips';
import type { MessageArea } from './MessageArea';

/** Offers the mentions that a channel held when the player entered it, one at a time. */
export class MentionTips {
  /** Those that have not been offered yet, newest first. */
  private curSpMsg: ChatLine[] = [];

  constructor(
    private readonly box: Node,
    private readonly messages: MessageArea,
  ) {
    // A new line or the player's finger brings the newest line back into view.
    messages.on('scroll', this, () => messages.scrollBar.atEnd && this.back?.destroy());
  }

  private get tips(): ChatTips[] {
    return [...this.box.children] as ChatTips[];
  }

  private get back(): ChatTips | undefined {
    return this.tips.find(tip => !tip.mention);
  }

  start(mentions: readonly ChatLine[]): void {
    for (const tip of this.tips) tip.destroy();
    this.curSpMsg = [...mentions];
    this.showNext();
  }

  showNext(): void {
    const mention = this.curSpMsg.shift();
    if (mention) this.box.addChild(new ChatTips(mention));
  }

  /** A tip was tapped. Without a line it was the one that leads back. */
  follow(line?: ChatLine): void {
    this.showNext();
    if (!line) {
      this.messages.scrollToEnd();
      return;
    }
    if (!this.messages.scrollToLine(line)) this.back?.destroy();
    else if (!this.back) {
      this.box.addChild(new ChatTips());
      // The tip has made the area shorter.
      this.messages.scrollToLine(line);
    }
  }

  /** The line has left its channel. */
  remove(line: ChatLine): void {
    this.tips.find(({ mention }) => mention && isSameMessage(mention, line))?.destroy();
  }
}
