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
  /** The id of the button's caption, whether the tier is reached or not. Replaces the common ones. */
  caption?: number;
  progress?: { value: number; max: number };
}

declare module '#engine/base/Events' {
  interface EventArguments {
    tierClaim: [tier: RewardTier];
    tierUnreached: [tier: RewardTier];
  }
}

/** One goal with its rewards. Events: `tierClaim` and `tierUnreached`. */
export class RewardTierRow extends ItemBox<RewardTier> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => this.emit('tierClaim', this.item));
    this.btn_claim.on('unreached', this, () => this.emit('tierUnreached', this.item));
  }

  protected override dataChanged(): void {
    const { title, rewards, state, caption, progress } = this.item;
    this.lbl_title.text = title;
    this.img_claimed.visible = state === 'claimed';
    this.rewards.show(rewards, state === 'claimed');
    this.btn_claim.visible = state !== undefined;
    if (state) this.btn_claim.state = state;
    if (caption) this.btn_claim.button.lan = caption;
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
