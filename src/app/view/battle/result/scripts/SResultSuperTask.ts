import { askFeature, tellFeature } from '#core/features';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SResultAuto } from './SResultAuto';

/** The fight of a trial that was sent last. */
export interface LastTrial {
  form: number;
  func: EFuncType;
  type: number;
  camptype?: number;
}
export const lastTrial = (): LastTrial | null => askFeature<LastTrial>('SuperTaskData.lastBattleData') ?? null;

/** Roads of the great trial; the first stands last on its screen. */
const ROADS = 3;

/** Trials go on with the next check of the same road. */
export class SResultSuperTask extends SResultAuto {
  protected override get autoFight(): boolean {
    return askFeature<boolean>('SuperTaskData.autoFight') ?? false;
  }
  protected override set autoFight(isOn: boolean) {
    tellFeature('SuperTaskData.autoFight', isOn);
  }

  protected override doStart(): void {
    this.doStyle2();
    this.showNext();
  }

  protected override onNextClick(): void {
    const trial = lastTrial();
    this.closeView();
    if (trial?.func === EFuncType.SuperTask) askFeature('SuperTaskModel.ChallSmeltReq', trial.type);
    if (trial?.func === EFuncType.TeamTask) askFeature('SuperTaskModel.ChallCampReq', trial.camptype, trial.type);
  }

  protected override onCloseClick(): void {
    const trial = lastTrial();
    this.closeView();
    if (trial?.func === EFuncType.SuperTask)
      R.notifyView(EEvent.SuperAnimPass, { idx: ROADS - trial.type, isFirst: false });
  }
}
