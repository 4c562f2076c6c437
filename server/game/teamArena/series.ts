import { BattleType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import type { GAreanPoint } from '#formats/messages/ladder';
import type { GArenaTeamRank } from '#formats/messages/teamArena';
import { TEAM_ARENA } from '../../tables/rules';
import { movePoints } from '../arena/points';
import { type Battle, type Camp, campOf, fightSeries, storeReport } from '../fight';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { HOUR } from '../time/calendar';
import { Schedule } from '../time/Schedule';
import { arenaOf, shownTeam, type Team, teamOf } from './teams';

// The season, the ranking, and the series between two teams.

export const SEASONS = new Schedule({
  [`mon ${TEAM_ARENA.opensOnMonday}`]: 'open',
  [`sun ${TEAM_ARENA.closesOnSunday}`]: 'closed',
});

export const isInSeason = ({ game }: Player): boolean => SEASONS.at(game.now).name === 'open';

const RECOVERY_SECONDS = TEAM_ARENA.recoveryHours * HOUR;
const OPPONENTS = 4;
const LISTED_TEAMS = 50;
const KEPT_RECORDS = 20;

const secondsToRest = ({ now }: Game, team?: Team): number => Math.max(0, (team?.restedAt ?? 0) - now);

export const challengesOf = (game: Game, team?: Team): number =>
  TEAM_ARENA.challenges - Math.ceil(secondsToRest(game, team) / RECOVERY_SECONDS);

export function useChallenge(game: Game, team: Team): void {
  team.restedAt = Math.max(team.restedAt, game.now) + RECOVERY_SECONDS;
}

/** Between two seasons it has the times of the next one. */
export function baseDataOf(player: Player): ResponseOf<ProtoDef.onArenaTeamDataResp_1171005> {
  const { game } = player;
  const phase = SEASONS.at(game.now);
  const { begins, ends } = phase.name === 'open' ? phase : SEASONS.next('open', game.now);
  const team = teamOf(player);
  const rest = secondsToRest(game, team);
  return {
    beginTime: begins,
    endTime: ends,
    challengeNum: challengesOf(game, team),
    recoveryTime: rest && (rest % RECOVERY_SECONDS || RECOVERY_SECONDS),
  };
}

/** The teams that have signed up, the best first. */
export const rankingOf = (game: Game): Team[] =>
  arenaOf(game)
    .teams.filter(({ point }) => point)
    .sort((a, b) => b.point - a.point || a.id - b.id);

export function rowsOf(game: Game, teams: readonly Team[]): GArenaTeamRank[] {
  const ranking = rankingOf(game);
  return teams.map(team => ({ team: shownTeam(game, team), rank: ranking.indexOf(team) + 1, point: team.point }));
}

export function ranksOf(player: Player): ResponseOf<ProtoDef.onArenaTeamRankReq_1171001> {
  const ranking = rankingOf(player.game);
  const team = teamOf(player);
  return {
    ranks: rowsOf(player.game, ranking.slice(0, LISTED_TEAMS)),
    rank: team ? ranking.indexOf(team) + 1 : 0,
    point: team?.point ?? 0,
  };
}

/** The other teams that are nearest in points. */
export function neighboursOf(game: Game, team: Team): Team[] {
  const distance = ({ point }: Team) => Math.abs(point - team.point);
  return rankingOf(game)
    .filter(other => other !== team)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, OPPONENTS);
}

/** Renews the screens of the members of teams whose points have changed. The captain who changed them asks. */
export function pushStandings(game: Game, teams: readonly Team[], captain?: Player): void {
  const members = teams.flatMap(team => game.findAll(team.members));
  for (const player of members.filter(one => one.connection && one !== captain)) {
    player.push(ProtoDef.onArenaTeamDataResp_1171005, baseDataOf(player));
    player.push(ProtoDef.onArenaTeamRankReq_1171001, ranksOf(player));
  }
}

/** Each camp names the whole team, so that every member sees the battle from the team's side. */
const campsOf = (game: Game, members: number[]): Camp[] =>
  game.findAll(members).map(member => {
    const camp = campOf(member, FormationType.ARENA_TEAM);
    return { ...camp, player: { ...camp.player, r: member.rid, m: members } };
  });

export interface Series {
  battles: Battle[];
  isWon: boolean;
}

/** Best of three, member against member. It changes nothing. */
export function decideSeries(captain: Player, order: number[], defenders: Team): Series {
  const enemies = campsOf(captain.game, defenders.members);
  const challenges = campsOf(captain.game, order).map((formation, i) => ({
    type: BattleType.ARENA_TEAM,
    formation,
    enemy: enemies[i],
    // A member may have given all of their heroes away since.
    canForfeit: true,
  }));
  return fightSeries(captain, challenges);
}

/** Moves the points, and writes both records. */
export function settle(game: Game, attackers: Team, defenders: Team, { battles, isWon }: Series): GAreanPoint[] {
  const [winner, loser] = isWon ? [attackers, defenders] : [defenders, attackers];
  const moved = movePoints(winner, loser);
  const reportIds = battles.map(({ report }) => storeReport(game, report));
  const facts = { reportId: reportIds[0], reportIds, time: game.now, attackId: attackers.captainId };
  return [attackers, defenders].map(team => {
    const isWin = team === winner;
    const point = isWin ? moved : -moved;
    const record = { ...facts, team: shownTeam(game, isWin ? loser : winner), point, isWin };
    team.records = [...team.records, record].slice(-KEPT_RECORDS);
    return { rid: team.id, point, currPoint: team.point };
  });
}
