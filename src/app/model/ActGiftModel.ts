import { ActGiftData } from '#app/data/ActGiftData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRowsRedTest } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof ActGiftModel> {}
}

/** The activities that sell gift packs. Their pages start the payments. */
export class ActGiftModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onLimitGiftActiDataReq_1324000]: EEvent.Activity_1324000,
    [ProtoDef.onOptionalActiDataReq_1331000]: EEvent.Activity_1331000,
    [ProtoDef.onFitPackActiReq_1331001]: EEvent.Activity_1331001,
    [ProtoDef.onUpdatePackActiResp_1331050]: EEvent.Activity_1331050,
  } as const;

  static register(): void {
    ActGiftModel.addProto(
      ProtoDef.WeekGiftDataResp,
      ProtoDef.GetWeekRechargeAwardResp,
      ProtoDef.DailyInfoResp,
      ProtoDef.RewardResp,
      ProtoDef.onOptionalActiDataReq_1331000,
      ProtoDef.onFitPackActiReq_1331001,
      ProtoDef.onUpdatePackActiResp_1331050,
    );
    ActGiftModel.addRelays();
    ActGiftModel.addClaims(ProtoDef.GetWeekRechargeAwardResp);
    ActGiftModel.addGuard(ProtoDef.RewardResp);
    ActGiftModel.addGuard(ProtoDef.onFitPackActiReq_1331001);

    ActivityDefinition.addKind(EActivityType.LimitGift, {
      baseSkin: SkinEnum.LimitTimeGift,
      configTable: 'BusActRecGiftCfg',
      requestData: ActGiftModel.LimitGiftActiDataReq_1324000,
      uiTypeSkin: [
        { type: 2, skin: SkinEnum.LimitTimeGift },
        { type: 3, skin: SkinEnum.LimitTimeGiftView3 },
      ],
    });
    ActivityDefinition.addKind(EActivityType.WonderfulAct, {
      baseSkin: SkinEnum.WeekGiftView,
      configTable: 'WeekGiftCfg',
      requestData: ActGiftModel.WeekGiftDataReq,
      holdsEach: true,
      uiTypeSkin: [{ type: 2, skin: SkinEnum.WeekGiftView }],
    });
    ActivityDefinition.addKind(EActivityType.DailyGift, {
      baseSkin: SkinEnum.DailyGiftView,
      configTable: 'DailyGiftCfg',
      requestData: ActGiftModel.DailyInfoReq,
    });
    ActivityDefinition.addKind(EActivityType.Act6254, {
      baseSkin: SkinEnum.Act6254,
      configTable: 'OptionalCfg',
      requestData: ActGiftModel.OptionalActiDataReq_1331000,
    });

    addRowsRedTest(EActivityType.WonderfulAct, ActGiftData.isWeekGiftRed);
    addRowsRedTest(EActivityType.DailyGift, ActGiftData.isDailyGiftRed);
  }

  // --- Requests ----------------------------------------------------------------------------

  static LimitGiftActiDataReq_1324000(activityId: number): void {
    ActGiftModel.sendMsg(ProtoDef.onLimitGiftActiDataReq_1324000, { activityId });
  }

  static WeekGiftDataReq(activityId: number): void {
    ActGiftModel.sendMsg(ProtoDef.WeekGiftDataResp, { activityId });
  }

  static GetWeekRechargeAwardReq(activityId: number, configId: number): void {
    ActGiftModel.sendMsg(ProtoDef.GetWeekRechargeAwardResp, { activityId, configId });
  }

  static DailyInfoReq(aid: number): void {
    ActGiftModel.sendMsg(ProtoDef.DailyInfoResp, { aid });
  }

  static RewardReq(aid: number): void {
    ActGiftModel.sendMsg(ProtoDef.RewardResp, { aid });
  }

  static OptionalActiDataReq_1331000(activityId: number): void {
    ActGiftModel.sendMsg(ProtoDef.onOptionalActiDataReq_1331000, { activityId });
  }

  static FitPackActiReq_1331001(activityId: number, id: number, subscript: number[]): void {
    ActGiftModel.sendMsg(ProtoDef.onFitPackActiReq_1331001, { activityId, id, subscript });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static WeekGiftDataResp(body: Reply<ProtoDef.WeekGiftDataResp>): void {
    ActGiftData.setWeekGiftDic(body);
    R.notifyView(EEvent.Activity_WeekGift);
  }

  static GetWeekRechargeAwardResp({ activityId, configId, leftTimes }: Reply<ProtoDef.GetWeekRechargeAwardResp>): void {
    ActGiftData.updateWeekGiftData(activityId, configId, leftTimes);
    R.notifyView(EEvent.Activity_WeekGift);
  }

  static DailyInfoResp(body: Reply<ProtoDef.DailyInfoResp>): void {
    ActGiftData.setdailyGiftData(body);
    R.notifyView(EEvent.DailyInfoResp);
  }

  static RewardResp(): void {
    R.notifyView(EEvent.DailyGetResp);
  }

  static onOptionalActiDataReq_1331000({ msgOptionalPacks }: Reply<ProtoDef.onOptionalActiDataReq_1331000>): void {
    ActGiftData.IData_6254 = { msgOptionalPacks };
  }

  static onFitPackActiReq_1331001({ id, subscript }: Reply<ProtoDef.onFitPackActiReq_1331001>): void {
    ActGiftData.updateOptionalPack(id, { subscript });
  }

  static onUpdatePackActiResp_1331050({ msgOptionalPack }: Reply<ProtoDef.onUpdatePackActiResp_1331050>): void {
    ActGiftData.updateOptionalPack(msgOptionalPack.id, msgOptionalPack);
  }
}
