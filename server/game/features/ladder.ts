import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { DEFAULT_FREE_FIGHTS, FREE_FIGHTS_SETTING } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo } from '#enums/replays';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { RANK_MAILS } from '../../tables/ladder';
import { Ladder } from '../arena/Ladder';
import { powerOfHeroes } from '../arena/teams';
import type { Feature } from '../feature';
import { campOf } from '../fight';
import { setting } from '../setting';
import { isDueInMelee, isDueToSignUp } from './crossArena';
import { formationOf } from './formation';
import { timedLadder } from './timedArena';

const { ARENA_ATK, ARENA_DEF } = FormationType;

const ladder = new Ladder({
  storeName: 'ladder',
  func: EFuncType.JJC,
  fightType: BattleType.ARENA_DEFENCE1,
  pushes: {
    info: ProtoDef.onArenaGetInfoReq_110001,
    ranks: ProtoDef.onArenaGetInfoReq_110002,
    fight: ProtoDef.onArenaPkReq_110004,
    attacked: ProtoDef.onArenaReportRedDotReq_110012,
  },
  boxTable: 'ArenaBoxCfg',
  rewardTable: 'PvpRewardCfg',
  gallery: EVideo.JJCArena,
  mails: RANK_MAILS,
  freeFights: () => setting(FREE_FIGHTS_SETTING) || DEFAULT_FREE_FIGHTS,
  ticket: () => [prop(Item.ArenaTicket)],
  attackOf: player => campOf(player, ARENA_ATK),
  defenceOf: player => campOf(player, ARENA_DEF),
  defencePowerOf: player => powerOfHeroes(player, formationOf(player, ARENA_DEF).heroIds),
});

export const standingOf = ladder.standings.of;

export default {
  answers: {
    [ProtoDef.onArenaGetInfoReq_110001]: player => ladder.visit(player),
    [ProtoDef.onArenaGetInfoReq_110002]: player => ladder.ranksOf(player),
    [ProtoDef.onArenaRefreshOpponentInfoReq_110003]: player => ladder.refresh(player),
    [ProtoDef.onArenaPkReq_110004]: (player, { target }) => ladder.challenge(player, target),
    [ProtoDef.onArenaGetPkCountRewardsReq_110005]: (player, { boxId }) => ladder.claimBox(player, boxId),
    [ProtoDef.onArenaGetFightReportReq_110007]: player => ladder.readRecords(player),
    [ProtoDef.onArenaGetFightReportReq_110008]: (player, { reportId }) => ladder.replay(player, reportId),
  },
  tick: (game, now, before) => ladder.tick(game, now, before),
  redPoints: {
    [EFuncType.JJC]: player =>
      ladder.hasRedPoint(player) || timedLadder.hasRedPoint(player) || isDueToSignUp(player) || isDueInMelee(player),
  },
} satisfies Feature;
