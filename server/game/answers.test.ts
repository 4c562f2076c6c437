import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { MESSAGES } from '#formats/schema';
import { FEATURES } from './features';

/** `Game` answers these itself, not a feature. */
const SESSION = [ProtoDef.onLogin, ProtoDef.onTryLine, ProtoDef.onHeartbeat];

/** The protocol has these requests, but no screen sends them. */
const NEVER_SENT = [
  ProtoDef.ModifyShowModelResp,
  ProtoDef.HeroCancelTenReplaceReq,
  ProtoDef.onReportGetReportReq_262002,
  ProtoDef.onJoinArenaTeamReq_1171007,
  ProtoDef.DungeonSweepReq,
  ProtoDef.SummonHeroSaveReq,
  ProtoDef.IntensifyInfoResp,
  ProtoDef.PackExpireReq,
  ProtoDef.onShowTotemReq,
  ProtoDef.onGetFettersReq_1321020,
  ProtoDef.onArenaGetSeasonReq_110011,
  ProtoDef.onArenaCrossPreMatchRefreshReq_261007,
  ProtoDef.onArenaGuessReq_261011,
  ProtoDef.onArenaGetGuessInfoReq_261013,
  ProtoDef.onTimeArenaBuyPkItemReq_363006,
  ProtoDef.onTimeArenaReportRedDotResp_363012,
  ProtoDef.onExploreOpenTimeResp_260008,
  ProtoDef.MAutoJoinTeamReq,
  ProtoDef.onEpigraphPackReq_1320000,
  ProtoDef.onWarSpiritPackageReq_1362001,
  ProtoDef.onWarSpiritBaptizeUpdReq_1362010,
  ProtoDef.onWarSpiritUseAllReq_1362012,
  ProtoDef.onWarSpiritDisboardAllReq_1362013,
];

test('a feature answers every request that a player can cause', () => {
  const answered = FEATURES.flatMap(({ answers = {} }) => Object.keys(answers).map(Number));
  const known = new Set([...answered, ...SESSION, ...NEVER_SENT]);
  const requests = Object.entries(MESSAGES)
    .filter(([, message]) => message?.request)
    .map(([id]) => Number(id));
  expect(requests.filter(id => !known.has(id)).map(id => ProtoDef[id])).toEqual([]);
});
