import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface TeamNoticeItem extends Nodes<'team/TeamNoticeItem'> {}

const RIM = 10;

/** A line that flies across the screen. Its label is plain, so a player's text is never markup. */
export class TeamNoticeItem extends AComponent {
  setText(text: string): void {
    const { lbl_text } = this.build();
    lbl_text.text = text;
    this.width = lbl_text.textWidth + 2 * RIM;
  }
}
