import { ActDiceModel } from '#app/model/ActDiceModel';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ActMission } from './ActMission';

/** The tasks that earn dice. */
export class ActMission6222 extends ActMission {
  protected readonly requestTasks = ActDiceModel.FishRiskTaskReq_1360001;
  protected readonly claim = ActDiceModel.FishRiskTaskRewardReq_1360004;

  protected get table() {
    return C.FishRiskTaskCfg;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_1360001]: reply => this.showTasks(reply),
      [EEvent.Activity_1360004]: reply => this.showTasks(reply),
    };
  }
}
