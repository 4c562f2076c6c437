import { ProtoDef } from '#enums/ProtoDef';
import { MESSAGES } from '#formats/schema';
import type { Connection } from './Connection';

/**
 * The messages that the client can ask for, and that a server also sends unasked: nothing tells the client to ask.
 * Messages without a `request` in their description always come unasked. `PushCheck` keeps the list complete.
 */
const ALSO_UNASKED: ReadonlySet<number> = new Set([
  // After the login and each reconnect. The client never asks for them.
  ProtoDef.onEpigraphPackReq_1320000,
  ProtoDef.onWarSpiritPackageReq_1362001,
  ProtoDef.onGetFettersReq_1321020,
  ProtoDef.onHeroAutoResolve,
  ProtoDef.onChatUpRemind,
  ProtoDef.onChatSetRed,
  ProtoDef.onExploreOpenTimeResp_260008,

  // All line-ups and the guards of the mines, after the login. Later the client asks for what it shows.
  ProtoDef.onFormationReq,
  ProtoDef.onTimeArenaMyFormationReq_363013,
  ProtoDef.onArenaGetAthleteFormation3V3Req_261010,
  ProtoDef.MineDataReq,

  // After a reconnect, and when they change. The client asks for them once.
  ProtoDef.onGetHelpHeroReq_1321000,
  ProtoDef.OnlineRewardInfoReq,
  ProtoDef.GildingDataResp,
  ProtoDef.QiriTargetInfoReq,

  // After a purchase, which the platform tells the server of.
  ProtoDef.LimitedFundsInfoReq,
  ProtoDef.onGoldCardReq,
  ProtoDef.CarnivalMonthResp,
  ProtoDef.LevelAwardResp,
  ProtoDef.onLimitGiftActiDataReq_1324000,
  ProtoDef.FBodInfoReq,

  // When their time has come.
  ProtoDef.onHeartbeat,
  ProtoDef.onExploreGetInfoReq,
  ProtoDef.onTopicQuizInfo,
  ProtoDef.SummonHeroGetInfo,
  ProtoDef.TreasureInfoReq,

  // What other players do.
  ProtoDef.onChatGroup,
  ProtoDef.onChatPrivate,
  ProtoDef.FightResult,
  ProtoDef.onAttackBossReq,
  ProtoDef.FactionHallReq,
  ProtoDef.BattleBoxReq,
  ProtoDef.onArenaGetInfoReq_110001,
  ProtoDef.onArenaGetInfoReq_110002,
  ProtoDef.onTimeArenaGetInfoReq_363001,
  ProtoDef.onTimeArenaGetRanksReq_363002,
  ProtoDef.onTimeArenaReportRedDotResp_363012,
  ProtoDef.onArenaCrossPreMatchGetInfoReq_261005,
  ProtoDef.onArenaTeamRankReq_1171001,
  ProtoDef.onArenaTeamDataResp_1171005,

  // The player's team in the team arena, the dungeon and the mines.
  ProtoDef.onArenaTeamReq_1171002,
  ProtoDef.onLeaveArenaTeamReq_1171006,
  ProtoDef.onLeaveTeam,
  ProtoDef.onApplyJoin,
  ProtoDef.onAgreeApply,
  ProtoDef.onInviteJoin,
  ProtoDef.onReady,
  ProtoDef.onEnterHeroSet,
  ProtoDef.onSelectHero,
  ProtoDef.onTeamFight,
  ProtoDef.onCancelSelect,
  ProtoDef.onTeamSelectCopyId,
  ProtoDef.onChangeLeader,
  ProtoDef.MLeaveTeamReq,
  ProtoDef.MJoinReq,
  ProtoDef.MInviteJoinReq,
  ProtoDef.MSetLeaderReq,
  ProtoDef.MineTeamCfgSetLeaderReq,
  ProtoDef.MReadyReq,
  ProtoDef.onMTShowTeamReq_1259012,
  ProtoDef.onMTDissolveTeamReq_1259015,
  ProtoDef.MineTeamDataReq,
  ProtoDef.MineTeamChatReq,
]);

/** Logs what features send unasked though the client can ask for it, so that tests fail. */
export class PushCheck {
  /** Whose request is answered now; null while features send by themselves. */
  private asker: Connection | null | undefined;

  during(asker: Connection | null, run: () => void): void {
    const outer = this.asker;
    this.asker = asker;
    try {
      run();
    } finally {
      this.asker = outer;
    }
  }

  check(connection: Connection, id: number): void {
    const isAsked = this.asker === undefined || this.asker === connection;
    if (!isAsked && MESSAGES[id]?.request && !ALSO_UNASKED.has(id))
      console.error(`${ProtoDef[id]} is sent unasked. Let the client ask for it, or list it in pushes.ts`);
  }
}
