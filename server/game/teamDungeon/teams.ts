import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { HEROES_PER_MEMBER, TEAM_SIZE, TeamSetting } from '#enums/teamDungeon';
import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { MemberInfo } from '#formats/messages/teamDungeon';
import { Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { powerOfCopy, teamRefusals } from '../../tables/teamDungeon';
import { Channels, postAs, segment, template } from '../chat';
import { heroesOf } from '../features/heroes';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { type Player, share } from '../Player';
import { briefOf } from '../playerBrief';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { canEnter, clearedCopyOf, countsOf } from './progress';

const { codes } = teamRefusals;

export interface Member {
  rid: number;
  isReady: boolean;
  joinTime: number;
  /** Only the player's arena defence takes part. */
  isHire: boolean;
}

export interface Team {
  id: number;
  /** 0 for a team of computer players, which every server lists. */
  serverId: number;
  copyId: number;
  /** The leader first. */
  members: Member[];
  applicants: number[];
  invited: number[];
  /** Until when a player whom the leader has refused may neither apply nor follow the team's call, by rid. */
  refusedUntil?: Partial<Record<number, number>>;
  /** When the team last called in the chat. After a call anybody may join by its link. */
  calledAt: number;
  /** When something last happened in the team: computer players act some seconds later. */
  changedAt: number;
  /** The running hero pick. `slots` holds null for an empty slot. */
  pick: { begins: number; totemId: number; slots: ({ rid: number; heroId: number } | null)[] } | null;
}

export const teamsOf = share('dungeonTeams', (): Team[] => []);

/** For people only: a computer player may stand in several teams. */
export const teamOfPlayer = ({ game, rid }: Player): Team | undefined =>
  teamsOf(game).find(({ members }) => members.some(member => member.rid === rid && !member.isHire));

export const isListedFor = ({ record }: Player, { serverId }: Team): boolean =>
  !serverId || serverId === record.serverId;

export const findTeam = (player: Player, teamId: number): Team =>
  teamsOf(player.game).find(team => team.id === teamId && isListedFor(player, team)) ?? refuse(Refusal.NoTeam);

export const ownTeam = (player: Player): Team => teamOfPlayer(player) ?? refuse(codes.NotInTeam);

export function ledTeam(player: Player): Team {
  const team = ownTeam(player);
  return team.members[0].rid === player.rid ? team : refuse(Refusal.NoRight);
}

export const forming = (team: Team): Team => (team.pick ? refuse(codes.Picking) : team);

export const hiredCount = ({ members }: Team): number => members.filter(({ isHire }) => isHire).length;
export const hasMember = ({ members }: Team, rid: number): boolean => members.some(member => member.rid === rid);

/** The members who play themselves. */
export const playersOf = (game: Game, { members }: Team): Player[] =>
  members.flatMap(({ rid, isHire }) => (isHire ? [] : game.find(rid)!));

export function pushToTeam<Id extends ResponseId>(game: Game, team: Team, id: Id, body: Given<ResponseOf<Id>>): void {
  team.changedAt = game.now;
  for (const player of playersOf(game, team)) player.push(id, body);
}

/** A hired member counts as standing before the team's copy, so that the leader's client keeps that copy. */
const memberInfosOf = (game: Game, team: Team): MemberInfo[] =>
  team.members.map((member, i) => {
    const player = game.find(member.rid)!;
    const maxCopyId = member.isHire ? team.copyId - 1 : clearedCopyOf(player);
    return { ...briefOf(player), ...member, isLeader: i === 0, maxCopyId };
  });

export const describe = (game: Game, team: Team) => ({
  copyId: team.copyId,
  teamId: team.id,
  memberInfos: memberInfosOf(game, team),
});

// --- Joining and leaving -----------------------------------------------------------------------

/** Why a player may not play a copy now. */
export function obstacleToPlaying(player: Player, copyId: number): number | undefined {
  if (!isOpen(player, EFuncType.EMengDiGong)) return Refusal.Level;
  if (!player.isComputer && teamOfPlayer(player)) return codes.InTeam;
  if (heroesOf(player).length < HEROES_PER_MEMBER) return codes.TooFewHeroes;
  return canEnter(player, copyId) ? undefined : codes.Locked;
}

export function obstacleToJoining(player: Player, team: Team): number | undefined {
  if (hasMember(team, player.rid)) return codes.InTeam;
  return team.members.length >= TEAM_SIZE ? Refusal.Full : obstacleToPlaying(player, team.copyId);
}

export function checkJoining(player: Player, team: Team): void {
  const obstacle = obstacleToJoining(player, team);
  if (obstacle) refuse(obstacle);
}

const memberOf = (player: Player, isHire = false): Member => ({
  rid: player.rid,
  isReady: isHire || player.isComputer,
  joinTime: player.game.nowMs,
  isHire,
});

export function foundTeam(leader: Player, copyId: number): Team {
  const { game } = leader;
  const team: Team = {
    id: game.state.nextId(),
    serverId: leader.isComputer ? 0 : leader.record.serverId,
    copyId,
    members: [memberOf(leader)],
    applicants: [],
    invited: [],
    calledAt: 0,
    changedAt: game.now,
    pick: null,
  };
  teamsOf(game).push(team);
  return team;
}

export function postRecruitment(sender: Player, team: Team): void {
  team.calledAt = sender.game.now;
  const power = segment.text(powerOfCopy(team.copyId));
  const line = template(Template.DungeonRecruit, segment.text(team.copyId), segment.dungeonTeam(team.id), power);
  postAs(sender, Channels.TeamRecruit, line);
}

/** Drops a player's application and invitation. */
export function forgetCandidate(team: Team, rid: number): void {
  team.applicants = team.applicants.filter(other => other !== rid);
  team.invited = team.invited.filter(other => other !== rid);
}

export function refuseCandidate(game: Game, team: Team, rid: number): void {
  forgetCandidate(team, rid);
  team.refusedUntil = { ...team.refusedUntil, [rid]: game.now + setting(TeamSetting.RefusedSeconds) };
}

/** An invitation ends the wait early. */
export function checkNotRefused({ game, rid }: Player, team: Team): void {
  // One second of slack for the client's clock.
  if (!team.invited.includes(rid) && game.now < (team.refusedUntil?.[rid] ?? 0) - 1) refuse(codes.Refused);
}

export function join(player: Player, team: Team, isHire = false): void {
  const { game, rid } = player;
  forgetCandidate(team, rid);
  team.members.push(memberOf(player, isHire));
  team.changedAt = game.now;
  const joined = { ...describe(game, team), rid, isAgree: true };
  for (const member of playersOf(game, team)) member.push(ProtoDef.onAgreeApply, { ...joined, ...countsOf(member) });
}

/** Ends a running pick. A leader takes the hired along, and a team ends with the last of its people. */
export function leave(game: Game, team: Team, rid: number): void {
  const isLeader = team.members[0].rid === rid;
  if (!team.members.find(member => member.rid === rid)?.isHire)
    game.find(rid)?.push(ProtoDef.onLeaveTeam, { leaveRid: rid, memberInfos: [] });
  team.pick = null;
  team.members = team.members.filter(member => member.rid !== rid && !(isLeader && member.isHire));
  const person = playersOf(game, team).find(({ isComputer }) => !isComputer);
  if (!person) {
    teamsOf(game).splice(teamsOf(game).indexOf(team), 1);
    return;
  }
  if (isLeader) makeLeader(team, person.rid);
  pushToTeam(game, team, ProtoDef.onLeaveTeam, { leaveRid: rid, memberInfos: memberInfosOf(game, team) });
}

export function makeLeader(team: Team, rid: number): void {
  team.members.sort((a, b) => Number(b.rid === rid) - Number(a.rid === rid));
  team.applicants = [];
}
