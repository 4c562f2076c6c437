import { ActCardsData } from '#app/data/ActCardsData';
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
  interface Bodies extends Relayed<typeof ActCardsModel> {}
}

/** Messages of the flip cards. */
export class ActCardsModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onLuckTreasureReq_1361001]: EEvent.Activity_1361001,
    [ProtoDef.onLuckTreasureInfoReq_1361002]: EEvent.Activity_1361002,
    [ProtoDef.onLuckTreasureSelectReq_1361003]: EEvent.Activity_1361003,
    [ProtoDef.onLuckTreasureTaskRewardReq_1361004]: EEvent.Activity_1361004,
    [ProtoDef.onLuckTreasureDrawReq_1361005]: EEvent.Activity_1361005,
  } as const;

  static register(): void {
    ActCardsModel.addProto(
      ProtoDef.onLuckTreasureReq_1361001,
      ProtoDef.onLuckTreasureInfoReq_1361002,
      ProtoDef.onLuckTreasureTaskRewardReq_1361004,
    );
    ActCardsModel.addRelays();
    ActCardsModel.addGuard(ProtoDef.onLuckTreasureSelectReq_1361003);
    ActCardsModel.addClaims(ProtoDef.onLuckTreasureTaskRewardReq_1361004);
    ActCardsModel.addGuard(ProtoDef.onLuckTreasureDrawReq_1361005);
    ActivityDefinition.addKind(EActivityType.Act6223, {
      baseSkin: SkinEnum.Act6223,
      configTable: 'LuckTreasureRewardCfg',
      requestData: ActCardsModel.LuckTreasureInfoReq_1361002,
      requestTasks: aid => {
        ActCardsModel.LuckTreasureReq_1361001(aid);
        ActCardsModel.LuckTreasureInfoReq_1361002(aid);
      },
    });
    addRedTest(EActivityType.Act6223, id =>
      ActCardsData.IData_6223 && ActCardsData.IData_mission_6223[id] ? ActCardsData.checkMission6223Red(id) : null,
    );
  }

  static LuckTreasureReq_1361001(aid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureReq_1361001, { aid });
  }

  static LuckTreasureInfoReq_1361002(aid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureInfoReq_1361002, { aid });
  }

  static LuckTreasureSelectReq_1361003(aid: number, tid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureSelectReq_1361003, { aid, tid });
  }

  static LuckTreasureTaskRewardReq_1361004(aid: number, tid: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureTaskRewardReq_1361004, { aid, tid });
  }

  static LuckTreasureDrawReq_1361005(aid: number, local: number): void {
    ActCardsModel.sendMsg(ProtoDef.onLuckTreasureDrawReq_1361005, { aid, local });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static onLuckTreasureReq_1361001({ tasks, aid }: Reply<ProtoDef.onLuckTreasureReq_1361001>): void {
    ActCardsData.IData_mission_6223[aid] = tasks;
    recheckRed(aid);
  }

  static onLuckTreasureTaskRewardReq_1361004(reply: Reply<ProtoDef.onLuckTreasureTaskRewardReq_1361004>): void {
    ActCardsModel.onLuckTreasureReq_1361001(reply);
  }

  static onLuckTreasureInfoReq_1361002(info: Reply<ProtoDef.onLuckTreasureInfoReq_1361002>): void {
    ActCardsData.IData_6223 = info;
    recheckRed(info.aid);
  }
}
