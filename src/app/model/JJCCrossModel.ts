import { JJCCrossData } from '#app/data/JJCCrossData';
import { RoleData } from '#app/data/RoleData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { CrossFormation, JJCCrossState } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { REPORTS } from './BattleModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof JJCCrossModel> {
    [EEvent.jjc_261014]: Reply<ProtoDef.onArenaGetTimeInfoReq_261014>;
  }
}

/** Messages of the cross-server arena. Its fights and replays arrive as battle report pushes. */
export class JJCCrossModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onArenaCrossGetGroupInfoReq_261001]: EEvent.jjc_261001,
    [ProtoDef.onArenaCrossPreMatchGetInfoReq_261005]: EEvent.jjc_261005,
    [ProtoDef.onArenaCrossPreMatchGetRankReq_261006]: EEvent.jjc_261006,
    [ProtoDef.onArenaCrossPreMatchRefreshReq_261007]: EEvent.jjc_261007,
    [ProtoDef.onArenaGetAthleteFormation3V3Req_261010]: EEvent.jjc_261010,
    [ProtoDef.onArenaGetKing4Req_261012]: EEvent.jjc_261012,
    [ProtoDef.onArenaGetGuessInfoReq_261013]: EEvent.jjc_261013,
    [ProtoDef.onArenaGetGroupInfoReq_261015]: EEvent.jjc_261015,
    [ProtoDef.onCrossArenaKingFormationReq_261018]: EEvent.jjc_261018,
    [ProtoDef.onCrossArenaBeChallengeLogReq_261019]: EEvent.jjc_261019,
  } as const;

  /** The type of the latest deploy request: its reply does not repeat it. */
  private static type_261008 = CrossFormation.Defence;

  static register(): void {
    JJCCrossModel.addProto(
      ProtoDef.onArenaCrossPreMatchFightReq_261004,
      ProtoDef.onArenaCrossPreMatchGetInfoReq_261005,
      ProtoDef.onArenaCrossDeployFormation3v3Req_261008,
      ProtoDef.onArenaGetAthleteFormation3V3Req_261010,
      ProtoDef.onArenaGuessReq_261011,
      ProtoDef.onArenaGetKing4Req_261012,
      ProtoDef.onArenaGetGuessInfoReq_261013,
      ProtoDef.onArenaGetTimeInfoReq_261014,
      ProtoDef.onArenaGetGroupInfoReq_261015,
    );
    JJCCrossModel.addRelays();
    JJCCrossModel.addProtoWithoutHandler(ProtoDef.onCrossArenaPreMatchReportReq_261020);
    JJCCrossModel.addGuard(ProtoDef.onArenaCrossPreMatchFightReq_261004);
    JJCCrossModel.addGuard(ProtoDef.onCrossArenaReportReq_261016, { reply: REPORTS });
    JJCCrossModel.addGuard(ProtoDef.onCrossArenaPreMatchReportReq_261020, { reply: REPORTS });
  }

  /** The bracket of a diamond group. */
  static ArenaCrossGetGroupInfoReq_261001(id: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossGetGroupInfoReq_261001, { id });
  }

  /** The king bracket, which arrives as a 261001 message. */
  static ArenaCrossGetKingInfoReq_261002(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossGetKingInfoReq_261002);
  }

  static ArenaCrossPreMatchFightReq_261004(targetId: number, heroIds: number[], totemIds: number[]): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossPreMatchFightReq_261004, { targetId, heroIds, totemIds });
  }

  /** The own melee record. */
  static ArenaCrossPreMatchGetInfoReq_261005(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossPreMatchGetInfoReq_261005);
  }

  static ArenaCrossPreMatchGetRankReq_261006(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossPreMatchGetRankReq_261006);
  }

  static ArenaCrossPreMatchRefreshReq_261007(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossPreMatchRefreshReq_261007);
  }

  static ArenaCrossDeployFormation3v3Req_261008(heroIds: number[], totemIds: number[], type: CrossFormation): void {
    JJCCrossModel.type_261008 = type;
    JJCCrossModel.sendMsg(ProtoDef.onArenaCrossDeployFormation3v3Req_261008, { heroIds, totemIds, type });
  }

  static ArenaGetAthleteFormation3V3Req_261010(rid: number, type: CrossFormation): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGetAthleteFormation3V3Req_261010, { rid, type });
  }

  static askOwnFormation(type: CrossFormation): void {
    JJCCrossModel.ArenaGetAthleteFormation3V3Req_261010(RoleData.rid, type);
  }

  static ArenaGuessReq_261011(target: number, type: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGuessReq_261011, { target, type });
  }

  /** The kings of a season; 0 is the latest. */
  static ArenaGetKing4Req_261012(phase: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGetKing4Req_261012, { phase });
  }

  static ArenaGetGuessInfoReq_261013(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGetGuessInfoReq_261013);
  }

  static ArenaGetTimeInfoReq_261014(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGetTimeInfoReq_261014);
  }

  /** The player's own diamond group. */
  static ArenaGetGroupInfoReq_261015(): void {
    JJCCrossModel.sendMsg(ProtoDef.onArenaGetGroupInfoReq_261015);
  }

  /** The replay of a bracket fight. */
  static CrossArenaReportReq_261016(reportId: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onCrossArenaReportReq_261016, { reportId });
  }

  static CrossArenaKingFormationReq_261018(rid: number, seasonId: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onCrossArenaKingFormationReq_261018, { rid, seasonId });
  }

  static CrossArenaBeChallengeLogReq_261019(): void {
    JJCCrossModel.sendMsg(ProtoDef.onCrossArenaBeChallengeLogReq_261019);
  }

  /** The replay of a melee fight. */
  static CrossArenaPreMatchReportReq_261020(reportId: number): void {
    JJCCrossModel.sendMsg(ProtoDef.onCrossArenaPreMatchReportReq_261020, { reportId });
  }

  static onArenaCrossPreMatchFightReq_261004({ points }: Reply<ProtoDef.onArenaCrossPreMatchFightReq_261004>): void {
    JJCCrossData.points = points;
    // The next challenge may cost a ticket, and can be chosen before the new record comes.
    if (JJCCrossData.hasFreeChallenge) JJCCrossData.meleeData!.challengeNum--;
    R.notifyView(EEvent.jjc_261004);
  }

  static onArenaCrossPreMatchGetInfoReq_261005(reply: Reply<ProtoDef.onArenaCrossPreMatchGetInfoReq_261005>): void {
    JJCCrossData.saveMelee(reply);
    RedPointMgr.updateRedPoint(EFuncType.JJC);
  }

  static onArenaCrossDeployFormation3v3Req_261008(): void {
    if (JJCCrossModel.type_261008 !== CrossFormation.Defence) return;
    R.notifyView(EEvent.jjc_261008);
    // Whichever screen the player has gone on to, the editor opens next with what was saved.
    JJCCrossModel.askOwnFormation(CrossFormation.Defence);
  }

  static onArenaGetAthleteFormation3V3Req_261010(reply: Reply<ProtoDef.onArenaGetAthleteFormation3V3Req_261010>): void {
    if (RoleData.checkIsMy(reply.rid)) JJCCrossData.saveMyFormation(reply);
  }

  static onArenaGuessReq_261011(): void {
    R.notifyView(EEvent.jjc_261011);
  }

  static onArenaGetKing4Req_261012(reply: Reply<ProtoDef.onArenaGetKing4Req_261012>): void {
    JJCCrossData.saveKing(reply);
  }

  static onArenaGetGuessInfoReq_261013(reply: Reply<ProtoDef.onArenaGetGuessInfoReq_261013>): void {
    JJCCrossData.guessTarget = reply.guessTarget;
    JJCCrossData.guessType = reply.guessType;
  }

  static onArenaGetTimeInfoReq_261014(reply: Reply<ProtoDef.onArenaGetTimeInfoReq_261014>): void {
    JJCCrossData.saveMatchTime(reply);
    R.notifyView(EEvent.jjc_261014, reply);
    // The own defence tells whether the player takes part in this season.
    if (reply.state >= JJCCrossState.APPLY_B && reply.state <= JJCCrossState.PREMATCH_B)
      JJCCrossModel.askOwnFormation(CrossFormation.Defence);
  }

  static onArenaGetGroupInfoReq_261015(reply: Reply<ProtoDef.onArenaGetGroupInfoReq_261015>): void {
    JJCCrossData.groupId = reply.groupId;
  }
}
