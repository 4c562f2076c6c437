import { JJCTimeData } from '#app/data/JJCTimeData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import type { EditorMode } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FORMATION_SIZE } from '#enums/formation';
import { PkType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { BattleModel, REPORTS } from './BattleModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof JJCTimeModel> {}
}

/** Messages of the timed arena. */
export class JJCTimeModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onTimeArenaGetInfoReq_363001]: EEvent.jjc_363001,
    [ProtoDef.onTimeArenaGetRanksReq_363002]: EEvent.jjc_363002,
    [ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003]: EEvent.jjc_363003,
    [ProtoDef.onTimeArenaPkReq_363004]: EEvent.jjc_363004,
    [ProtoDef.onTimeArenaGetPkCountRewardsReq_363005]: EEvent.jjc_363005,
    [ProtoDef.onTimeArenaGetFightReportViewReq_363007]: EEvent.jjc_363007,
    [ProtoDef.onTimeArenaGetFormationReq_363009]: EEvent.jjc_363009,
    [ProtoDef.onTimeArenaGetHeroInfoReq_363010]: EEvent.jjc_363010,
    [ProtoDef.onTimeArenaGetSeasonReq_363011]: EEvent.jjc_363011,
    [ProtoDef.onTimeArenaMyFormationReq_363013]: EEvent.jjc_363013,
    [ProtoDef.onTimeArenaSaveFormationReq_363014]: EEvent.jjc_363014,
  } as const;

  static register(): void {
    JJCTimeModel.addProto(
      ProtoDef.onTimeArenaGetInfoReq_363001,
      ProtoDef.onTimeArenaGetRanksReq_363002,
      ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003,
      ProtoDef.onTimeArenaPkReq_363004,
      ProtoDef.onTimeArenaGetPkCountRewardsReq_363005,
      ProtoDef.onTimeArenaGetFightReportViewReq_363007,
      ProtoDef.onTimeArenaGetSeasonReq_363011,
      ProtoDef.onTimeArenaReportRedDotResp_363012,
      ProtoDef.onTimeArenaMyFormationReq_363013,
    );
    JJCTimeModel.addRelays();
    JJCTimeModel.addProtoWithoutHandler(ProtoDef.onTimeArenaGetFightReportReq_363008);
    JJCTimeModel.addGuard(ProtoDef.onTimeArenaPkReq_363004);
    JJCTimeModel.addGuard(ProtoDef.onTimeArenaSaveFormationReq_363014, { repeats: true });
    JJCTimeModel.addGuard(ProtoDef.onTimeArenaMyFormationReq_363013, { repeats: true, isQuery: true });
    JJCTimeModel.addClaims(ProtoDef.onTimeArenaGetPkCountRewardsReq_363005);
    const reports = [ProtoDef.onTimeArenaPkReq_363004, ...REPORTS];
    JJCTimeModel.addGuard(ProtoDef.onTimeArenaGetFightReportReq_363008, { reply: reports });
  }

  static TimeArenaGetInfoReq_363001(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetInfoReq_363001);
  }

  static TimeArenaGetRanksReq_363002(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetRanksReq_363002);
  }

  static TimeArenaRefreshOpponentInfoReq_363003(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003);
  }

  static TimeArenaPkReq_363004(target: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaPkReq_363004, { target });
  }

  static TimeArenaGetPkCountRewardsReq_363005(boxId: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetPkCountRewardsReq_363005, { boxId });
  }

  /** Buys tickets. */
  static TimeArenaBuyPkItemReq_363006(count: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaBuyPkItemReq_363006, { count });
  }

  /** The list of recent fights. */
  static TimeArenaGetFightReportViewReq_363007(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetFightReportViewReq_363007);
  }

  /** The replay of one of them. */
  static TimeArenaGetFightReportReq_363008(reportId: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetFightReportReq_363008, { reportId });
  }

  /** A player's defence. */
  static TimeArenaGetFormationReq_363009(rid: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetFormationReq_363009, { rid });
  }

  static TimeArenaGetHeroInfoReq_363010(rid: number, pos: number): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetHeroInfoReq_363010, { rid, pos });
  }

  static TimeArenaGetSeasonReq_363011(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaGetSeasonReq_363011);
  }

  static TimeArenaReportRedDotResp_363012(): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaReportRedDotResp_363012);
  }

  static TimeArenaMyFormationReq_363013(type: EditorMode): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaMyFormationReq_363013, { type });
  }

  static TimeArenaSaveFormationReq_363014(type: EditorMode, totem: number, heroIds: number[]): void {
    JJCTimeModel.sendMsg(ProtoDef.onTimeArenaSaveFormationReq_363014, { type, totem, heroIds });
  }

  static onTimeArenaGetInfoReq_363001(reply: Reply<ProtoDef.onTimeArenaGetInfoReq_363001>): void {
    JJCTimeData.setArenaData(reply);
    RedPointMgr.updateRedPoint(EFuncType.JJC);
  }

  static onTimeArenaGetRanksReq_363002(reply: Reply<ProtoDef.onTimeArenaGetRanksReq_363002>): void {
    JJCTimeData.updateArenaRanks(reply);
  }

  static onTimeArenaRefreshOpponentInfoReq_363003(
    reply: Reply<ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003>,
  ): void {
    JJCTimeData.updateArenaOpponents(reply);
  }

  static onTimeArenaPkReq_363004(reply: Reply<ProtoDef.onTimeArenaPkReq_363004>): void {
    JJCTimeData.saveFight(reply);
    if (reply.result) BattleModel.receiveBattle(reply.result, reply.type === PkType.Replay);
  }

  static onTimeArenaGetPkCountRewardsReq_363005(reply: Reply<ProtoDef.onTimeArenaGetPkCountRewardsReq_363005>): void {
    JJCTimeData.updateArenaBoxReward(reply);
    RedPointMgr.updateRedPoint(EFuncType.JJC);
  }

  static onTimeArenaGetFightReportViewReq_363007(reply: Reply<ProtoDef.onTimeArenaGetFightReportViewReq_363007>): void {
    JJCTimeData.updateArenaRecords(reply);
  }

  static onTimeArenaGetSeasonReq_363011(reply: Reply<ProtoDef.onTimeArenaGetSeasonReq_363011>): void {
    JJCTimeData.seasonTime = reply;
  }

  static onTimeArenaReportRedDotResp_363012(): void {
    R.notifyView(EEvent.jjc_363012, { show: true });
  }

  static onTimeArenaMyFormationReq_363013(reply: Reply<ProtoDef.onTimeArenaMyFormationReq_363013>): void {
    const team = Array.from({ length: 2 * FORMATION_SIZE }, (_, slot) => reply.heroIds[slot] ?? 0);
    JJCTimeData.saveMyFormation(reply.type, { team, craftId: reply.totem });
  }
}
