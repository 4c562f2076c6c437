import { EFuncType } from '#enums/EFuncType';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { anyOf } from '../summonDraws';
import { keepDaily } from '../time/periodic';
import { isInSeason } from './series';
import {
  admit,
  apply,
  arenaOf,
  canSignUp,
  found,
  handOver,
  invite,
  isFull,
  postRecruitment,
  setReady,
  signUp,
  type Team,
  teamDefencePowerOf,
  teamOf,
} from './teams';

// Computer players found teams, apply, accept and get ready, so that one person alone can play.

/** Name, and the role ids of the members. The sample player's friends are left free for invitations. */
const TEAMS: readonly (readonly [string, ...number[]])[] = [
  ['破晓之刃', 1001, 1002, 1005],
  ['星落长河', 1004, 1006, 1009],
  ['不灭营火', 1007, 1010, 1013],
  ['三杯两盏', 1012, 1016, 1019],
  ['荒原游侠', 1018, 1022, 1025],
  ['北境守望', 1024, 1028, 1031],
  ['山雀小队', 1032, 1034, 1037],
  ['初出茅庐', 1040, 1043, 1044],
  ['就差你了', 1015, 1020],
  ['晚风与酒', 1023, 1029],
  ['稳扎稳打', 1033],
  ['萌新互助', 1039, 1041],
];
/** A computer team asks for this share of its captain's power, in whole steps. */
const ASKED_SHARE = 0.5;
const POWER_STEP = 10_000;

const todayOf = keepDaily('teamArenaToday', () => ({ wasInvited: false }));

/** Once a season, at its first visit. The full teams sign up. */
export function foundComputerTeams(game: Game): void {
  if (arenaOf(game).hasComputerTeams) return;
  arenaOf(game).hasComputerTeams = true;
  for (const [name, ...rids] of TEAMS) {
    const [captain, ...others] = game.findAll(rids);
    const team = found(
      captain,
      name,
      Math.floor((teamDefencePowerOf(captain) * ASKED_SHARE) / POWER_STEP) * POWER_STEP,
    );
    for (const player of others) admit(player, team);
    team.ready = rids.slice(1);
    if (isFull(team)) signUp(game, team);
  }
}

const openComputerTeams = (game: Game): Team[] =>
  arenaOf(game).teams.filter(team => !isFull(team) && game.find(team.captainId)?.isComputer);

/** The computer team that asks for the least power calls in the chat. */
export function recruitForArena(player: Player): void {
  const { game } = player;
  if (!isOpen(player, EFuncType.JJC_TEAM) || !isInSeason(player) || teamOf(player)) return;
  foundComputerTeams(game);
  const [team] = openComputerTeams(game).sort((a, b) => a.needPower - b.needPower);
  if (team) postRecruitment(game.find(team.captainId)!, team);
}

/** Once a day, a computer team invites a person who looks for one. */
export function inviteVisitor(player: Player): void {
  if (teamOf(player) || todayOf(player).wasInvited) return;
  const [team] = openComputerTeams(player.game);
  if (!team) return;
  todayOf(player).wasInvited = true;
  invite(player, team);
}

function drawApplicant(game: Game, { needPower, applied }: Team): Player | undefined {
  const free = game.computers.filter(
    player =>
      isOpen(player, EFuncType.JJC_TEAM) &&
      !teamOf(player) &&
      !applied?.includes(player.rid) &&
      teamDefencePowerOf(player) >= needPower,
  );
  return anyOf(free);
}

/** The next thing that computer players do in a team that has not signed up. */
function nextStep(game: Game, team: Team): (() => void) | undefined {
  const members = game.findAll(team.members);
  const person = members.find(({ isComputer }) => !isComputer);
  const isLedByComputer = game.find(team.captainId)?.isComputer;
  const idler = members.find(
    ({ isComputer, rid }) => isComputer && rid !== team.captainId && !team.ready.includes(rid),
  );
  if (idler) return () => setReady(game, team, idler.rid, true);
  // Only a captain fights, so a person takes over before the team signs up.
  if (isFull(team))
    return isLedByComputer && person && canSignUp(team) ? () => handOver(game, team, person.rid) : undefined;

  const guest = game.findAll(team.invited).find(({ isComputer }) => isComputer);
  const newcomer = guest ?? (isLedByComputer ? game.findAll(team.applicants)[0] : undefined);
  if (newcomer) return () => admit(newcomer, team);
  const applicant = person && !team.applicants.length ? drawApplicant(game, team) : undefined;
  return applicant && (() => apply(applicant, team));
}

/** One step in each team. */
export function letComputersAct(game: Game): void {
  for (const team of arenaOf(game).teams) {
    const step = team.point ? undefined : nextStep(game, team);
    if (!step) continue;
    step();
    game.state.changed();
  }
}
