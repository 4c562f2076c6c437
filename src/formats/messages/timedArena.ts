/** The timed arena. Most of its messages have the fields of the ladder's. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';
import ladder from './ladder';
import playerCards from './playerCards';

/** `type` is an `EditorMode`. Six main heroes, then six substitutes; 0 is an empty slot. */
const FORMATION = { type: [1, 'int32'], totem: [2, 'int32'], heroIds: [3, 'int64', 'list'] } as const;

const timedArena = messages({
  [ProtoDef.onTimeArenaGetInfoReq_363001]: ladder[ProtoDef.onArenaGetInfoReq_110001],
  [ProtoDef.onTimeArenaGetRanksReq_363002]: ladder[ProtoDef.onArenaGetInfoReq_110002],
  [ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003]: ladder[ProtoDef.onArenaRefreshOpponentInfoReq_110003],
  [ProtoDef.onTimeArenaPkReq_363004]: ladder[ProtoDef.onArenaPkReq_110004],
  [ProtoDef.onTimeArenaGetPkCountRewardsReq_363005]: ladder[ProtoDef.onArenaGetPkCountRewardsReq_110005],
  [ProtoDef.onTimeArenaBuyPkItemReq_363006]: { request: { count: [1, 'int32'] } },
  [ProtoDef.onTimeArenaGetFightReportViewReq_363007]: ladder[ProtoDef.onArenaGetFightReportReq_110007],
  [ProtoDef.onTimeArenaGetFightReportReq_363008]: ladder[ProtoDef.onArenaGetFightReportReq_110008],
  [ProtoDef.onTimeArenaGetFormationReq_363009]: playerCards[ProtoDef.onArenaGetFormationReq_110009],
  [ProtoDef.onTimeArenaGetHeroInfoReq_363010]: playerCards[ProtoDef.onArenaGetHeroInfoReq_110010],
  [ProtoDef.onTimeArenaGetSeasonReq_363011]: ladder[ProtoDef.onArenaGetSeasonReq_110011],
  /** The player was attacked. */
  [ProtoDef.onTimeArenaReportRedDotResp_363012]: { request: {}, response: {} },
  [ProtoDef.onTimeArenaMyFormationReq_363013]: { request: { type: [1, 'int32'] }, response: FORMATION },
  [ProtoDef.onTimeArenaSaveFormationReq_363014]: { request: FORMATION, response: {} },
});
export default timedArena;

declare module '../messages' {
  interface Messages extends Described<typeof timedArena> {}
}
