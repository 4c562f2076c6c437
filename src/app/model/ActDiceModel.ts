import { ActDiceData } from '#app/data/ActDiceData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRedTest, recheckRed } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof ActDiceModel> {}
}

/** Messages of the dice board. */
export class ActDiceModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onFishRiskTaskReq_1360001]: EEvent.Activity_1360001,
    [ProtoDef.onFishRiskInfoReq_1360002]: EEvent.Activity_1360002,
    [ProtoDef.onFishRiskThrowReq_1360003]: EEvent.Activity_1360003,
    [ProtoDef.onFishRiskTaskRewardReq_1360004]: EEvent.Activity_1360004,
  } as const;

  static register(): void {
    ActDiceModel.addProto(ProtoDef.onFishRiskTaskReq_1360001, ProtoDef.onFishRiskThrowReq_1360003);
    ActDiceModel.addRelays();
    ActDiceModel.addGuard(ProtoDef.onFishRiskThrowReq_1360003);
    ActDiceModel.addClaims(ProtoDef.onFishRiskTaskRewardReq_1360004);
    ActivityDefinition.addKind(EActivityType.Act6222, {
      baseSkin: SkinEnum.Act6222,
      configTable: 'FishRiskRewardCfg',
      requestData: ActDiceModel.FishRiskInfoReq_1360002,
      requestTasks: ActDiceModel.FishRiskTaskReq_1360001,
      holdsEach: true,
    });
    addRedTest(EActivityType.Act6222, id =>
      ActDiceData.IData_mission_6222[id] ? ActDiceData.checkMission6222Red(id) : null,
    );
  }

  static FishRiskTaskReq_1360001(aid: number): void {
    ActDiceModel.sendMsg(ProtoDef.onFishRiskTaskReq_1360001, { aid });
  }

  static FishRiskInfoReq_1360002(aid: number): void {
    ActDiceModel.sendMsg(ProtoDef.onFishRiskInfoReq_1360002, { aid });
  }

  static FishRiskThrowReq_1360003(aid: number): void {
    ActDiceModel.sendMsg(ProtoDef.onFishRiskThrowReq_1360003, { aid });
  }

  static FishRiskTaskRewardReq_1360004(aid: number, tid: number): void {
    ActDiceModel.sendMsg(ProtoDef.onFishRiskTaskRewardReq_1360004, { aid, tid });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static onFishRiskTaskReq_1360001({ tasks, aid }: Reply<ProtoDef.onFishRiskTaskReq_1360001>): void {
    ActDiceData.IData_mission_6222[aid] = tasks;
    recheckRed(aid);
  }

  static onFishRiskThrowReq_1360003(): void {
    ActDiceData.holdReward();
    if (!ActDiceData.hasBoard) ActDiceData.showReward();
  }
}
