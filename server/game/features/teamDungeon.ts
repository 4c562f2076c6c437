import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { CALL_SECONDS, PICK_SECONDS, TEAM_SIZE, TeamSetting } from '#enums/teamDungeon';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { teamRefusals } from '../../tables/teamDungeon';
import { Channels, postAs } from '../chat';
import { lineFrom, takeTurn } from '../chat/rules';
import type { Feature } from '../feature';
import { friendsOf, lineTimeOf } from '../friends';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { canPay, pay, reward } from '../goods';
import type { Player } from '../Player';
import { briefOf } from '../playerBrief';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { actInTeam, CALL_LASTS_SECONDS, openComputerTeams } from '../teamDungeon/computerMates';
import { hireLineUpOf, hirersFor, wagesOf } from '../teamDungeon/hiring';
import { beginPick, cancelPick, fightCopy, pushPick, select } from '../teamDungeon/pick';
import { canEnter, countsOf, freeHiresOf, nextCopyOf, progressOf, todayOf } from '../teamDungeon/progress';
import { rankingFor } from '../teamDungeon/records';
import {
  checkJoining,
  checkNotRefused,
  describe,
  findTeam,
  forgetCandidate,
  forming,
  foundTeam,
  hasMember,
  hiredCount,
  isListedFor,
  join,
  leave,
  ledTeam,
  makeLeader,
  obstacleToJoining,
  obstacleToPlaying,
  ownTeam,
  playersOf,
  postRecruitment,
  pushToTeam,
  refuseCandidate,
  type Team,
  teamOfPlayer,
  teamsOf,
} from '../teamDungeon/teams';

const { codes } = teamRefusals;
/** The clients end a pick that has run out. The server does so this much later, for a team that is offline. */
const PICK_GRACE_SECONDS = 5;
/** Only the leader can end a pick early: without one, the others would wait for the end of its time. */
const LEADER_ABSENCE_SECONDS = 30;

const isPresent = (player: Player): boolean => player.isComputer || player.connection !== null;

const hall: Feature['answers'] = {
  [ProtoDef.onTeamsInfo](player, request) {
    checkOpen(player, EFuncType.EMengDiGong);
    const { game } = player;
    const copyId = request.copyId || nextCopyOf(player);
    if (!tables.TeamCfg.has(copyId)) refuse(Refusal.BadRequest);
    if (canEnter(player, copyId)) openComputerTeams(game, copyId);
    const TeamInfos = teamsOf(game)
      .filter(team => team.copyId === copyId && team.members.length < TEAM_SIZE && isListedFor(player, team))
      .sort((a, b) => b.serverId - a.serverId)
      .map(({ id, members }) => {
        const { rid, nick, head, headFrame } = briefOf(game.find(members[0].rid)!);
        return { teamId: id, leaderRid: rid, leaderNick: nick, leaderHead: head, memberNum: members.length, headFrame };
      });
    return { copyId, TeamInfos, ...countsOf(player) };
  },
  [ProtoDef.onTeamRank]: player => ({ ranks: rankingFor(player) }),
  [ProtoDef.onGetTeamReward](player, { awardId }) {
    const { level, rew } = tables.TeamAchCfg.get(awardId) ?? refuse(Refusal.BadRequest);
    const { cleared, claimed } = progressOf(player);
    checkOpen(player, EFuncType.EMengDiGong);
    if (cleared < level) refuse(Refusal.NotReached);
    if (claimed.includes(awardId)) refuse(Refusal.Received);
    claimed.push(awardId);
    reward(player, RewardType.GET_ITEM, rew);
    return { awardId };
  },
  [ProtoDef.onBuyRewardTimes](player) {
    checkOpen(player, EFuncType.EMengDiGong);
    if (countsOf(player).leftBuyTimes <= 0) refuse(Refusal.Times);
    pay(player, [diamonds(setting(TeamSetting.RewardPrice))]);
    todayOf(player).bought++;
    const { leftAwardTimes, leftBuyTimes } = countsOf(player);
    return { leftAwardTimes, leftBuyTimes };
  },
};

const recruiting: Feature['answers'] = {
  [ProtoDef.onCreateTeam](player, { copyId }) {
    const obstacle = obstacleToPlaying(player, copyId);
    return obstacle ? refuse(obstacle) : describe(player.game, foundTeam(player, copyId));
  },
  [ProtoDef.onApplyJoin](player, { teamId }) {
    const { game, rid } = player;
    const team = findTeam(player, teamId);
    checkNotRefused(player, team);
    checkJoining(player, team);
    if (!team.applicants.includes(rid)) team.applicants.push(rid);
    team.changedAt = game.now;
    const application = { teamId, rid, nick: roleOf(player).nick };
    playersOf(game, team)[0].push(ProtoDef.onApplyJoin, application);
    return application;
  },
  [ProtoDef.onAgreeApply](player, { rid, isAgree }) {
    const team = ledTeam(player);
    if (!team.applicants.includes(rid)) refuse(Refusal.Gone);
    const applicant = player.game.find(rid)!;
    if (isAgree) {
      if (!isPresent(applicant)) refuse(Refusal.Offline);
      checkJoining(applicant, team);
      join(applicant, team);
    } else {
      refuseCandidate(player.game, team, rid);
      applicant.push(ProtoDef.onAgreeApply, {
        rid,
        copyId: team.copyId,
        teamId: team.id,
        isAgree,
        memberInfos: [],
        achieve: [],
      });
    }
    return null;
  },
  [ProtoDef.onTeamPlayerList](player) {
    const team = ownTeam(player);
    const free = friendsOf(player)
      .filter(friend => isPresent(friend) && !obstacleToJoining(friend, team))
      .sort((a, b) => Number(a.isComputer) - Number(b.isComputer));
    return { friends: free.map(friend => ({ ...briefOf(friend), friendRid: friend.rid })) };
  },
  [ProtoDef.onInviteJoin](player, { friendId }) {
    const team = ownTeam(player);
    const friend = friendsOf(player).find(({ rid }) => rid === friendId) ?? refuse(Refusal.BadRequest);
    if (!isPresent(friend)) refuse(Refusal.Offline);
    checkJoining(friend, team);
    if (!team.invited.includes(friendId)) team.invited.push(friendId);
    team.changedAt = player.game.now;
    const invitation = { friendId, teamId: team.id, rid: player.rid, nick: roleOf(player).nick, copyId: team.copyId };
    friend.push(ProtoDef.onInviteJoin, invitation);
    return invitation;
  },
  [ProtoDef.onAgreeInvite](player, { teamId, isAgree }) {
    if (!isAgree) {
      for (const team of teamsOf(player.game)) if (team.id === teamId) forgetCandidate(team, player.rid);
      return;
    }
    const team = findTeam(player, teamId);
    if (!team.calledAt && !team.invited.includes(player.rid)) refuse(codes.NotInvited);
    checkNotRefused(player, team);
    checkJoining(player, team);
    join(player, team);
  },
  [ProtoDef.onTeamOneKeyCall](player) {
    const team = ownTeam(player);
    const { now } = player.game;
    if (team.members.length >= TEAM_SIZE) refuse(Refusal.Full);
    // One second of slack for the client's clock.
    if (now < team.calledAt + CALL_SECONDS - 1) refuse(Refusal.Waiting);
    postRecruitment(player, team);
  },
  [ProtoDef.onTeamHireList]: player => ({
    leftFreeTimes: freeHiresOf(player),
    hireList: hirersFor(player, ledTeam(player)).map(hirer => ({
      ...briefOf(hirer),
      hirerRid: hirer.rid,
      heroInfos: hireLineUpOf(hirer),
    })),
  }),
  [ProtoDef.onTeamHire](player, { hirerId }) {
    const team = ledTeam(player);
    const hirer = hirersFor(player, team).find(({ rid }) => rid === hirerId);
    if (!hirer || team.members.length >= TEAM_SIZE) return { hirerId, isSucc: false };
    if (!canPay(player, wagesOf(player, hiredCount(team) + 1))) refuse(Refusal.TooPoor);
    player.push(ProtoDef.onTeamHire, { hirerId, isSucc: true });
    join(hirer, team, true);
    return null;
  },
};

function setReady({ game, rid }: Player, team: Team, isReady: boolean): void {
  team.members.find(member => member.rid === rid)!.isReady = isReady;
  pushToTeam(game, team, ProtoDef.onReady, { rid, isReady });
}

const inTeam: Feature['answers'] = {
  /** Also answered without a team: a client that has missed the team's end gets rid of it this way. */
  [ProtoDef.onLeaveTeam](player) {
    const team = teamOfPlayer(player);
    if (!team) return { leaveRid: player.rid, memberInfos: [] };
    leave(player.game, team, player.rid);
    return null;
  },
  [ProtoDef.onKickOut](player, { rid }) {
    const team = forming(ledTeam(player));
    if (rid === player.rid || !hasMember(team, rid)) refuse(Refusal.Gone);
    leave(player.game, team, rid);
    // Computer players no longer answer the call: the same one would come back at once.
    team.calledAt = Math.min(team.calledAt, player.game.now - CALL_LASTS_SECONDS);
  },
  [ProtoDef.onChangeLeader](player, { memberRid = 0 }) {
    const team = forming(ledTeam(player));
    if (memberRid === player.rid || !hasMember(team, memberRid)) refuse(Refusal.Gone);
    // The leader pays for the hired.
    if (hiredCount(team)) refuse(codes.HasHired);
    makeLeader(team, memberRid);
    pushToTeam(player.game, team, ProtoDef.onChangeLeader, { memberRid });
    return null;
  },
  [ProtoDef.onReady](player, { isReady }) {
    setReady(player, ownTeam(player), isReady);
    return null;
  },
  /** Whoever doesn't see the hall is not called into a fight. */
  [ProtoDef.onExistTeamView](player) {
    const team = teamOfPlayer(player);
    if (team) setReady(player, team, false);
    return {};
  },
  [ProtoDef.onTeamSelectCopyId](player, { copyId }) {
    const team = ledTeam(player);
    // The client of a leader who returns into a pick sends this by itself; the copy stays.
    if (team.pick) return { copyId: team.copyId };
    if (copyId !== team.copyId && hiredCount(team)) refuse(codes.HasHired);
    if (!playersOf(player.game, team).every(member => canEnter(member, copyId))) refuse(codes.Locked);
    team.copyId = copyId;
    team.applicants = [];
    pushToTeam(player.game, team, ProtoDef.onTeamSelectCopyId, { copyId });
    return null;
  },
  [ProtoDef.onSendTeamMsg](player, { content }) {
    ownTeam(player);
    if (!content) return;
    const line = lineFrom(content);
    takeTurn(player, ChatType.Team, EFuncType.TeamChat);
    postAs(player, Channels.DungeonTeam, line);
  },
};

const picking: Feature['answers'] = {
  [ProtoDef.onEnterHeroSet](player) {
    beginPick(player.game, ledTeam(player));
    return null;
  },
  [ProtoDef.onSelectHero](player, choice) {
    select(player.game, ledTeam(player), choice);
    return null;
  },
  [ProtoDef.onTeamFight](player) {
    fightCopy(player.game, ledTeam(player));
    return null;
  },
  [ProtoDef.onCancelSelect](player) {
    const { game } = player;
    const team = teamOfPlayer(player);
    if (!team) player.push(ProtoDef.onTeamReturnHall, {});
    else if (!team.pick) return describe(game, team);
    else cancelPick(game, game.now < team.pick.begins + PICK_SECONDS ? ledTeam(player) : team);
    return null;
  },
};

/** Whether somebody who is online waits in the pick for a leader who has been offline too long. */
function isLeaderMissed(game: Game, team: Team): boolean {
  const [leader, ...others] = playersOf(game, team);
  if (isPresent(leader) || !others.some(({ connection }) => connection)) return false;
  return game.now - lineTimeOf(leader) > LEADER_ABSENCE_SECONDS;
}

/** A member who is offline keeps their place only while the team picks. */
function tickTeam(game: Game, team: Team): void {
  const { pick } = team;
  if (pick && (game.now > pick.begins + PICK_SECONDS + PICK_GRACE_SECONDS || isLeaderMissed(game, team)))
    cancelPick(game, team);
  const gone = team.pick ? [] : playersOf(game, team).filter(player => !isPresent(player));
  for (const { rid } of gone) leave(game, team, rid);
  if (!gone.length) actInTeam(game, team);
}

export default {
  answers: { ...hall, ...recruiting, ...inTeam, ...picking },
  chatGroups: {
    dungeonTeam(player) {
      const team = teamOfPlayer(player);
      return team && { id: team.id, members: playersOf(player.game, team) };
    },
  },
  redPoints: {
    [EFuncType.EMengDiGong](player) {
      const { cleared, claimed } = progressOf(player);
      const isClaimable = [...tables.TeamAchCfg.values()].some(
        row => row.level <= cleared && !claimed.includes(row.id),
      );
      return isClaimable && isOpen(player, EFuncType.EMengDiGong);
    },
  },
  commands: {
    teamCopy(player, cleared) {
      progressOf(player).cleared = Math.max(0, Math.min(Math.floor(Number(cleared)) || 0, tables.TeamCfg.size));
    },
  },
  enter(player) {
    const team = teamOfPlayer(player);
    if (team?.pick) pushPick(player, team);
    else if (team) leave(player.game, team, player.rid);
  },
  tick(game) {
    const teams = teamsOf(game);
    const before = JSON.stringify(teams);
    for (const team of [...teams]) tickTeam(game, team);
    if (JSON.stringify(teams) !== before) game.state.changed();
  },
} satisfies Feature;
