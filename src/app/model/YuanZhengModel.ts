import { MsgPushData } from '#app/data/MsgPushData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.YuanZheng_260009]: Reply<ProtoDef.onExploreHelpAllReq_260009>;
    [EEvent.YuanZheng_260010]: Reply<ProtoDef.onExploreSeleteHelpHeroReq_260010>;
    [EEvent.YuanZheng_260011]: Reply<ProtoDef.onExploreSetHelpHeroReq_260011>;
    [EEvent.YuanZheng_260012]: Reply<ProtoDef.onExploreRebirthReq_260012>;
  }
}

/** Messages of the void expedition. */
export class YuanZhengModel extends AModel {
  /** Of the last request: its reply does not repeat it. */
  private static degree = 0;

  static register(): void {
    const guarded = [
      ProtoDef.onExploreUseItemReq,
      ProtoDef.onExploreChooseDegreeReq,
      ProtoDef.onExploreSeleteHelpHeroReq_260010,
      ProtoDef.onExploreSetHelpHeroReq_260011,
      ProtoDef.onExploreRebirthReq_260012,
    ] as const;
    YuanZhengModel.addProto(
      ProtoDef.onExploreGetInfoReq,
      ProtoDef.onExploreOpenTimeResp_260008,
      ProtoDef.onExploreHelpAllReq_260009,
      ProtoDef.onExploreGetBoxRewardReq,
      ...guarded,
    );
    YuanZhengModel.addProtoWithoutHandler(ProtoDef.onExploreFightReq);
    for (const id of [...guarded, ProtoDef.onExploreFightReq]) YuanZhengModel.addGuard(id);
    YuanZhengModel.addClaims(ProtoDef.onExploreGetBoxRewardReq);
    YuanZhengData.Init();
  }

  static ExploreOpenTimeResp_260008(): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreOpenTimeResp_260008);
  }
  static onExploreOpenTimeResp_260008({ beginTime, endTime }: Reply<ProtoDef.onExploreOpenTimeResp_260008>): void {
    YuanZhengData.beginTime = beginTime;
    YuanZhengData.endTime = endTime;
    BuildMgr.onRefreshBuild(EFuncType.YuanZheng);
    R.notifyView(EEvent.onExploreOpenTimeRespSucc);
    MsgPushData.checkYuanZheng();
  }

  static ExploreGetInfoReq(): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreGetInfoReq);
  }
  static onExploreGetInfoReq(reply: Reply<ProtoDef.onExploreGetInfoReq>): void {
    YuanZhengData.setData(reply);
    R.notifyView(EEvent.onExploreGetInfoReqSucc);
  }

  static ExploreChooseDegreeReq(degree: number): void {
    if (YuanZhengModel.sendMsg(ProtoDef.onExploreChooseDegreeReq, { degree })) YuanZhengModel.degree = degree;
  }
  static onExploreChooseDegreeReq(): void {
    YuanZhengData.updateDegree(YuanZhengModel.degree);
    R.notifyView(EEvent.onExploreChooseDegreeReqSucc);
  }

  static ExploreFightReq(heroIds: readonly number[], totemId: number): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreFightReq, { heroIds, totemId });
  }

  static ExploreUseItemReq(itemId: number, heroId: number): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreUseItemReq, { itemId, heroId });
  }
  static onExploreUseItemReq(reply: Reply<ProtoDef.onExploreUseItemReq>): void {
    YuanZhengData.onUseItem(reply);
    R.notifyView(EEvent.onExploreUseItemReqSucc);
  }

  static ExploreGetBoxRewardReq(floor: number): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreGetBoxRewardReq, { floor });
  }
  static onExploreGetBoxRewardReq(reply: Reply<ProtoDef.onExploreGetBoxRewardReq>): void {
    YuanZhengData.updateBox(reply);
    R.notifyView(EEvent.onExploreGetBoxRewardReqSucc);
  }

  static ExploreHelpAllReq_260009(): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreHelpAllReq_260009);
  }
  static onExploreHelpAllReq_260009(reply: Reply<ProtoDef.onExploreHelpAllReq_260009>): void {
    YuanZhengData.setOffers(reply);
    R.notifyView(EEvent.YuanZheng_260009, reply);
  }

  static ExploreSeleteHelpHeroReq_260010(heroId: number, rid: number): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreSeleteHelpHeroReq_260010, { heroId, rid });
  }
  static onExploreSeleteHelpHeroReq_260010(reply: Reply<ProtoDef.onExploreSeleteHelpHeroReq_260010>): void {
    YuanZhengData.addHelpHero(reply);
    R.notifyView(EEvent.YuanZheng_260010, reply);
  }

  static ExploreSetHelpHeroReq_260011(myHelpHeroId: number): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreSetHelpHeroReq_260011, { myHelpHeroId });
  }
  static onExploreSetHelpHeroReq_260011(reply: Reply<ProtoDef.onExploreSetHelpHeroReq_260011>): void {
    YuanZhengData.addLentHero(reply.myHelpHeroId);
    R.notifyView(EEvent.YuanZheng_260011, reply);
  }

  static ExploreRebirthReq_260012(heroIds: readonly number[]): void {
    YuanZhengModel.sendMsg(ProtoDef.onExploreRebirthReq_260012, { heroIds });
  }
  static onExploreRebirthReq_260012(reply: Reply<ProtoDef.onExploreRebirthReq_260012>): void {
    YuanZhengData.updateRebirth(reply);
    R.notifyView(EEvent.YuanZheng_260012, reply);
  }
}
