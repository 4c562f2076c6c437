import { L } from '#app/config/L';
import { currentPrize } from '#app/data/reward/fightPrize';
import { SResultCom } from './SResultCom';

/** The others of the team go on: the screen never waits for long. Helping too often brings nothing. */
export class SResultTeamCopy extends SResultCom {
  protected override doStart(): void {
    this.doStyle1();
    this.closeSoon();
    if (!currentPrize()?.awards.length) this.showTips(L.getLan(1140072));
  }
}
