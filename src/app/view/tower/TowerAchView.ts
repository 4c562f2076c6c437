import { claimState } from '#app/components/rewards/ClaimButton';
import type { RewardTier } from '#app/components/rewards/RewardTierRow';
import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ClearanceState, TowerType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';

export interface TowerAchView extends Nodes<'tower/TowerAchView'> {}

const TEXT_CLAIM = 1080002;
const TEXT_FLOOR_GOAL = 1080005;
const TEXT_ENDLESS_TITLE = 1080014;
const TEXT_ETERNITY_TITLE = 1083002;
const TEXT_STAR_GOAL = 1083012;

const floorTiers = (): RewardTier[] =>
  rowsOf(C.TowInfAchCfg).map(({ id, level, rew }) => ({
    id,
    title: L.getLanFM(TEXT_FLOOR_GOAL, level),
    rewards: rew,
    state: claimState(TowerData.curLevel >= level, TowerData.getAchState(id) === ClearanceState.Claimed),
    caption: TEXT_CLAIM,
  }));

function starTiers(): RewardTier[] {
  const total = TowerData.getEternityStars();
  return rowsOf(C.TowSeniorInfAchCfg).map(({ id, star, rew }) => ({
    id,
    title: L.getLanFM(TEXT_STAR_GOAL, star, Math.min(total, star), star),
    rewards: rew,
    state: claimState(total >= star, TowerData.checkStarRew(id)),
    caption: TEXT_CLAIM,
  }));
}

/** The clearance rewards of the endless tower, or the star rewards of the eternity tower. */
export class TowerAchView extends AView<{ type: TowerType }> {
  private get isEndless(): boolean {
    return this.viewInfo?.data?.type !== TowerType.Eternity;
  }

  protected override onCreate(): void {
    const claim = this.isEndless ? TowerModel.getTowerReward : TowerModel.getTowerEternityRew;
    this.popUp.title = L.getLan(this.isEndless ? TEXT_ENDLESS_TITLE : TEXT_ETERNITY_TITLE);
    this.m_pList.on('tierClaim', this, ({ id }) => claim(id));
    this.onRefresh();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TowerReUpdate, EEvent.TowerEternityReUpdate];
  }

  override handleMessage(): void {
    this.onRefresh();
  }

  override onRefresh(): void {
    this.m_pList.show(this.isEndless ? floorTiers() : starTiers());
  }
}
