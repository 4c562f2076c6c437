import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ROADS } from '#enums/trials';
import { SResultAuto } from './SResultAuto';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SuperAnimPass]: { idx: number; isFirst: boolean };
  }
}

/** The super trial goes on with the next check of the same road, up to its last. */
export class SResultSuperTask extends SResultAuto {
  protected override get autoFight(): boolean {
    return SuperTaskData.autoFight;
  }
  protected override set autoFight(isOn: boolean) {
    SuperTaskData.autoFight = isOn;
  }

  protected override doStart(): void {
    if (SuperTaskData.isRoadFinished(SuperTaskData.lastBattleData!.type)) {
      this.doStyle1();
      return;
    }
    this.doStyle2();
    this.showNext();
  }

  protected override onNextClick(): void {
    this.closeView();
    SuperTaskModel.fight(SuperTaskData.lastBattleData!);
  }

  /** The road view counts its slots from the last road. */
  protected override onCloseClick(): void {
    this.closeView();
    R.notifyView(EEvent.SuperAnimPass, { idx: ROADS.length - SuperTaskData.lastBattleData!.type, isFirst: false });
  }
}
