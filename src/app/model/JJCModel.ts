import { JJCData } from '#app/data/JJCData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PkType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { BattleModel } from './BattleModel';
import { ItemModel } from './ItemModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof JJCModel> {}
}

/** Messages of the ladder arena. */
export class JJCModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onArenaGetFormationReq_110009]: EEvent.jjc_110009,
    [ProtoDef.onArenaGetHeroInfoReq_110010]: EEvent.jjc_110010,
    [ProtoDef.onArenaGetSeasonReq_110011]: EEvent.jjc_110011,
  } as const;

  static register(): void {
    JJCModel.addProto(
      ProtoDef.onArenaGetInfoReq_110001,
      ProtoDef.onArenaGetInfoReq_110002,
      ProtoDef.onArenaRefreshOpponentInfoReq_110003,
      ProtoDef.onArenaPkReq_110004,
      ProtoDef.onArenaGetPkCountRewardsReq_110005,
      ProtoDef.onArenaGetFightReportReq_110007,
      ProtoDef.onArenaReportRedDotReq_110012,
    );
    JJCModel.addRelays();
    JJCModel.addProtoWithoutHandler(ProtoDef.onArenaGetFightReportReq_110008);
    JJCModel.addGuard(ProtoDef.onArenaPkReq_110004);
    JJCModel.addClaims(ProtoDef.onArenaGetPkCountRewardsReq_110005);
    JJCModel.addGuard(ProtoDef.onArenaGetFightReportReq_110008, { reply: ProtoDef.onArenaPkReq_110004 });
    JJCData.init();
  }

  /** The player's own record. */
  static ArenaGetInfoReq_110001(): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetInfoReq_110001);
  }

  /** The ranking. */
  static ArenaGetInfoReq_110002(): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetInfoReq_110002);
  }

  static ArenaRefreshOpponentInfoReq_110003(): void {
    JJCModel.sendMsg(ProtoDef.onArenaRefreshOpponentInfoReq_110003);
  }

  static ArenaPkReq_110004(target: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaPkReq_110004, { target });
  }

  static ArenaGetPkCountRewardsReq_110005(boxId: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetPkCountRewardsReq_110005, { boxId });
  }

  /** Buys tickets. */
  static ArenaBuyPkItemReq_110006(count: number): void {
    ItemModel.QuickItemBuy(JJCData.ITEM_ID, count);
  }

  /** The list of recent fights. */
  static ArenaGetFightReportReq_110007(): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetFightReportReq_110007);
  }

  /** The replay of one of them. */
  static ArenaGetFightReportReq_110008(reportId: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetFightReportReq_110008, { reportId });
  }

  /** A player's defence formation. */
  static ArenaGetFormationReq_110009(rid: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetFormationReq_110009, { rid });
  }

  /** The hero in a slot of that formation. */
  static ArenaGetHeroInfoReq_110010(rid: number, pos: number): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetHeroInfoReq_110010, { rid, pos });
  }

  static ArenaGetSeasonReq_110011(): void {
    JJCModel.sendMsg(ProtoDef.onArenaGetSeasonReq_110011);
  }

  static onArenaGetInfoReq_110001(reply: Reply<ProtoDef.onArenaGetInfoReq_110001>): void {
    JJCData.setArenaData(reply);
    JJCData.isUsePush = false;
    RedPointMgr.updateRedPoint(EFuncType.JJC);
    R.notifyView(EEvent.jjc_110001);
  }

  static onArenaGetInfoReq_110002(reply: Reply<ProtoDef.onArenaGetInfoReq_110002>): void {
    JJCData.updateArenaRanks(reply);
    R.notifyView(EEvent.jjc_110002);
  }

  static onArenaRefreshOpponentInfoReq_110003(reply: Reply<ProtoDef.onArenaRefreshOpponentInfoReq_110003>): void {
    JJCData.updateArenaOpponents(reply);
    R.notifyView(EEvent.jjc_110003);
  }

  static onArenaPkReq_110004(reply: Reply<ProtoDef.onArenaPkReq_110004>): void {
    JJCData.saveFight(reply);
    if (reply.result) BattleModel.receiveBattle(reply.result, reply.type === PkType.Replay);
    R.notifyView(EEvent.jjc_110004);
  }

  static onArenaGetPkCountRewardsReq_110005(reply: Reply<ProtoDef.onArenaGetPkCountRewardsReq_110005>): void {
    JJCData.updateArenaBoxReward(reply);
    RedPointMgr.updateRedPoint(EFuncType.JJC);
    R.notifyView(EEvent.jjc_110005);
  }

  static onArenaGetFightReportReq_110007(reply: Reply<ProtoDef.onArenaGetFightReportReq_110007>): void {
    JJCData.updateArenaRecords(reply);
    R.notifyView(EEvent.jjc_110007);
  }

  static onArenaReportRedDotReq_110012(): void {
    R.notifyView(EEvent.jjc_110012, { show: true });
  }
}
