import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { RankRewardType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import { TEAM_SIZE } from '#enums/teamArena';
import { Refusal } from '../../tables/errors';
import { RANKING_TIME } from '../../tables/rules';
import { TEAM_MAILS, teamArenaRefusals } from '../../tables/teamArena';
import { payRank, type RankRewards } from '../arena/rankRewards';
import type { Feature } from '../feature';
import { sendFight, sendSeries } from '../fight';
import { checkOpen } from '../functions';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { attributeListOf, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { findTeam, ledTeam, ownTeam, signedUp } from '../teamArena/checks';
import { foundComputerTeams } from '../teamArena/computers';
import {
  baseDataOf,
  challengesOf,
  decideSeries,
  isInSeason,
  neighboursOf,
  pushStandings,
  rankingOf,
  ranksOf,
  rowsOf,
  SEASONS,
  settle,
  useChallenge,
} from '../teamArena/series';
import { arenaOf, defenceOf, pushTeam, release, type Team, teamOf } from '../teamArena/teams';
import { Schedule } from '../time/Schedule';
import { formationOf, saveFormation } from './formation';
import { findHero } from './heroes';

// The defences, fights and rewards of the team arena. How its teams come together is in `arenaTeams.ts`.

const { NoOpponent, NoChallenges } = teamArenaRefusals.codes;

const REWARDS: RankRewards = { rewardTable: 'TeamPvpRewardCfg', mails: TEAM_MAILS };
const DAYS = new Schedule({ '12:00': 'attack', [RANKING_TIME]: 'pay' });

const findPlayer = ({ game }: Player, rid: number): Player => game.find(rid) ?? refuse(Refusal.Gone);

const lineUpsOf = (player: Player, teamId: number) => ({
  teamId,
  formations: player.game.findAll(findTeam(player, teamId).members).map(defenceOf),
});

function offerOpponents({ game }: Player, team: Team) {
  const opponents = neighboursOf(game, team);
  team.opponents = opponents.map(({ id }) => id);
  return { teams: rowsOf(game, opponents) };
}

function challenge(captain: Player, targetId: number, order: number[]): null {
  const { game } = captain;
  const team = signedUp(ledTeam(captain));
  const isRevenge = team.records.some(record => record.team.teamId === targetId && !record.isWin);
  if (!isRevenge && !team.opponents.includes(targetId)) refuse(NoOpponent);
  if (order.length !== TEAM_SIZE || !team.members.every(rid => order.includes(rid))) refuse(Refusal.BadRequest);
  if (challengesOf(game, team) < 1) refuse(NoChallenges);
  const target = findTeam(captain, targetId);
  const series = decideSeries(captain, order, target);

  useChallenge(game, team);
  team.members = order;
  pushTeam(game, order);
  captain.push(ProtoDef.onArenaTeamFightReq_1171032, { points: settle(game, team, target, series) });
  sendFight(captain, series.battles);
  pushStandings(game, [team, target], captain);
  return null;
}

// --- The clock -----------------------------------------------------------------------------

const peopleOf = (game: Game, team: Team): Player[] => game.findAll(team.members).filter(one => !one.isComputer);

function payRanks(game: Game, type: RankRewardType): void {
  for (const [i, team] of rankingOf(game).entries())
    for (const player of peopleOf(game, team)) payRank(player, i + 1, type, REWARDS);
}

function letComputersAttack(game: Game): void {
  for (const team of rankingOf(game).filter(one => peopleOf(game, one).length)) {
    const attackers = neighboursOf(game, team).find(one => !peopleOf(game, one).length);
    if (!attackers) continue;
    settle(game, attackers, team, decideSeries(game.find(attackers.captainId)!, attackers.members, team));
    pushStandings(game, [team]);
  }
}

function endSeason(game: Game): void {
  payRanks(game, RankRewardType.Season);
  for (const team of arenaOf(game).teams) release(game, team, team.members);
  arenaOf(game).hasComputerTeams = false;
}

function tick(game: Game, now: number, before: number): void {
  const phases = [...DAYS.begun(before, now), ...SEASONS.begun(before, now)].sort((a, b) => a.begins - b.begins);
  for (const { name } of phases) {
    if (name === 'attack') letComputersAttack(game);
    else if (name === 'pay') payRanks(game, RankRewardType.Daily);
    else if (name === 'closed') endSeason(game);
    game.state.changed();
  }
}

export default {
  answers: {
    [ProtoDef.onArenaTeamDataResp_1171005]: baseDataOf,
    [ProtoDef.onArenaTeamRankReq_1171001](player) {
      checkOpen(player, EFuncType.JJC_TEAM);
      if (isInSeason(player)) foundComputerTeams(player.game);
      return ranksOf(player);
    },
    [ProtoDef.onArenaTeamCampReq_1171020]: (player, { rid }) => ({ formation: defenceOf(findPlayer(player, rid)) }),
    [ProtoDef.onUpdateArenaTeamCampReq_1171021](player, wanted) {
      checkOpen(player, EFuncType.JJC_TEAM);
      if (!saveFormation(player, FormationType.ARENA_TEAM, wanted)) refuse(Refusal.BadRequest);
      pushTeam(player.game, teamOf(player)?.members ?? []);
      return { formation: defenceOf(player) };
    },
    [ProtoDef.onArenaTeamHeroReq_1171028](player, { rid, heroId }) {
      const owner = findPlayer(player, rid);
      if (!formationOf(owner, FormationType.ARENA_TEAM).heroIds.includes(heroId)) refuse(Refusal.Gone);
      const hero = findHero(owner, heroId);
      const { equipId: equips, crisAttrId, churingaId } = hero;
      const attrs = attributeListOf(owner, hero);
      return { rid, heroId, attrs, power: powerOfHero(owner, hero), equips, crisAttrId, churingaId };
    },
    [ProtoDef.onArenaTeamTeamCampReq_1171029](player, { teamId }) {
      player.push(ProtoDef.onArenaTeamOpponentDataReq_1171031, lineUpsOf(player, teamId));
    },
    [ProtoDef.onArenaTeamOpponentDataReq_1171031]: (player, { teamId }) => lineUpsOf(player, teamId),
    [ProtoDef.onArenaTeamOpponentReq_1171030]: player => offerOpponents(player, signedUp(ledTeam(player))),
    [ProtoDef.onArenaTeamFightReq_1171032]: (player, { targetId, members }) => challenge(player, targetId, members),
    [ProtoDef.onArenaTeamReportReq_1171019]: player => ({ teams: ownTeam(player).records }),
    [ProtoDef.onArenaTeamFightReportReq_1171033](player, { reportId }) {
      const { reportIds } = ownTeam(player).records.find(one => one.reportId === reportId) ?? refuse(Refusal.NoReplay);
      sendSeries(player, reportIds);
      return null;
    },
  },
  tick,
} satisfies Feature;
