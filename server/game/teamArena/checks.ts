import { EFuncType } from '#enums/EFuncType';
import { teamArenaRefusals } from '../../tables/teamArena';
import { checkOpen } from '../functions';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { foundComputerTeams } from './computers';
import { isInSeason } from './series';
import { arenaOf, isFull, type Team, teamDefencePowerOf, teamOf } from './teams';

const { codes } = teamArenaRefusals;

/** Comes first in every request that changes a team. */
export function checkEntry(player: Player): void {
  checkOpen(player, EFuncType.JJC_TEAM);
  if (!isInSeason(player)) refuse(codes.OutOfSeason);
  foundComputerTeams(player.game);
}

/** For a player who wants to found or join a team. */
export function checkFree(player: Player): void {
  checkEntry(player);
  if (teamOf(player)) refuse(codes.InTeam);
  if (!teamDefencePowerOf(player)) refuse(codes.NoDefence);
}

export const findTeam = ({ game }: Player, teamId: number): Team =>
  arenaOf(game).teams.find(({ id }) => id === teamId) ?? refuse(codes.TeamGone);

export const withRoom = (team: Team): Team => (isFull(team) ? refuse(codes.TeamFull) : team);

export const notSignedUp = (team: Team): Team => (team.point ? refuse(codes.SignedUp) : team);

export const signedUp = (team: Team): Team => (team.point ? team : refuse(codes.NotSignedUp));

export function ownTeam(player: Player): Team {
  checkEntry(player);
  return teamOf(player) ?? refuse(codes.NoTeam);
}

/** The team of which the player is the captain. */
export function ledTeam(player: Player): Team {
  const team = ownTeam(player);
  return team.captainId === player.rid ? team : refuse(codes.NotCaptain);
}
