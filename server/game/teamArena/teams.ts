import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { TEAM_SIZE } from '#enums/teamArena';
import type { ResponseOf } from '#formats/messages';
import type {
  GArenaTeam,
  GArenaTeamFightTeam,
  GArenaTeamFormation,
  GArenaTeamMember,
} from '#formats/messages/teamArena';
import { Template } from '../../tables/chat';
import { powerOfHeroes } from '../arena/teams';
import { Channels, postAs, segment, template } from '../chat';
import { formationOf } from '../features/formation';
import { totemsOf } from '../features/totem';
import type { Game } from '../Game';
import { type Player, share } from '../Player';
import { briefOf, lineUpOf } from '../playerBrief';

// The teams of the team arena, which spans all servers. Nothing here refuses: the feature checks.

export interface Team {
  id: number;
  name: string;
  needPower: number;
  captainId: number;
  /** Role ids, as are the next four. In fight order. */
  members: number[];
  ready: number[];
  applicants: number[];
  /** Whoever has ever applied. Computer players do so only once, so that a captain can refuse or remove them. */
  applied?: number[];
  invited: number[];
  /** 0 until the team has signed up. */
  point: number;
  /** When all challenges will have been restored. */
  restedAt: number;
  /** Team ids. */
  opponents: number[];
  /** Oldest first, each with the stored reports of its series. */
  records: (GArenaTeamFightTeam & { reportIds: number[] })[];
  recruitedAt: number;
}

const LOWEST_POINTS = 1000;

export const arenaOf = share('teamArena', () => ({ teams: [] as Team[], hasComputerTeams: false }));

export const teamOf = ({ game, rid }: Player): Team | undefined =>
  arenaOf(game).teams.find(({ members }) => members.includes(rid));

export const without = (rids: readonly number[], rid: number): number[] => rids.filter(other => other !== rid);

export const isFull = (team: Team): boolean => team.members.length >= TEAM_SIZE;

/** The captain counts as ready. */
export const canSignUp = (team: Team): boolean =>
  isFull(team) && team.members.every(rid => rid === team.captainId || team.ready.includes(rid));

export const teamDefencePowerOf = (player: Player): number =>
  powerOfHeroes(player, formationOf(player, FormationType.ARENA_TEAM).heroIds);

// --- As messages show them -----------------------------------------------------------------

export const memberOf = (player: Player): GArenaTeamMember => ({
  ...briefOf(player),
  power: teamDefencePowerOf(player),
  ready: 0,
});

export const shownTeam = (game: Game, { id, name, needPower, members, ready }: Team): GArenaTeam => ({
  teamId: id,
  nick: name,
  needPower,
  members: game.findAll(members).map((player, order) => ({
    ...memberOf(player),
    ready: Number(ready.includes(player.rid)),
    order,
  })),
});

export function defenceOf(player: Player): GArenaTeamFormation {
  const { entities, totemId } = lineUpOf(player, FormationType.ARENA_TEAM);
  const totem = totemsOf(player).find(({ id }) => id === totemId);
  return { rid: player.rid, heros: entities, totem: totem && { id: totem.id, level: totem.activeLv } };
}

export function teamInfoOf(player: Player): ResponseOf<ProtoDef.onArenaTeamReq_1171002> {
  const team = teamOf(player);
  if (!team) return { team: { teamId: 0, nick: '', needPower: 0, members: [] }, captainId: 0, signUp: 0 };
  return { team: shownTeam(player.game, team), captainId: team.captainId, signUp: Number(team.point > 0) };
}

/** Tells each of these players the team that they are in now. */
export function pushTeam(game: Game, rids: readonly number[]): void {
  for (const player of game.findAll(rids))
    if (!player.isComputer) player.push(ProtoDef.onArenaTeamReq_1171002, teamInfoOf(player));
}

// --- Changes -------------------------------------------------------------------------------

/** Removes the applications and invitations of a player who has joined a team. */
function withdraw({ game, rid }: Player): void {
  for (const team of arenaOf(game).teams) {
    team.applicants = without(team.applicants, rid);
    team.invited = without(team.invited, rid);
  }
}

export function found(captain: Player, name: string, needPower: number): Team {
  withdraw(captain);
  const team: Team = {
    id: captain.game.state.nextId(),
    name,
    needPower,
    captainId: captain.rid,
    members: [captain.rid],
    ready: [],
    applicants: [],
    invited: [],
    point: 0,
    restedAt: 0,
    opponents: [],
    records: [],
    recruitedAt: 0,
  };
  arenaOf(captain.game).teams.push(team);
  return team;
}

export function apply(player: Player, team: Team): void {
  team.applicants = [...without(team.applicants, player.rid), player.rid];
  team.applied = [...(team.applied ?? []), player.rid];
  player.game.find(team.captainId)?.push(ProtoDef.onApplyArenaTeamSuccResp_1171027, {});
}

export function invite(player: Player, team: Team): void {
  team.invited = [...without(team.invited, player.rid), player.rid];
  player.push(ProtoDef.onReceiveArenaTeamInviteResp_1171022, { team: shownTeam(player.game, team) });
}

export function admit(player: Player, team: Team): void {
  withdraw(player);
  team.members.push(player.rid);
  pushTeam(player.game, team.members);
  player.push(ProtoDef.onJoinArenaTeamSuccResp_1171026, {});
}

/** Takes members out, and the team itself with its last one. All former members are notified. */
export function release(game: Game, team: Team, rids: readonly number[]): void {
  const before = team.members;
  team.members = before.filter(rid => !rids.includes(rid));
  team.ready = team.ready.filter(rid => !rids.includes(rid));
  arenaOf(game).teams = arenaOf(game).teams.filter(({ members }) => members.length);
  for (const player of game.findAll(before)) player.push(ProtoDef.onLeaveArenaTeamReq_1171006, { result: 0 });
  pushTeam(game, before);
}

export function setReady(game: Game, team: Team, rid: number, isReady: boolean): void {
  team.ready = [...without(team.ready, rid), ...(isReady ? [rid] : [])];
  pushTeam(game, team.members);
}

export function handOver(game: Game, team: Team, rid: number): void {
  team.captainId = rid;
  setReady(game, team, rid, false);
}

/** The team enters the ranking with points by its power. */
export function signUp(game: Game, team: Team): void {
  const power = game.findAll(team.members).reduce((sum, player) => sum + teamDefencePowerOf(player), 0);
  Object.assign(team, { point: LOWEST_POINTS + Math.round(Math.sqrt(power) / 4), applicants: [], invited: [] });
  pushTeam(game, team.members);
}

export function postRecruitment(captain: Player, team: Team): void {
  team.recruitedAt = captain.game.now;
  const line = template(Template.ArenaRecruit, segment.arenaTeam(team.name, team.id), segment.text(team.needPower));
  postAs(captain, Channels.TeamRecruit, line);
}
