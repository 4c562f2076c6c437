import { claimState } from '#app/components/rewards/ClaimButton';
import type { RewardTier } from '#app/components/rewards/RewardTierRow';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritRiskStarRewTips1 extends Nodes<'warSpirit/risk/WarSpiritRiskStarRewTips1'> {}

const TEXT_GOAL = 90911054;

/** The star rewards of a chapter, which is its data. */
export class WarSpiritRiskStarRewTips1 extends AView<number> {
  protected override onCreate(): void {
    this.tiers.on('tierClaim', this, ({ id }) => WarSpiritModel.WarSpiritRiskStarRew(id));
    this.tiers.on('tierUnreached', this, () => R.notifyView(EEvent.WarSpiritRiskMainView, this.data));
    this.onRefresh();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.WarSPiritRiskUpdateStarRew];
  }
  override handleMessage(): void {
    this.onRefresh();
  }

  /** Also after a visit to the chapter, where the player may have earned stars. */
  override onRefresh(): void {
    const chapter = this.data;
    const stars = HeroWarSpiritData.getChapterStars(chapter);
    this.tiers.update(
      HeroWarSpiritData.getStarRewards(chapter).map(
        ({ rewardId, star, reward }): RewardTier => ({
          id: rewardId,
          title: L.getLanFM(TEXT_GOAL, star, stars, star),
          rewards: reward,
          state: claimState(stars >= star, HeroWarSpiritData.checkStarState(rewardId)),
        }),
      ),
    );
  }
}
