import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { ActivityModel } from '#app/model/ActivityModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RewardBadge } from './RewardBadge';

/** The next reward for time online. A tap takes it when it is ready, and opens the list of all before that. */
export class OnlineRewardIcon extends RewardBadge {
  protected readonly readyText = '';

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  private get onlineInfo() {
    return ActivityLogicData.getNextOnlineInfo();
  }

  updateInfo(isCity: boolean): void {
    const next = this.onlineInfo;
    this.visible = isCity && next !== null && FuncUtils.FuncOpen(EFuncType.OnlineReward);
    if (next) this.showReward(C.OnlineRewardsCfg[next.tid]?.rewards, next.time);
  }

  protected override onReady(): void {
    R.notifyView(EEvent.UpdateOnlineRewards);
  }

  private onTap(): void {
    const next = this.onlineInfo;
    if (next && ActivityLogicData.getCanReceive(next.tid)) {
      ActivityModel.ReqOnlineReward(next.tid);
      ports.guide.onActionBegun();
      return;
    }
    ports.guide.onActionImpossible();
    R.notifyView(EEvent.OnlineRewardsOpen);
  }
}
