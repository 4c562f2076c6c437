import { AView } from '#core/base/AView';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SevenLoginRewardTips extends Nodes<'sevenLogin/SevenLoginRewardTips'> {}

/** The rewards of a day whose cell shows only the first. */
export class SevenLoginRewardTips extends AView<readonly GItem[]> {
  protected override onCreate(): void {
    this.rewards.show(this.viewInfo?.data ?? []);
  }
}
