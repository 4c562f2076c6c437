import { currentPrize } from '#app/data/reward/fightPrize';
import { L } from '#core/config/L';
import { SResultCom } from './SResultCom';

const TEXT_NO_REWARD_LEFT = 1140072;

/** Closes soon, as the team goes on. Helping too often gives no reward. */
export class SResultTeamCopy extends SResultCom {
  protected override doStart(): void {
    this.doStyle1();
    this.closeSoon();
    if (!currentPrize()?.awards.length) this.showTips(L.getLan(TEXT_NO_REWARD_LEFT));
  }
}
