import { Panel } from '#engine';
import type { GItem } from '#formats/records';
import { ItemIcon } from '../extend/ItemIcon';

const GAP = 8;

/** Reward icons side by side, as high as the row. With a width of its own, it scrolls when they do not fit. */
export class RewardRow extends Panel {
  /** Where the icons stand while they fit. */
  align: 'left' | 'center' | 'right' = 'left';
  /** Kept and reused; those beyond the last reward are hidden. */
  readonly icons: ItemIcon[] = [];
  /** The last rewards, as JSON. */
  private shown = '';

  constructor() {
    super();
    this.direction = 'horizontal';
    this.headroom = GAP;
  }

  /** `isClaimed` puts a tick on each icon. */
  show(rewards: readonly GItem[], isClaimed = false): void {
    while (this.icons.length < rewards.length) this.icons.push(this.addChild(new ItemIcon()));
    const step = this.height + GAP;
    const width = rewards.length * step - GAP;
    this.contentWidth = width;
    const spare = Math.max(0, this.width - width);
    const left = { left: 0, center: spare / 2, right: spare }[this.align];
    for (const [i, icon] of this.icons.entries()) {
      icon.visible = i < rewards.length;
      if (!icon.visible) continue;
      icon.scaleX = icon.scaleY = this.height / ItemIcon.SizeHeight;
      icon.x = left + i * step;
      icon.setItemJSON(rewards[i]);
      icon.showFlog(isClaimed);
    }
    // An update shows the same rewards again, and must not scroll them back.
    const shown = JSON.stringify(rewards);
    if (shown !== this.shown) this.scrollBar.value = 0;
    this.shown = shown;
    this.scrollBar.touch = width > this.width;
  }
}
