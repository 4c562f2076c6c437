import { ActCardsModel } from '#app/model/ActCardsModel';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ActMission } from './ActMission';

/** The tasks that earn keys for the flip cards. */
export class ActMission6223 extends ActMission {
  protected readonly requestTasks = ActCardsModel.LuckTreasureReq_1361001;
  protected readonly claim = ActCardsModel.LuckTreasureTaskRewardReq_1361004;

  protected get table() {
    return C.LuckTreasureTaskCfg;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_1361001]: reply => this.showTasks(reply),
      [EEvent.Activity_1361004]: reply => this.showTasks(reply),
    };
  }
}
