import { MAX_MINE_TEAM_NAME, MINE_RECRUIT_SECONDS, MineInviteType } from '#enums/MineEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../../tables/errors';
import { mineRefusals } from '../../tables/mine';
import { onOneLine } from '../chat/rules';
import type { Feature } from '../feature';
import { friendsOf, remove } from '../friends/friendLists';
import { isOpen } from '../functions';
import { guildOf, membersOf } from '../guild';
import { actInTeam, leadsRivals, openComputerTeams } from '../mines/computers';
import { isFullOffer, offerOf, powerOfOffer, saveOffer } from '../mines/guards';
import { checkMode, TEAM } from '../mines/modes';
import { endTeam, teamMapOf } from '../mines/teamMap';
import {
  apply,
  findTeam,
  foundTeam,
  handOver,
  inRoom,
  invite,
  isFull,
  join,
  leave,
  ledTeam,
  memberInfoOf,
  obstacleToJoining,
  obstacleToPlaying,
  ownTeam,
  postRecruitment,
  pushMembership,
  pushToTeam,
  refuseAny,
  type Team,
  teamInfoOf,
  teamOfPlayer,
  teamsOf,
} from '../mines/teams';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { startOfDay } from '../time/calendar';

// The mine war's hall and team room. See docs/features/mines.md.

const { codes } = mineRefusals;

function openTeamsFor(player: Player): Team[] {
  checkMode(player, TEAM);
  openComputerTeams(player);
  return teamsOf(player.game).filter(team => !isFull(team));
}

function candidatesOf(player: Player, type: MineInviteType): Player[] {
  const guild = guildOf(player);
  const mates = guild ? membersOf(player.game, guild) : [];
  const all = type === MineInviteType.Friends ? friendsOf(player) : mates;
  return all
    .filter(other => (other.isComputer ? !leadsRivals(other) : other.connection))
    .filter(other => isOpen(other, TEAM.func) && !teamOfPlayer(other));
}

function setReady(team: Team, rid: number, isReady: boolean): void {
  remove(team.ready, rid);
  if (isReady) team.ready.push(rid);
}

export default {
  answers: {
    [ProtoDef.MineTeamInfoReq]: player => {
      const { heroIds: heroCode, totemId } = offerOf(player);
      const isTeam = teamOfPlayer(player)?.isOnMap ?? false;
      return { isTeam, isSave: isTeam || isFullOffer(player), heroCode, totemId, power: powerOfOffer(player) };
    },
    [ProtoDef.MSaveFightInfoReq]: (player, { heroCode: heroIds, totemId }) => {
      checkMode(player, TEAM);
      if (teamOfPlayer(player)?.isOnMap || !isFullOffer(player, { heroIds, totemId })) return { result: false };
      saveOffer(player, { heroIds, totemId });
      return { result: true, power: powerOfOffer(player) };
    },
    [ProtoDef.onMTShowTeamReq_1259012]: player => {
      const team = teamOfPlayer(player);
      const reply = team ? { my: teamInfoOf(player.game, team), isApply: team.applicants.length > 0 } : {};
      player.push(ProtoDef.onMTShowTeamReq_1259012, reply);
      // A member who was offline when the leader entered the map comes to the room, and follows from there.
      if (team?.isOnMap) player.push(ProtoDef.MineTeamDataReq, teamMapOf(player, team));
      return null;
    },

    [ProtoDef.onMTAllTeamReq_1259013]: player => {
      const teams = openTeamsFor(player);
      const listOf = (isApplied: boolean) =>
        teams
          .filter(team => team.applicants.includes(player.rid) === isApplied)
          .map(team => teamInfoOf(player.game, team));
      return { applyAll: listOf(true), all: listOf(false) };
    },
    [ProtoDef.MCreateTeamReq]: (player, { teamName: typed, power }) => {
      checkMode(player, TEAM);
      refuseAny(obstacleToPlaying(player));
      const teamName = onOneLine(typed);
      if (!teamName.trim() || [...teamName].length > MAX_MINE_TEAM_NAME) refuse(Refusal.BadName);
      if (power < 0) refuse(Refusal.BadRequest);
      const team = foundTeam(player, teamName, power);
      return { teamId: team.id, member: memberInfoOf(player, team), teamName, power };
    },
    [ProtoDef.onMTApplyTeamReq_1259016]: (player, { teamId }) => {
      const team = findTeam(player.game, teamId);
      refuseAny(obstacleToJoining(player, team));
      apply(player, team);
      return { teamId };
    },
    [ProtoDef.onMTAllApplyReq_1259014]: player => ({
      all: player.game.findAll(ledTeam(player).applicants).map(applicant => memberInfoOf(applicant)),
    }),
    [ProtoDef.onMTApplyTeamDisposeReq_1259017]: (player, { rid, isJoin }) => {
      const team = inRoom(ledTeam(player));
      if (isJoin) {
        const applicant = team.applicants.includes(rid) ? player.game.find(rid)! : refuse(Refusal.Gone);
        refuseAny(obstacleToJoining(applicant, team));
        join(applicant, team);
      }
      remove(team.applicants, rid);
      return { rid };
    },

    [ProtoDef.MInviteInfoReq]: (player, { type }) => {
      if (!(type in MineInviteType)) refuse(Refusal.BadRequest);
      return { type, infos: candidatesOf(player, type).map(other => memberInfoOf(other)) };
    },
    [ProtoDef.MInviteJoinReq]: (player, { friendId, teamId }) => {
      const team = inRoom(ledTeam(player));
      if (team.id !== teamId) refuse(Refusal.BadRequest);
      if (isFull(team)) refuse(Refusal.Full);
      const known = [MineInviteType.Friends, MineInviteType.Guild].flatMap(type => candidatesOf(player, type));
      invite(player, known.find(({ rid }) => rid === friendId) ?? refuse(Refusal.Offline), team);
      return null;
    },
    [ProtoDef.MJoinReq]: (player, { teamId }) => {
      const team = findTeam(player.game, teamId);
      if (!team.invited.includes(player.rid)) refuse(codes.NotInvited);
      refuseAny(obstacleToJoining(player, team));
      join(player, team);
      return null;
    },
    [ProtoDef.onMTTeamChatReq_1259019]: (player, { teamId }) => {
      const team = inRoom(ledTeam(player));
      if (team.id !== teamId) refuse(Refusal.BadRequest);
      if (player.game.now < team.recruitAt) refuse(Refusal.Waiting);
      // The client counts from the reply, in whole seconds.
      team.recruitAt = player.game.now + MINE_RECRUIT_SECONDS - 1;
      postRecruitment(player, team);
      return {};
    },

    [ProtoDef.MReadyReq]: (player, { isReady }) => {
      const { game, rid } = player;
      const team = inRoom(ownTeam(player));
      setReady(team, rid, isReady);
      team.changedAt = game.now;
      pushToTeam(game, team, ProtoDef.MReadyReq, { rid, isReady });
      return null;
    },
    [ProtoDef.MSetLeaderReq]: (player, { rid }) => {
      const team = inRoom(ledTeam(player));
      pushToTeam(player.game, team, ProtoDef.MSetLeaderReq, handOver(player.game, team, rid));
      setReady(team, player.rid, false);
      setReady(team, rid, true);
      return null;
    },
    [ProtoDef.MKickOutReq]: (player, { rid }) => {
      const team = inRoom(ledTeam(player));
      if (team.members.indexOf(rid) < 1) refuse(Refusal.Gone);
      leave(player.game.find(rid)!, team);
    },
    [ProtoDef.MLeaveTeamReq]: player => {
      const { game } = player;
      const team = inRoom(ownTeam(player));
      if (team.members[0] === player.rid) refuse(Refusal.NoRight);
      leave(player, team);
      if (game.findAll(team.members).every(({ isComputer }) => isComputer)) endTeam(game, team);
      return null;
    },
    [ProtoDef.onMTDissolveTeamReq_1259015]: player => {
      endTeam(player.game, ledTeam(player));
      return null;
    },
  },
  chatGroups: {
    mineTeam(player) {
      const team = teamOfPlayer(player);
      return team && { id: team.id, members: player.game.findAll(team.members) };
    },
  },
  enter(player, isReconnect) {
    if (isReconnect || teamOfPlayer(player)) pushMembership(player);
  },
  tick(game, now) {
    const over = teamsOf(game).filter(({ foundedAt }) => foundedAt < startOfDay(now));
    for (const team of over) endTeam(game, team);
    if (over.length) game.state.changed();
    for (const team of teamsOf(game)) actInTeam(game, team);
  },
  commands: {
    mineInvite(player) {
      const [team] = openComputerTeams(player);
      invite(player.game.find(team.members[0])!, player, team);
    },
    mineEnd: player => endTeam(player.game, ownTeam(player)),
  },
} satisfies Feature;
