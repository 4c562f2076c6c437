import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { ClaimState } from './ClaimButton';

export interface RewardTierRow extends Nodes<'components/RewardTierRow'> {}

export interface RewardTier {
  id: number;
  /** The goal, or the band of ranks. May hold markup. */
  title: string;
  rewards: readonly GItem[];
  /** Left out for a preview, which has no button. */
  state?: ClaimState;
  progress?: { value: number; max: number };
}

/** One goal with its rewards. Events: `claim` and `unreached`, with the tier. */
export class RewardTierRow extends ItemBox<RewardTier> {
  protected override onCreate(): void {
    for (const event of ['claim', 'unreached']) this.btn_claim.on(event, this, () => this.emit(event, this.itemData));
  }

  protected override dataChanged(): void {
    const { title, rewards, state, progress } = this.itemData!;
    this.lbl_title.text = title;
    this.img_claimed.visible = state === 'claimed';
    this.rewards.show(rewards, state === 'claimed');
    this.btn_claim.visible = state !== undefined;
    if (state) this.btn_claim.state = state;
    this.bar.visible = progress !== undefined;
    if (progress) this.showProgress(Math.min(progress.value, progress.max), progress.max);
  }

  private showProgress(value: number, max: number): void {
    this.bar.color = value < max ? 'gold' : 'green';
    this.bar.max = max;
    this.bar.value = value;
    this.bar.setText(`${AUtils.numberFormat(value)}/${AUtils.numberFormat(max)}`);
  }
}
