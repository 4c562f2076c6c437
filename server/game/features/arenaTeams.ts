import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { InviteKind, RECRUIT_PAUSE_SECONDS } from '#enums/teamArena';
import { chatRefusals } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { TEAM_NAME_LENGTH } from '../../tables/rules';
import { teamArenaRefusals } from '../../tables/teamArena';
import { groupOf } from '../chat';
import { onOneLine } from '../chat/rules';
import type { Feature } from '../feature';
import { friendsOf } from '../friends';
import { isOpen } from '../functions';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { checkEntry, checkFree, findTeam, ledTeam, notSignedUp, ownTeam, withRoom } from '../teamArena/checks';
import { inviteVisitor, letComputersAct } from '../teamArena/computers';
import { pushStandings } from '../teamArena/series';
import {
  admit,
  apply,
  arenaOf,
  canSignUp,
  found,
  handOver,
  invite,
  isFull,
  memberOf,
  postRecruitment,
  pushTeam,
  release,
  setReady,
  shownTeam,
  signUp,
  type Team,
  teamDefencePowerOf,
  teamInfoOf,
  teamOf,
  without,
} from '../teamArena/teams';
import { hasPassed } from '../time/calendar';
import { powerOf } from './heroes';

// How the teams of the team arena come together. Their fights are in `teamArena.ts`.

const { codes } = teamArenaRefusals;

const COMPUTER_PAUSE_SECONDS = 2;

/** The captain's friends or guild members who could join. */
function candidatesOf(captain: Player, kind: InviteKind): Player[] {
  if (!(kind in InviteKind)) refuse(Refusal.BadRequest);
  const known = kind === InviteKind.Friends ? friendsOf(captain) : (groupOf(captain, 'guild')?.members ?? []);
  return known.filter(player => isOpen(player, EFuncType.JJC_TEAM) && !teamOf(player));
}

/** The captain's team before its sign-up, if `rid` is one of the other members. */
function teamWithMember(captain: Player, rid: number): Team {
  const team = notSignedUp(ledTeam(captain));
  return rid !== captain.rid && team.members.includes(rid) ? team : refuse(Refusal.Gone);
}

const openTeams = ({ game }: Player): Team[] => arenaOf(game).teams.filter(team => !isFull(team));

export default {
  answers: {
    [ProtoDef.onArenaTeamReq_1171002]: teamInfoOf,
    [ProtoDef.onArenaTeamListReq_1171003](player) {
      checkEntry(player);
      inviteVisitor(player);
      const teams = openTeams(player).filter(({ applicants }) => !applicants.includes(player.rid));
      return { teams: teams.map(team => shownTeam(player.game, team)) };
    },
    [ProtoDef.onCreateArenaTeamReq_1171004](player, request) {
      checkFree(player);
      const name = onOneLine(request.name).trim();
      if (!name || [...name].length > TEAM_NAME_LENGTH) refuse(codes.BadName);
      if (request.needPower < 0) refuse(Refusal.BadRequest);
      if (arenaOf(player.game).teams.some(team => team.name === name)) refuse(codes.NameTaken);
      const { members } = found(player, name, request.needPower);
      player.push(ProtoDef.onCreateArenaTeamReq_1171004, { result: 0 });
      pushTeam(player.game, members);
      return null;
    },
    [ProtoDef.onLeaveArenaTeamReq_1171006](player) {
      const team = notSignedUp(ownTeam(player));
      // Captains disband instead. This one has become captain since they were asked to confirm.
      if (team.captainId === player.rid) refuse(Refusal.NoRight);
      release(player.game, team, [player.rid]);
      return null;
    },
    [ProtoDef.onRemoveArenaTeamReq_1171016](player) {
      const team = notSignedUp(ledTeam(player));
      release(player.game, team, team.members);
    },
    [ProtoDef.onKickOutTeamMemberReq_1171010](player, { memberId }) {
      release(player.game, teamWithMember(player, memberId), [memberId]);
      return { memberId };
    },
    [ProtoDef.onTransferArenaTeamReq_1171015](player, { memberId }) {
      handOver(player.game, teamWithMember(player, memberId), memberId);
      return { result: 0 };
    },
    [ProtoDef.onArenaTeamMemberReadyReq_1171017](player, { ready }) {
      setReady(player.game, notSignedUp(ownTeam(player)), player.rid, ready === 1);
    },
    [ProtoDef.onSignUpArenaTeamReq_1171018](player) {
      const team = notSignedUp(ledTeam(player));
      if (!canSignUp(team)) refuse(codes.NotReady);
      signUp(player.game, team);
      pushStandings(player.game, [team], player);
      return {};
    },
    [ProtoDef.onArenaTeamRecruitReq_1171034](player) {
      const team = withRoom(ledTeam(player));
      if (player.game.now - team.recruitedAt < RECRUIT_PAUSE_SECONDS) refuse(chatRefusals.codes.TooFast);
      postRecruitment(player, team);
      return {};
    },

    [ProtoDef.onArenaTeamApplyReq_1171014](player, { teamId }) {
      checkFree(player);
      const team = withRoom(findTeam(player, teamId));
      if (teamDefencePowerOf(player) < team.needPower) refuse(codes.TooWeak);
      apply(player, team);
      return { teamId };
    },
    [ProtoDef.onArenaTeamApplyListReq_1171011]: player => ({
      members: player.game.findAll(ledTeam(player).applicants).map(memberOf),
    }),
    [ProtoDef.onArenaTeamAgreeApplyReq_1171012](player, { applyId }) {
      const team = withRoom(ledTeam(player));
      if (!team.applicants.includes(applyId)) refuse(codes.OtherInTeam);
      admit(player.game.find(applyId) ?? refuse(Refusal.Gone), team);
      return { applyId };
    },
    [ProtoDef.onArenaTeamRefuseApplyReq_1171013](player, { refuseId }) {
      const team = ledTeam(player);
      team.applicants = without(team.applicants, refuseId);
      return { refuseId };
    },

    [ProtoDef.onInviteFriendListReq_1171008](player, { type }) {
      const { invited } = ledTeam(player);
      const uninvited = candidatesOf(player, type).filter(({ rid }) => !invited.includes(rid));
      const members = uninvited.map(friend => ({
        ...memberOf(friend),
        // They may have no defence yet.
        power: teamDefencePowerOf(friend) || powerOf(friend),
      }));
      return { type, members };
    },
    [ProtoDef.onInviteJoinTeamReq_1171009](player, { friendId, type }) {
      const team = withRoom(ledTeam(player));
      invite(candidatesOf(player, type).find(({ rid }) => rid === friendId) ?? refuse(codes.OtherInTeam), team);
      return { friendId, type };
    },
    [ProtoDef.onArenaTeamInviteListReq_1171023]: player => ({
      teams: openTeams(player)
        .filter(({ invited }) => invited.includes(player.rid))
        .map(team => shownTeam(player.game, team)),
    }),
    [ProtoDef.onRefuseArenaTeamInviteReq_1171024](player, { teamId }) {
      const team = arenaOf(player.game).teams.find(({ id }) => id === teamId);
      if (team) team.invited = without(team.invited, player.rid);
      return { teamId };
    },
    [ProtoDef.onAgreeArenaTeamInviteReq_1171025](player, { teamId }) {
      checkFree(player);
      const team = withRoom(findTeam(player, teamId));
      if (!team.invited.includes(player.rid)) refuse(Refusal.Gone);
      admit(player, team);
      return { teamId };
    },
  },
  // The chat must know of the team before the arena is opened; and a team may have been lost during a disconnection.
  enter(player, isReconnect) {
    if (isReconnect || teamOf(player)) pushTeam(player.game, [player.rid]);
  },
  chatGroups: {
    arenaTeam(player) {
      const team = teamOf(player);
      return team && { id: team.id, members: player.game.findAll(team.members) };
    },
  },
  tick(game, now, before) {
    if (hasPassed(COMPUTER_PAUSE_SECONDS, now, before)) letComputersAct(game);
  },
} satisfies Feature;
