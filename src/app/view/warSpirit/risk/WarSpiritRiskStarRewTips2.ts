import { AComponent } from '#core/component/AComponent';
import type { Node } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritRiskStarRewTips2 extends Nodes<'warSpirit/risk/WarSpiritRiskStarRewTips2'> {}

const PADDING = 20;

/** A chest's contents in a strip next to it. It covers its screen, and a tap beside the strip hides it. */
export class WarSpiritRiskStarRewTips2 extends AComponent {
  protected override onCreate(): void {
    this.img_mask.on('click', this, () => (this.visible = false));
  }

  showBy(chest: Node, side: 'below' | 'right', rewards: readonly GItem[]): void {
    const { box_strip: strip, rewards: icons } = this;
    this.visible = true;
    icons.show(rewards);
    strip.width = icons.width + 2 * PADDING;
    const corner = chest.toStage(0, 0);
    const { x, y } = this.fromStage(corner.x, corner.y);
    if (side === 'right') strip.moveTo(x + chest.width, y + (chest.height - strip.height) / 2);
    else strip.moveTo(Math.min(x + (chest.width - strip.width) / 2, this.width - strip.width), y + chest.height);
  }
}
