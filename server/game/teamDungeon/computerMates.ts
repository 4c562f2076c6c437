import { ProtoDef } from '#enums/ProtoDef';
import { HEROES_PER_MEMBER, TEAM_SIZE } from '#enums/teamDungeon';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { beginPick, fightCopy, offeredBy, select } from './pick';
import { canEnter, clearedCopyOf, nextCopyOf } from './progress';
import {
  forgetCandidate,
  foundTeam,
  hasMember,
  join,
  obstacleToJoining,
  obstacleToPlaying,
  playersOf,
  postRecruitment,
  pushToTeam,
  type Team,
  teamsOf,
} from './teams';

// Computer players keep teams open in the hall, lead them, accept invitations, and answer a call in the chat.

const OPEN_TEAMS = 2;
const ANSWER_SECONDS = 2;
/** Computer players leave the free places to people who are online for so long after a call. */
const PEOPLE_FIRST_SECONDS = 60;
/** How long after a call computer players still join. */
export const CALL_LASTS_SECONDS = PEOPLE_FIRST_SECONDS + 20;
/** Long enough to leave the team between two fights. */
const START_SECONDS = 8;

/** Those who may play a copy and stand in none of its teams, the nearest to it first. */
function candidatesFor(game: Game, copyId: number): Player[] {
  const teams = teamsOf(game).filter(team => team.copyId === copyId);
  return game.computers
    .filter(player => !obstacleToPlaying(player, copyId) && !teams.some(team => hasMember(team, player.rid)))
    .sort((a, b) => clearedCopyOf(a) - clearedCopyOf(b));
}

/** Makes sure that the hall lists a team of one and a team of two for a copy. */
export function openComputerTeams(game: Game, copyId: number): void {
  const open = teamsOf(game).filter(
    team => !team.serverId && team.copyId === copyId && team.members.length < TEAM_SIZE,
  );
  for (let size = 1; size <= OPEN_TEAMS; size++) {
    if (open.some(({ members }) => members.length === size)) continue;
    const [leader, ...mates] = candidatesFor(game, copyId).slice(0, size);
    if (mates.length + 1 < size || !leader) return;
    const team = foundTeam(leader, copyId);
    for (const mate of mates) join(mate, team);
  }
}

/** A computer team of the player's next copy calls in the chat. */
export function recruitForDungeon(player: Player): void {
  const { game } = player;
  const copyId = nextCopyOf(player);
  if (obstacleToPlaying(player, copyId)) return;
  openComputerTeams(game, copyId);
  const team = teamsOf(game).find(one => !one.serverId && one.copyId === copyId && !obstacleToJoining(player, one));
  if (team) postRecruitment(playersOf(game, team)[0], team);
}

function admit(team: Team, candidates: readonly Player[]): void {
  for (const candidate of candidates) {
    forgetCandidate(team, candidate.rid);
    if (!obstacleToJoining(candidate, team)) join(candidate, team);
  }
}

/** Places everybody's strongest heroes; at the next turn, fights and moves on to the next copy. */
function leadPick(game: Game, team: Team): void {
  if (team.pick!.slots.every(Boolean)) {
    fightCopy(game, team);
    if (!playersOf(game, team).every(player => canEnter(player, team.copyId + 1))) return;
    pushToTeam(game, team, ProtoDef.onTeamSelectCopyId, { copyId: ++team.copyId });
    return;
  }
  for (const [i, member] of team.members.entries())
    for (const [row, { heroCode }] of offeredBy(game, member).slice(0, HEROES_PER_MEMBER).entries())
      select(game, team, { rid: member.rid, isHero: true, heroCode, grid: i + row * TEAM_SIZE });
}

/** Whether a place is still kept for somebody who is online and may follow the team's call. */
function waitsForPeople(game: Game, team: Team): boolean {
  if (!team.calledAt || game.now - team.calledAt >= PEOPLE_FIRST_SECONDS) return false;
  return game.online.some(player => !obstacleToJoining(player, team));
}

/** Lets the computer players of a team take their turn. */
export function actInTeam(game: Game, team: Team): void {
  const idle = game.now - team.changedAt;
  if (idle < ANSWER_SECONDS) return;
  const find = (rid: number): Player => game.find(rid)!;
  admit(
    team,
    team.invited.map(find).filter(({ isComputer }) => isComputer),
  );
  const players = playersOf(game, team);
  if (!players[0].isComputer) {
    const isCalling = team.calledAt > 0 && game.now - team.calledAt < CALL_LASTS_SECONDS;
    if (isCalling && !team.pick && team.members.length < TEAM_SIZE && !waitsForPeople(game, team))
      admit(team, candidatesFor(game, team.copyId).slice(0, 1));
    return;
  }
  if (team.applicants.length)
    admit(
      team,
      team.applicants.map(find).filter(({ connection }) => connection),
    );
  else if (players.every(({ isComputer }) => isComputer)) return;
  else if (team.pick) leadPick(game, team);
  else if (players.length < TEAM_SIZE) {
    if (!waitsForPeople(game, team)) admit(team, candidatesFor(game, team.copyId).slice(0, 1));
  } else if (idle >= START_SECONDS && team.members.every(({ isReady }) => isReady)) beginPick(game, team);
}
