import type { ChatLine } from '#app/data/ChatData';
import { MainChatItem } from './MainChatItem';
import { wordsOf } from './words';

/** A line that mentions the player. */
export class MainSpMsgItem extends MainChatItem {
  setData(line: ChatLine): void {
    this.write(wordsOf(line, true));
  }
}
