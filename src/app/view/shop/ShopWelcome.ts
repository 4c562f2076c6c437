import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { clamp, timers, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface ShopWelcome extends Nodes<'shop/ShopWelcome'> {}

const LINE_MS = 5000;
const GROW_MS = 200;
const TEXT_WIDTH = { least: 50, most: 180 };
const PADDING = { x: 56, y: 32 };

/** The shop keeper's bubble, which says the shop's lines in turn. */
export class ShopWelcome extends AComponent {
  private lines: readonly number[] = [];
  private next = 0;

  /** Takes the ids of language texts. */
  show(lines: readonly number[]): void {
    this.lines = lines;
    this.next = 0;
    this.visible = lines.length > 0;
    timers.clear(this, this.sayNext);
    if (lines.length) this.sayNext();
    if (lines.length > 1) timers.loop(LINE_MS, this, this.sayNext);
  }

  private sayNext(): void {
    const { img_bubble, lbl_words } = this;
    lbl_words.visible = false;
    lbl_words.width = TEXT_WIDTH.most;
    lbl_words.text = TextUtils.matchExpress(L.getLan(this.lines[this.next++ % this.lines.length]));
    const width = clamp(TEXT_WIDTH.least, TEXT_WIDTH.most, lbl_words.contentWidth) + PADDING.x;
    tweens.clearAll(img_bubble);
    img_bubble.resize(TEXT_WIDTH.least + PADDING.x, Math.max(this.height, lbl_words.contentHeight + PADDING.y));
    tweens.to(img_bubble, { width }, GROW_MS, { done: () => (lbl_words.visible = true) });
  }
}
