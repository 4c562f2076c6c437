import { ActSanctuaryData } from '#app/data/ActSanctuaryData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';

/** Messages of the sanctuary, where heroes are given for rewards. */
export class ActSanctuaryModel extends AModel {
  static register(): void {
    ActSanctuaryModel.addProto(ProtoDef.SanctuaryActiInfoReq, ProtoDef.SanctuaryExchangeReq);
    ActSanctuaryModel.addGuard(ProtoDef.SanctuaryExchangeReq);
    ActivityDefinition.addKind(EActivityType.Sanctuary, {
      baseSkin: SkinEnum.SanctuaryMainView,
      configTable: 'BusActSanctuaryCfg',
      requestData: ActSanctuaryModel.ReqSanctuaryActiInfo,
    });
  }

  static ReqSanctuaryActiInfo(activityId: number): void {
    ActSanctuaryModel.sendMsg(ProtoDef.SanctuaryActiInfoReq, { activityId });
  }

  static ReqSanctuaryExchange(activityId: number, id: number, heroCode: number[]): void {
    ActSanctuaryModel.sendMsg(ProtoDef.SanctuaryExchangeReq, { activityId, id, heroCode });
  }

  static SanctuaryActiInfoReq({ exchanges }: Reply<ProtoDef.SanctuaryActiInfoReq>): void {
    ActSanctuaryData.setSanctuaryDic(exchanges);
    R.notifyView(EEvent.Activity_Sanctuary);
  }

  static SanctuaryExchangeReq({ id }: Reply<ProtoDef.SanctuaryExchangeReq>): void {
    ActSanctuaryData.updateExchange(id);
    R.notifyView(EEvent.Activity_Sanctuary);
  }
}
