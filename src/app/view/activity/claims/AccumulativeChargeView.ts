import { claimState } from '#app/components/rewards/ClaimButton';
import { ActChargeData } from '#app/data/ActChargeData';
import { ActChargeModel } from '#app/model/ActChargeModel';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Claim } from '../tiers/ClaimItem';
import { ClaimPage, readyFirst } from '../tiers/ClaimPage';
import { highlighted } from '../tiers/highlighted';

/** Tiers above this amount show only to players who have paid as much in all. */
const BIG_SPENDER = 5000;

/** Rewards for the amount paid during the activity. */
export class AccumulativeChargeView extends ClaimPage<Cfg<'BusActTotalChargeCfg'>> {
  protected readonly updateEvent = EEvent.AccumulativeChargeView;

  protected override onCreate(): void {
    this.clearServerFlag();
  }

  override onRefresh(): void {
    super.onRefresh(false);
  }

  protected describe(): Claim[] {
    const { activityId } = this;
    const sumRmb = ActChargeData.getAllAccumulativeChargeData(activityId);
    const rmb = ActChargeData.getAccumulativeChargeData(activityId);
    const rows = this.configList.filter(({ charge }) => charge <= BIG_SPENDER || sumRmb >= BIG_SPENDER);
    const claims = rows
      .sort((a, b) => a.charge - b.charge)
      .map(({ id, charge, reward }) => ({
        text: `累计充值${highlighted(charge)}元`,
        progress: `进度：${Math.min(rmb, charge)} / ${charge}`,
        rewards: reward,
        state: claimState(rmb >= charge, ActChargeData.getAccumulativeChargeDataByTid(activityId, id)),
        claim: () => ActChargeModel.BATotalChargeRewardReq(id, activityId),
      }));
    return readyFirst(claims);
  }
}
