import { DailyData } from '#app/data/DailyData';
import { DailyModel } from '#app/model/DailyModel';
import { SResultBase } from './SResultBase';

/** Offers the same daily dungeon again while a free attempt is left. */
export class SResultDaily extends SResultBase {
  battleType = 0;

  protected override doStart(): void {
    if (DailyData.getTodayTimesByBattleType(this.battleType)) this.doStyle3();
    else this.doStyle1();
    this.owner.btn_next.text = '下一场';
  }

  protected override onNextClick(): void {
    DailyModel.DailyFightReq(DailyData.fightTid, false);
    this.closeView();
  }
}
