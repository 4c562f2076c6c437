import { askFeature } from '#core/features';
import { SResultBase } from './SResultBase';

/** The same fight again, as often as the day allows. */
export class SResultDaily extends SResultBase {
  battleType = 0;

  protected override doStart(): void {
    const left = askFeature<{ num: number } | null>('DailyData.getDataByBattleType', this.battleType)?.num;
    if (left) this.doStyle3();
    else this.doStyle1();
    this.owner.btn_next.text = '下一场';
  }

  protected override onNextClick(): void {
    askFeature('DailyModel.DailyFightReq', askFeature('DailyData.fightTid'), false);
    this.closeView();
  }
}
