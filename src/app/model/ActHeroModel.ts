import { ActHeroData } from '#app/data/ActHeroData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EActivityType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import type { Reply } from '#formats/messages';
import { addRowsRedTest } from './activityRedTests';

/** The activities that reward summoning and raising heroes. */
export class ActHeroModel extends AModel {
  static register(): void {
    ActHeroModel.addProto(
      ProtoDef.HighDrawReq,
      ProtoDef.AssignDrawReq,
      ProtoDef.VacantDrawReq,
      ProtoDef.HeroMiracleInfoReq,
      ProtoDef.ComposeHeroInfoReq,
      ProtoDef.HeroUpActData,
    );
    ActHeroModel.addProtoWithoutHandler(ProtoDef.HeroUpActReward);
    ActHeroModel.addClaims(ProtoDef.HeroUpActReward);

    ActivityDefinition.addKind(EActivityType.SeniorSummon, {
      baseSkin: SkinEnum.SeniorSummonView,
      configTable: 'BusActSummonCfg',
      requestData: ActHeroModel.ReqHighDraw,
    });
    ActivityDefinition.addKind(EActivityType.HeroSummon, {
      baseSkin: SkinEnum.HeroSummonView,
      configTable: 'BusActAssignCfg',
      requestData: ActHeroModel.ReqAssignDraw,
    });
    ActivityDefinition.addKind(EActivityType.VoidSummon, {
      baseSkin: SkinEnum.VoidSummonView,
      configTable: 'BusActEmptyCfg',
      requestData: ActHeroModel.ReqVacantDraw,
    });
    ActivityDefinition.addKind(EActivityType.HeroMiracle, {
      baseSkin: SkinEnum.HeroMiracleView,
      configTable: 'HeroSignCfg',
      requestData: ActHeroModel.ReqHeroMiracleInfo,
    });
    ActivityDefinition.addKind(EActivityType.ComposeHero, {
      baseSkin: SkinEnum.ComposeHeroView,
      configTable: 'BusActComposeHeroCfg',
      requestData: ActHeroModel.ReqComposeHeroInfo,
    });
    ActivityDefinition.addKind(EActivityType.HeroUp, {
      baseSkin: SkinEnum.HeroUpActView,
      configTable: 'StarUpRewardCfg',
      requestData: ActHeroModel.getHeroUpActData,
      holdsEach: true,
    });
    ActivityDefinition.addKind(EActivityType.LuckyActivity, {
      baseSkin: SkinEnum.LuckyActivityView,
      configTable: 'LuckyCfg',
    });

    addRowsRedTest(EActivityType.HeroUp, ActHeroData.isHeroUpRed);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqHighDraw(activityId: number): void {
    ActHeroModel.sendMsg(ProtoDef.HighDrawReq, { activityId });
  }

  static ReqAssignDraw(activityId: number): void {
    ActHeroModel.sendMsg(ProtoDef.AssignDrawReq, { activityId });
  }

  static ReqVacantDraw(activityId: number): void {
    ActHeroModel.sendMsg(ProtoDef.VacantDrawReq, { activityId });
  }

  static ReqHeroMiracleInfo(aid: number): void {
    ActHeroModel.sendMsg(ProtoDef.HeroMiracleInfoReq, { aid });
  }

  static ReqComposeHeroInfo(aid: number): void {
    ActHeroModel.sendMsg(ProtoDef.ComposeHeroInfoReq, { aid });
  }

  static getHeroUpActData(aid: number): void {
    ActHeroModel.sendMsg(ProtoDef.HeroUpActData, { aid });
  }

  static getHeroUpActReward(aid: number, tid: number): void {
    ActHeroModel.sendMsg(ProtoDef.HeroUpActReward, { aid, tid });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static HighDrawReq(body: Reply<ProtoDef.HighDrawReq>): void {
    ActHeroData.setHighDraw(body);
    R.notifyView(EEvent.Activity_HighSummon);
  }

  static AssignDrawReq(body: Reply<ProtoDef.AssignDrawReq>): void {
    ActHeroData.setAssignDraw(body);
    R.notifyView(EEvent.Activity_AssignSummon);
  }

  static VacantDrawReq(body: Reply<ProtoDef.VacantDrawReq>): void {
    ActHeroData.setVacantDraw(body);
    R.notifyView(EEvent.Activity_VacantSummon);
  }

  static HeroMiracleInfoReq(body: Reply<ProtoDef.HeroMiracleInfoReq>): void {
    ActHeroData.setHeroMiracle(body);
    R.notifyView(EEvent.Activity_HeroMiracle);
  }

  static ComposeHeroInfoReq({ info }: Reply<ProtoDef.ComposeHeroInfoReq>): void {
    ActHeroData.setComposeHeroDic(info);
    R.notifyView(EEvent.Activity_ComposeHeroInfo);
  }

  static HeroUpActData(body: Reply<ProtoDef.HeroUpActData>): void {
    ActHeroData.setHeroUpActData(body);
    R.notifyView(EEvent.HeroUpActUpdate);
  }
}
