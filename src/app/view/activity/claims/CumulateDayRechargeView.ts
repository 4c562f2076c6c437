import { claimState } from '#app/components/rewards/ClaimButton';
import { ActChargeData } from '#app/data/ActChargeData';
import { ActChargeModel } from '#app/model/ActChargeModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { BLANK, type Claim } from '../tiers/ClaimItem';
import { ClaimPage, readyFirst } from '../tiers/ClaimPage';
import { highlighted } from '../tiers/highlighted';

export interface CumulateDayRechargeView
  extends Pick<Nodes<'activity/cumulateDayRecharge/CumulateDayRechargeView'>, 'img_rule'> {}

const TEXT_GOAL = 12604040;

/** Rewards for the days with a payment. */
export class CumulateDayRechargeView extends ClaimPage<Cfg<'CumulativeRewardCfg'>> {
  protected readonly updateEvent = EEvent.CumuDayRechargeUpdate;

  protected override onCreate(): void {
    this.clearServerFlag();
    this.bgcomp.showDesc = false;
    this.img_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.CumulateDayRecharge));
  }

  protected describe(): Claim[] {
    const { activityId } = this;
    const days = ActChargeData.getCumuDayRechargeData(activityId)?.days ?? 0;
    const claims = this.configList.map(({ id, dayNum, reward }) => ({
      text: L.getLanFM(TEXT_GOAL, highlighted(dayNum)),
      rewards: reward,
      state: claimState(days >= dayNum, ActChargeData.getCumuDayRechargeRew(activityId, id)),
      claim: () => ActChargeModel.getCumuDayChargeRew(activityId, id),
    }));
    return [...readyFirst(claims), BLANK];
  }
}
