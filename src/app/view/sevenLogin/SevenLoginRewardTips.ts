import { AView } from '#core/base/AView';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SevenLoginRewardTips extends Nodes<'sevenLogin/SevenLoginRewardTips'> {}

/** More rewards than this go into the scrolling list. */
const MAX_IN_ROW = 3;

/** A preview of the rewards of a cell that shows only one picture. */
export class SevenLoginRewardTips extends AView<readonly GItem[]> {
  protected override onCreate(): void {
    const rewards = this.viewInfo?.data ?? [];
    this.list.visible = rewards.length > MAX_IN_ROW;
    if (this.list.visible) this.list.array = rewards.map(itemData => ({ itemData }));
    else this.rewards.show(rewards);
  }
}
