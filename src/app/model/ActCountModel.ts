import { ActCountData } from '#app/data/ActCountData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRowsRedTest, recheckRed } from './activityRedTests';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ActUpdate6230]: number;
    [EEvent.ActRankUpdate6230]: number;
  }
}

/** The activities that count wishes, points, bounties, expeditions and fights. */
export class ActCountModel extends AModel {
  static register(): void {
    ActCountModel.addProto(
      ProtoDef.VowActiDataReq,
      ProtoDef.IntegralInfoReq,
      ProtoDef.PubRewardResp,
      ProtoDef.ExpeditionInfoReq,
      ProtoDef.ActData6230,
      ProtoDef.ActGetReward6230,
      ProtoDef.ActRankData6230,
      ProtoDef.ActDataUpdate6230,
    );
    ActCountModel.addClaims(ProtoDef.ActGetReward6230);

    ActivityDefinition.addKind(EActivityType.Rotary, {
      baseSkin: SkinEnum.RotaryActivityView,
      configTable: 'RotaryActCfg',
      requestData: ActCountModel.ReqVowActiData,
    });
    ActivityDefinition.addKind(EActivityType.IntegralActivity, {
      baseSkin: SkinEnum.IntegralActivityView,
      configTable: 'BraManIntelCfg',
      requestData: ActCountModel.ReqIntegralInfo,
    });
    ActivityDefinition.addKind(EActivityType.RewardOffer, {
      baseSkin: SkinEnum.RewardOfferView,
      configTable: 'BusActOfferCfg',
      requestData: ActCountModel.PubRewardReq,
    });
    ActivityDefinition.addKind(EActivityType.Expedition, {
      baseSkin: SkinEnum.ExpeditionView,
      configTable: 'ExpedActCfg',
      requestData: ActCountModel.ReqExpeditionInfo,
    });
    ActivityDefinition.addKind(EActivityType.Act6230, {
      baseSkin: SkinEnum.ActView6230,
      configTable: 'BusCumulativeTaskCfg',
      requestData: ActCountModel.getActData6230,
      holdsEach: true,
    });

    addRowsRedTest(EActivityType.Act6230, ActCountData.is6230Red);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqVowActiData(activityId: number): void {
    ActCountModel.sendMsg(ProtoDef.VowActiDataReq, { activityId });
  }

  static ReqIntegralInfo(aid: number): void {
    ActCountModel.sendMsg(ProtoDef.IntegralInfoReq, { aid });
  }

  static PubRewardReq(activityId: number): void {
    ActCountModel.sendMsg(ProtoDef.PubRewardResp, { activityId });
  }

  static ReqExpeditionInfo(aid: number): void {
    ActCountModel.sendMsg(ProtoDef.ExpeditionInfoReq, { aid });
  }

  static getActData6230(activityId: number): void {
    ActCountModel.sendMsg(ProtoDef.ActData6230, { activityId });
  }

  static getActReward6230(activityId: number, temId: number): void {
    ActCountModel.sendMsg(ProtoDef.ActGetReward6230, { activityId, temId });
  }

  static getActRank6230(activityId: number): void {
    ActCountModel.sendMsg(ProtoDef.ActRankData6230, { activityId });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static VowActiDataReq(body: Reply<ProtoDef.VowActiDataReq>): void {
    ActCountData.setRotaryData(body);
    R.notifyView(EEvent.Activity_Rotary);
  }

  static IntegralInfoReq({ infos }: Reply<ProtoDef.IntegralInfoReq>): void {
    ActCountData.setIntegralValue(infos);
    R.notifyView(EEvent.Activity_IntegralInfo);
  }

  static PubRewardResp(body: Reply<ProtoDef.PubRewardResp>): void {
    ActCountData.setRewardOfferData(body);
    R.notifyView(EEvent.RewardOfferView);
  }

  static ExpeditionInfoReq({ infos }: Reply<ProtoDef.ExpeditionInfoReq>): void {
    ActCountData.setExpedData(infos);
    R.notifyView(EEvent.Activity_Expedition);
  }

  static ActData6230(body: Reply<ProtoDef.ActData6230>): void {
    ActCountData.setActData6230(body);
    R.notifyView(EEvent.ActUpdate6230, body.activityId);
    recheckRed(body.activityId);
  }

  static ActGetReward6230(body: Reply<ProtoDef.ActGetReward6230>): void {
    ActCountData.updateRewData6230(body);
    R.notifyView(EEvent.ActUpdate6230, body.activityId);
  }

  static ActRankData6230(body: Reply<ProtoDef.ActRankData6230>): void {
    ActCountData.setActRankData6230(body);
    R.notifyView(EEvent.ActRankUpdate6230, body.activityId);
  }

  static ActDataUpdate6230(push: Reply<ProtoDef.ActDataUpdate6230>): void {
    ActCountData.updateActData6230(push);
    if (ActCountData.getActData6230(push.activityId)) recheckRed(push.activityId);
    else ActCountModel.getActData6230(push.activityId);
  }
}
