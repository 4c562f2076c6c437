import { MineSetting } from '#enums/MineEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { MineTeamInfo, MTMemberInfo } from '#formats/messages/mine';
import { Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { mineRefusals } from '../../tables/mine';
import { Channels, postAs, segment, template } from '../chat';
import { remove } from '../friends/friendLists';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { type Player, share } from '../Player';
import { briefOf } from '../playerBrief';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { defenceOf, findTotem, isFullOffer, offerOf, powerOfOffer, squadFrom } from './guards';
import { TEAM } from './modes';

const { codes } = mineRefusals;

export interface Team {
  id: number;
  name: string;
  /** What a player needs to join. */
  power: number;
  /** Role ids, the leader first. */
  members: number[];
  ready: number[];
  applicants: number[];
  /** Whoever has ever applied. Computer players do so only once, so that a leader can refuse or remove them. */
  applied?: number[];
  invited: number[];
  isOnMap: boolean;
  /** The team ends at the next midnight. */
  foundedAt: number;
  /** Computer players act some seconds after this time. */
  changedAt: number;
  recruitAt: number;
}

/** Team ids lie above the role ids of computer players, which name the computer players' own teams on the map. */
const storeOf = share('mineTeams', () => ({ lastId: 10_000, list: [] as Team[] }));

export const teamsOf = (game: Game): Team[] => storeOf(game).list;

export const teamOfPlayer = ({ game, rid }: Player): Team | undefined =>
  teamsOf(game).find(({ members }) => members.includes(rid));

export const ownTeam = (player: Player): Team => teamOfPlayer(player) ?? refuse(Refusal.NoTeam);

export function ledTeam(player: Player): Team {
  const team = ownTeam(player);
  return team.members[0] === player.rid ? team : refuse(Refusal.NoRight);
}

export const inRoom = (team: Team): Team => (team.isOnMap ? refuse(codes.OnMap) : team);

export const findTeam = (game: Game, teamId: number): Team =>
  teamsOf(game).find(({ id, isOnMap }) => id === teamId && !isOnMap) ?? refuse(codes.TeamGone);

export const isFull = ({ members }: Team): boolean => members.length >= setting(MineSetting.T_TeamMemberCount);

export const isAllReady = (team: Team): boolean => isFull(team) && team.members.every(rid => team.ready.includes(rid));

// --- Records ---------------------------------------------------------------------------------

export function memberInfoOf(player: Player, team?: Team): MTMemberInfo {
  const { rid, nick, head, level, serverId } = briefOf(player);
  const offer = offerOf(player);
  const saved = offer.heroIds.length > 0 && {
    msgMineDefenseRanks: defenceOf(player.game, squadFrom(player, offer)),
    totem: findTotem(player, offer.totemId),
  };
  const isReady = team?.ready.includes(rid) ?? false;
  return { rid, nick, head, level, serverId, isReady, power: powerOfOffer(player), ...saved };
}

export const teamInfoOf = (game: Game, team: Team): MineTeamInfo => ({
  teamId: team.id,
  leaderRid: team.members[0],
  members: game.findAll(team.members).map(player => memberInfoOf(player, team)),
  teamName: team.name,
  power: team.power,
});

export function pushToTeam<Id extends ResponseId>(game: Game, team: Team, id: Id, body: Given<ResponseOf<Id>>): void {
  for (const player of game.findAll(team.members)) player.push(id, body);
}

/** Opens or closes the team's channel in the player's chat. */
export function pushMembership(player: Player): void {
  const team = teamOfPlayer(player);
  if (player.connection) player.push(ProtoDef.MineTeamDataResp, { team: team && teamInfoOf(player.game, team) });
}

// --- Changes ---------------------------------------------------------------------------------

export function obstacleToPlaying(player: Player): number | undefined {
  if (!isOpen(player, TEAM.func)) return Refusal.Level;
  if (teamOfPlayer(player)) return codes.InTeam;
  return isFullOffer(player) ? undefined : codes.NoLineUp;
}

/** An invited player needs no power. */
export function obstacleToJoining(player: Player, team: Team): number | undefined {
  if (team.isOnMap) return codes.TeamGone;
  if (isFull(team)) return Refusal.Full;
  const isTooWeak = !team.invited.includes(player.rid) && powerOfOffer(player) < team.power;
  return obstacleToPlaying(player) ?? (isTooWeak ? codes.TooWeak : undefined);
}

export function refuseAny(obstacle: number | undefined): void {
  if (obstacle) refuse(obstacle);
}

function withdrawApplications({ game, rid }: Player): void {
  for (const { applicants, invited } of teamsOf(game)) {
    remove(applicants, rid);
    remove(invited, rid);
  }
}

export function foundTeam(leader: Player, name: string, power: number): Team {
  const { game, rid } = leader;
  const team: Team = {
    id: ++storeOf(game).lastId,
    name,
    power,
    members: [rid],
    ready: [rid],
    applicants: [],
    invited: [],
    isOnMap: false,
    foundedAt: game.now,
    changedAt: game.now,
    recruitAt: 0,
  };
  withdrawApplications(leader);
  teamsOf(game).push(team);
  pushMembership(leader);
  return team;
}

/** Computer players are ready at once. */
export function join(player: Player, team: Team): void {
  const { game, rid } = player;
  withdrawApplications(player);
  if (player.isComputer) team.ready.push(rid);
  pushToTeam(game, team, ProtoDef.MTeamAddMemberResp, { member: memberInfoOf(player, team) });
  team.members.push(rid);
  team.changedAt = game.now;
  if (player.connection) player.push(ProtoDef.MJoinReq, { team: teamInfoOf(game, team) });
  pushMembership(player);
}

export function apply(player: Player, team: Team): void {
  if (team.applicants.includes(player.rid)) return;
  team.applicants.push(player.rid);
  team.applied = [...(team.applied ?? []), player.rid];
  team.changedAt = player.game.now;
  player.game.find(team.members[0])!.push(ProtoDef.onMTApplyAddResp_1259018, { all: memberInfoOf(player) });
}

export function invite(inviter: Player, guest: Player, team: Team): void {
  const { rid, nick } = briefOf(inviter);
  if (!team.invited.includes(guest.rid)) team.invited.push(guest.rid);
  team.changedAt = inviter.game.now;
  const invitation = { teamId: team.id, friendId: guest.rid, rid, nick, isSave: isFullOffer(guest) };
  for (const player of [inviter, guest]) player.push(ProtoDef.MInviteJoinReq, invitation);
}

export function postRecruitment(leader: Player, { id, name, power }: Team): void {
  postAs(leader, Channels.TeamRecruit, template(Template.MineRecruit, segment.mineTeam(name, id), segment.text(power)));
}

export function leave(player: Player, team: Team): void {
  const { game, rid: leaveRid } = player;
  remove(team.members, leaveRid);
  remove(team.ready, leaveRid);
  team.changedAt = game.now;
  player.push(ProtoDef.MLeaveTeamReq, { leaveRid });
  pushMembership(player);
  pushToTeam(game, team, ProtoDef.MLeaveTeamReq, { leaveRid, team: teamInfoOf(game, team) });
}

/** Returns the body of the message to the members. */
export function handOver(game: Game, team: Team, leaderId: number) {
  const [oldLeaderId] = team.members;
  if (leaderId === oldLeaderId || !remove(team.members, leaderId)) refuse(Refusal.Gone);
  team.members.unshift(leaderId);
  team.changedAt = game.now;
  return { leaderId, oldLeaderId };
}

export function disband(game: Game, team: Team): void {
  storeOf(game).list = teamsOf(game).filter(other => other !== team);
  pushToTeam(game, team, ProtoDef.onMTDissolveTeamReq_1259015, {});
  pushToTeam(game, team, ProtoDef.onMTShowTeamReq_1259012, {});
  for (const player of game.findAll(team.members)) pushMembership(player);
}
