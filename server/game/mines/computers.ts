import { ProtoDef } from '#enums/ProtoDef';
import { monsterPowerOf } from '../../tables/mine';
import { powerOf } from '../features/heroes';
import { remove } from '../friends/friendLists';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { nearestTo } from '../ranking';
import { anyOf } from '../summonDraws';
import { hasPassed } from '../time/calendar';
import { attack, collect } from './actions';
import { fieldOf, type Holding, hasVisited, holdingAt, holdingsOf, pushMine, visitOf } from './field';
import { powerOfOffer, powerOfSquad } from './guards';
import { findRow, isOpenToday, type Mode, rowsOf, TEAM } from './modes';
import {
  activeRivalsOf,
  autoSquad,
  byNearness,
  capacityOf,
  findSide,
  peopleOf,
  type Side,
  squadNear,
  teamSide,
} from './sides';
import { enterMap, pushTeamState } from './teamMap';
import {
  apply,
  foundTeam,
  isAllReady,
  isFull,
  join,
  obstacleToJoining,
  obstacleToPlaying,
  postRecruitment,
  pushToTeam,
  type Team,
  teamOfPlayer,
  teamsOf,
} from './teams';

// Computer players rob people, keep teams open in the hall, apply, accept invitations and lead teams.

const RAID_SECONDS = 600;
const ANSWER_SECONDS = 3;
const LEADER_TURN_SECONDS = 15;
const HALL_TEAMS = ['挖到宝就跑', '迷雾淘金团', '矿灯不灭', '今晚加个班'];

/**
 * The map names a mine's holder by the leader's role id. So a computer player can't both lead rivals who hold a mine
 * and stand in a team: that team's clients would take the rivals' mine for their own.
 */
export const leadsRivals = ({ game, rid }: Player): boolean => fieldOf(game, TEAM).some(({ sideId }) => sideId === rid);

// --- Raids -----------------------------------------------------------------------------------

/** A rival with `strength` times the guards' power attacks the mine. */
export function raid(game: Game, mode: Mode, holding: Holding, strength: number): void {
  const free = activeRivalsOf(game, mode)
    .filter(rival => mode !== TEAM || !teamOfPlayer(rival.members[0]))
    .filter(rival => holdingsOf(rival).length < capacityOf(rival));
  const power = powerOfSquad(game, holding) * strength;
  const [rival] = byNearness(free, power);
  if (!rival) return;
  attack(rival, holding.temId, squadNear(rival, power));
  pushMine(game, mode, holding.temId);
}

const isFullCart = (game: Game, mode: Mode, { temId, collectedAt }: Holding): boolean =>
  game.now - collectedAt >= findRow(mode, temId).timeUp * 60;

/** Every ten minutes rivals empty their full carts, and perhaps attack one mine of somebody who is online. */
export function actOnMap(game: Game, mode: Mode, now: number, before: number): void {
  // A move of the clock is no time that anybody has played.
  const isDue = now - before < RAID_SECONDS && hasPassed(RAID_SECONDS, now, before);
  if (!isDue || !game.online.some(player => hasVisited(player, mode))) return;
  const targets: Holding[] = [];
  for (const holding of fieldOf(game, mode)) {
    const side = findSide(game, mode, holding.sideId);
    if (side.members.some(({ connection }) => connection)) targets.push(holding);
    else if (!peopleOf(side).length && isFullCart(game, mode, holding))
      pushMine(game, mode, collect(side, holding.temId).temId);
  }
  const target = anyOf(targets);
  if (target && now >= Math.max(target.protectedUntil, target.coolDownUntil))
    raid(game, mode, target, 0.6 + 0.7 * Math.random());
  game.state.changed();
}

// --- Teams -----------------------------------------------------------------------------------

/** The computer players without a team who are nearest to a player in power. */
const matesFor = (player: Player): Player[] =>
  nearestTo(player)
    .map(entry => entry.player)
    .filter(other => other.isComputer && !obstacleToPlaying(other) && !leadsRivals(other));

const isOfComputers = (game: Game, { members }: Team): boolean =>
  game.findAll(members).every(({ isComputer }) => isComputer);

/** Makes sure that the hall lists teams of computer players who suit the player, and returns them. */
export function openComputerTeams(player: Player): Team[] {
  const { game } = player;
  return HALL_TEAMS.flatMap((name, i) => {
    const open = teamsOf(game).find(team => team.name === name && !isFull(team) && isOfComputers(game, team));
    if (open) return open;
    const [leader, mate] = matesFor(player);
    if (!mate) return [];
    const team = foundTeam(leader, name, Math.floor((powerOfOffer(leader) * i) / 40_000) * 10_000);
    if (i % 2 === 0) join(mate, team);
    return team;
  });
}

/** A computer team whose demand the player easily meets calls in the chat. */
export function recruitForMine(player: Player): void {
  if (!isOpen(player, TEAM.func) || !isOpenToday(player, TEAM) || teamOfPlayer(player)) return;
  const team = openComputerTeams(player).findLast(({ power }) => power <= powerOf(player) / 2);
  if (team) postRecruitment(player.game.find(team.members[0])!, team);
}

function admit(team: Team, player: Player): void {
  if (!obstacleToJoining(player, team)) join(player, team);
  remove(team.applicants, player.rid);
  remove(team.invited, player.rid);
}

function actInRoom(game: Game, team: Team): void {
  const [leader] = game.findAll(team.members);
  const guest = game.findAll(team.invited).find(({ isComputer }) => isComputer);
  const [applicant] = game.findAll(team.applicants);
  const findMate = () =>
    matesFor(leader).find(mate => !obstacleToJoining(mate, team) && !team.applied?.includes(mate.rid));
  if (guest) admit(team, guest);
  else if (!leader.isComputer) {
    const mate = !isFull(team) && team.applicants.length < 2 && findMate();
    if (mate) apply(mate, team);
  } else if (applicant) admit(team, applicant);
  else if (isOfComputers(game, team)) return;
  else if (isAllReady(team)) enterMap(game, team);
  else {
    const mate = findMate();
    if (mate) admit(team, mate);
  }
}

/** Collects a full cart, or takes the best mine whose monsters are clearly weaker than the team. */
function leadOnMap(side: Side): void {
  const { game, members } = side;
  const own = holdingsOf(side);
  const full = own.find(holding => isFullCart(game, TEAM, holding));
  const squad = autoSquad(side, own);
  const power = own.length < capacityOf(side) ? powerOfSquad(game, squad) : 0;
  const { mapId } = visitOf(members[0], TEAM);
  const free = rowsOf(TEAM).find(
    row => row.mapId === mapId && !holdingAt(game, TEAM, row.id) && monsterPowerOf(row.id) * 1.2 < power,
  );
  const temId = full?.temId ?? free?.id;
  if (!temId) return;
  if (full) collect(side, temId);
  else attack(side, temId, squad);
  pushTeamState(side, members[0]);
  pushMine(game, TEAM, temId);
}

/** Lets the computer players of a team take their turn, while somebody waits for them. */
export function actInTeam(game: Game, team: Team): void {
  const side = teamSide(game, team);
  const isWatched = game.findAll([...team.members, ...team.applicants]).some(({ connection }) => connection);
  if (!isWatched || game.now - team.changedAt < (team.isOnMap ? LEADER_TURN_SECONDS : ANSWER_SECONDS)) return;
  team.changedAt = game.now;
  if (!team.isOnMap) actInRoom(game, team);
  else if (side.members[0].isComputer) leadOnMap(side);
  game.state.changed();
}

const REPLIES = ['收到！[1]', '先挑存货多的矿下手', '我的英雄随便用[3]', '记得收矿车，别被人抢了'];

/** Computer players answer the team's chat in turn. */
export function answerChat(game: Game, team: Team): void {
  const mates = game.findAll(team.members).filter(({ isComputer }) => isComputer);
  if (!mates.length) return;
  const { rid } = mates[game.now % mates.length];
  pushToTeam(game, team, ProtoDef.MineTeamChatReq, { rid, text: REPLIES[game.now % REPLIES.length] });
}
