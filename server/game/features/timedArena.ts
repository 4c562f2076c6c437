import { EditorMode, TIMED_COST_ROW, TIMED_FREE_FIGHTS_SETTING } from '#enums/arenas';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FORMATION_SIZE } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { TIMED_MAILS } from '../../tables/timedArena';
import { Ladder } from '../arena/Ladder';
import { checkRows, powerOfHeroes, slotsOf, startingTeamsOf } from '../arena/teams';
import type { Feature } from '../feature';
import { type Camp, campFrom } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import type { Formation } from './formation';
import { findHero } from './heroes';
import { heroCardOf } from './playerCards';

const { Attack, Defence } = EditorMode;

/** Each has six main heroes, then six substitutes. */
const formationsOf = keep('timedFormations', (player): Record<EditorMode, Formation> => {
  const [main, substitutes] = startingTeamsOf(player);
  const first = { heroIds: [...main.heroIds, ...substitutes.heroIds], totemId: main.totemId };
  return { [Attack]: first, [Defence]: structuredClone(first) };
});

/** A substitute enters when the main hero of the same slot has fallen. */
function campOf(player: Player, mode: EditorMode): Camp {
  const { heroIds, totemId } = formationsOf(player)[mode];
  const { seats: reserve } = campFrom(player, { heroIds: heroIds.slice(FORMATION_SIZE), totemId });
  return { ...campFrom(player, { heroIds: heroIds.slice(0, FORMATION_SIZE), totemId }), reserve };
}

export const timedLadder = new Ladder({
  storeName: 'timedArena',
  func: EFuncType.JJC_TIME,
  fightType: BattleType.ARENA_TIME,
  pushes: {
    info: ProtoDef.onTimeArenaGetInfoReq_363001,
    ranks: ProtoDef.onTimeArenaGetRanksReq_363002,
    fight: ProtoDef.onTimeArenaPkReq_363004,
    attacked: ProtoDef.onTimeArenaReportRedDotResp_363012,
  },
  boxTable: 'TimeArenaBoxCfg',
  rewardTable: 'TimePvpRewardCfg',
  mails: TIMED_MAILS,
  freeFights: () => setting(TIMED_FREE_FIGHTS_SETTING),
  ticket: () => tables.PvpCostCfg.get(TIMED_COST_ROW)!.cost,
  attackOf: player => campOf(player, Attack),
  defenceOf: player => campOf(player, Defence),
  defencePowerOf: player => powerOfHeroes(player, formationsOf(player)[Defence].heroIds),
});

const checkMode = (type: number): EditorMode => (type in EditorMode ? type : refuse(Refusal.BadRequest));

function savedOf(player: Player, type: EditorMode): ResponseOf<ProtoDef.onTimeArenaMyFormationReq_363013> {
  const { heroIds, totemId } = formationsOf(player)[type];
  return { type, totem: totemId, heroIds: slotsOf(player, heroIds).map(({ heroId }) => heroId) };
}

export default {
  answers: {
    [ProtoDef.onTimeArenaGetInfoReq_363001]: player => timedLadder.visit(player),
    [ProtoDef.onTimeArenaGetRanksReq_363002]: player => timedLadder.ranksOf(player),
    [ProtoDef.onTimeArenaRefreshOpponentInfoReq_363003]: player => timedLadder.refresh(player),
    [ProtoDef.onTimeArenaPkReq_363004]: (player, { target }) => timedLadder.challenge(player, target),
    [ProtoDef.onTimeArenaGetPkCountRewardsReq_363005]: (player, { boxId }) => timedLadder.claimBox(player, boxId),
    [ProtoDef.onTimeArenaGetFightReportViewReq_363007]: player => timedLadder.readRecords(player),
    [ProtoDef.onTimeArenaGetFightReportReq_363008]: (player, { reportId }) => timedLadder.replay(player, reportId),
    [ProtoDef.onTimeArenaGetSeasonReq_363011]: player => timedLadder.seasonOf(player),
    [ProtoDef.onTimeArenaGetFormationReq_363009]({ game }, { rid }) {
      const owner = game.find(rid) ?? refuse(Refusal.Gone);
      const { heroIds, totemId } = formationsOf(owner)[Defence];
      return { rid, formationInfo: [{ entities: slotsOf(owner, heroIds), totemId }] };
    },
    [ProtoDef.onTimeArenaGetHeroInfoReq_363010]({ game }, { rid, pos }) {
      const owner = game.find(rid) ?? refuse(Refusal.Gone);
      return heroCardOf(owner, findHero(owner, formationsOf(owner)[Defence].heroIds[pos]), pos);
    },
    [ProtoDef.onTimeArenaMyFormationReq_363013]: (player, { type }) => savedOf(player, checkMode(type)),
    [ProtoDef.onTimeArenaSaveFormationReq_363014](player, { type, totem, heroIds }) {
      checkOpen(player, EFuncType.JJC_TIME);
      const [main, substitutes] = checkRows(player, 2, heroIds, [totem]);
      if (!main.some(Boolean)) refuse(Refusal.NoHero);
      if (!main.every(Boolean) && substitutes.some(Boolean)) refuse(Refusal.BadRequest);
      formationsOf(player)[checkMode(type)] = { heroIds, totemId: totem };
      return {};
    },
  },
  /** The client needs them at login, so that it doesn't choose their heroes as material. */
  enter(player, isReconnect) {
    if (isReconnect || !isOpen(player, EFuncType.JJC_TIME)) return;
    for (const type of [Attack, Defence]) player.push(ProtoDef.onTimeArenaMyFormationReq_363013, savedOf(player, type));
  },
  tick: (game, now, before) => timedLadder.tick(game, now, before),
} satisfies Feature;
