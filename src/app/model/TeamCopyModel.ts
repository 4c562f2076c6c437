import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { C } from '#core/config/C';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { nextId, timers } from '#engine';
import { ChatType } from '#enums/chat';
import { EComViewName } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { TEAM_SIZE } from '#enums/teamDungeon';
import type { Reply } from '#formats/messages';
import type { TeamInfo } from '#formats/messages/teamDungeon';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.team_applyRefused]: Reply<ProtoDef.onAgreeApply>;
    [EEvent.team_updatePlayerState]: Reply<ProtoDef.onReady>;
    [EEvent.team_updateSelectId]: Reply<ProtoDef.onTeamSelectCopyId>;
    [EEvent.team_heroUp]: Reply<ProtoDef.onSelectHero>;
    [EEvent.team_TeamCopyInfo]: { copyId: number; TeamInfos?: TeamInfo[] };
    [EEvent.team_updateHireList]: Pick<Reply<ProtoDef.onTeamHireList>, 'hireList' | 'leftFreeTimes'>;
    [EEvent.team_updateRank]: Pick<Reply<ProtoDef.onTeamRank>, 'ranks'>;
    [EEvent.team_playerList]: Pick<Reply<ProtoDef.onTeamPlayerList>, 'friends'>;
  }
}

/** How long a client that lost its connection during a pick waits to be brought back into it. */
const REENTRY_TIMEOUT_MS = 5000;

const TEXT_REFUSED = 1140084;

export const isHallOpen = (): boolean => Boolean(R.app.popLayer.childNamed(EComViewName.TeamCopy));

export const showTeamIcon = (show: boolean): void =>
  R.notifyView(EEvent.UpdateTeamIcon, { funcType: EFuncType.EMengDiGong, show });
const showTeamChannel = (): void => R.notifyView(EEvent.chat_changeMainChannel, { type: ChatType.Team });

/** Messages of the team dungeon. What they show on the top layer is `TeamCopyCtrl`'s. */
export class TeamCopyModel extends AModel {
  static readonly hashCode = nextId();

  static register(): void {
    TeamCopyModel.addProto(
      ProtoDef.onTeamsInfo,
      ProtoDef.onCreateTeam,
      ProtoDef.onLeaveTeam,
      ProtoDef.onApplyJoin,
      ProtoDef.onAgreeApply,
      ProtoDef.onInviteJoin,
      ProtoDef.onReady,
      ProtoDef.onEnterHeroSet,
      ProtoDef.onSelectHero,
      ProtoDef.onTeamFight,
      ProtoDef.onTeamRank,
      ProtoDef.onReEnterTeam,
      ProtoDef.onGetTeamReward,
      ProtoDef.onCancelSelect,
      ProtoDef.onTeamPlayerList,
      ProtoDef.onBuyRewardTimes,
      ProtoDef.onTeamSelectCopyId,
      ProtoDef.onTeamReturnHall,
      ProtoDef.onChangeLeader,
      ProtoDef.onTeamHireList,
      ProtoDef.onTeamHire,
    );
    TeamCopyModel.addProtoWithoutHandler(
      ProtoDef.onAgreeInvite,
      ProtoDef.onKickOut,
      ProtoDef.onSendTeamMsg,
      ProtoDef.onTeamOneKeyCall,
      ProtoDef.onExistTeamView,
    );
    for (const id of [
      ProtoDef.onCreateTeam,
      ProtoDef.onEnterHeroSet,
      ProtoDef.onTeamFight,
      ProtoDef.onBuyRewardTimes,
      ProtoDef.onTeamHire,
    ])
      TeamCopyModel.addGuard(id);
    TeamCopyModel.addClaims(ProtoDef.onGetTeamReward);
    TeamCopyModel.addGuard(ProtoDef.onKickOut, { reply: ProtoDef.onLeaveTeam, about: 'rid' });
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, TeamCopyModel.awaitReentry, TeamCopyModel);
    ChatJumpUtils.register(JumpType.TeamCopy, teamId => {
      if (!FuncUtils.FuncOpen(EFuncType.EMengDiGong, true)) return;
      if (TeamCopyData.hasRefused(teamId)) MsgTips.tipsError2Tag(TEXT_REFUSED);
      else TeamCopyModel.agreeInvite(teamId, 0, true);
    });
    TeamCopyData.init();
  }

  // --- The hall ----------------------------------------------------------------------------

  /** With copy 0 the server chooses. */
  static getTeamsInfo(copyId = 0): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamsInfo, { copyId });
  }
  static onTeamsInfo(reply: Reply<ProtoDef.onTeamsInfo>): void {
    const TeamInfos = reply.TeamInfos.filter(({ memberNum }) => memberNum < TEAM_SIZE);
    TeamCopyData.setData(reply);
    R.notifyView(EEvent.team_TeamCopyInfo, { ...reply, TeamInfos });
  }

  static getTeamRank(): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamRank);
  }
  static onTeamRank({ ranks }: Reply<ProtoDef.onTeamRank>): void {
    R.notifyView(EEvent.team_updateRank, { ranks });
  }

  static getReward(awardId: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onGetTeamReward, { awardId });
  }
  static onGetTeamReward(reply: Reply<ProtoDef.onGetTeamReward>): void {
    TeamCopyData.updateAchieve(reply);
    R.notifyView(EEvent.team_updateReward);
  }

  static buyRewardTimes(): void {
    TeamCopyModel.sendMsg(ProtoDef.onBuyRewardTimes);
  }
  static onBuyRewardTimes(reply: Reply<ProtoDef.onBuyRewardTimes>): void {
    TeamCopyData.updateRewardTimes(reply);
    R.notifyView(EEvent.team_updateRewardTimes);
  }

  // --- Joining -----------------------------------------------------------------------------

  static createTeam(copyId: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onCreateTeam, { copyId });
  }
  static onCreateTeam(reply: Reply<ProtoDef.onCreateTeam>): void {
    TeamCopyData.setTeamData(reply);
    R.notifyView(EEvent.team_UpdatePlayer);
    // The player may have left the hall before the answer.
    showTeamIcon(true);
    showTeamChannel();
    R.notifyView(EEvent.team_membershipChanged);
  }

  static applyJoinTeam(teamId: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onApplyJoin, { teamId });
  }
  static onApplyJoin({ rid, nick }: Reply<ProtoDef.onApplyJoin>): void {
    if (RoleData.checkIsMy(rid) || !TeamCopyData.isLeader) return;
    R.notifyView(EEvent.team_apply, { rid, nick, level: TeamCopyData.copyId });
  }

  static agreeApply(rid: number, isAgree: boolean): void {
    TeamCopyModel.sendMsg(ProtoDef.onAgreeApply, { rid, isAgree });
  }
  static onAgreeApply(reply: Reply<ProtoDef.onAgreeApply>): void {
    if (!reply.isAgree) {
      TeamCopyData.setRefusedTeam(reply.teamId);
      R.notifyView(EEvent.team_applyRefused, reply);
      return;
    }
    TeamCopyData.setTeamData(reply);
    const isOwn = RoleData.checkIsMy(reply.rid);
    if (isOwn) delete TeamCopyData.applyCool[reply.teamId];
    if (!ports.battle.isInBattle) {
      R.notifyView(isHallOpen() || !isOwn ? EEvent.team_UpdatePlayer : EEvent.team_MainView);
      if (isOwn) showTeamChannel();
      R.notifyView(EEvent.UpdateTeamIconTxt, EFuncType.EMengDiGong);
    }
    R.notifyView(EEvent.team_membershipChanged);
  }

  static getPlayerList(): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamPlayerList);
  }
  static onTeamPlayerList({ friends }: Reply<ProtoDef.onTeamPlayerList>): void {
    R.notifyView(EEvent.team_playerList, { friends });
  }

  static inviteJoin(friendId: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onInviteJoin, { friendId });
  }
  static onInviteJoin(invitation: Reply<ProtoDef.onInviteJoin>): void {
    if (!TeamCopyData.isInTeam && !RoleData.checkIsMy(invitation.rid)) R.notifyView(EEvent.team_invite, invitation);
  }

  static agreeInvite(teamId: number, inviterId: number, isAgree: boolean): void {
    TeamCopyModel.sendMsg(ProtoDef.onAgreeInvite, { teamId, inviterId, isAgree });
  }

  static oneKeyCall(): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamOneKeyCall);
  }

  static getHireList(): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamHireList);
  }
  static onTeamHireList({ hireList, leftFreeTimes = 0 }: Reply<ProtoDef.onTeamHireList>): void {
    TeamCopyData.leftHireTimes = leftFreeTimes;
    R.notifyView(EEvent.team_updateHireList, { hireList, leftFreeTimes });
  }

  static hirePlayer(hirerId: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onTeamHire, { hirerId });
  }
  static onTeamHire({ isSucc }: Reply<ProtoDef.onTeamHire>): void {
    if (!isSucc) MsgTips.tipsError('雇佣失败，请重新选择');
  }

  // --- In the team -------------------------------------------------------------------------

  static ready(isReady: boolean): void {
    TeamCopyModel.sendMsg(ProtoDef.onReady, { isReady });
  }
  static onReady(reply: Reply<ProtoDef.onReady>): void {
    TeamCopyData.updatePlayerState(reply);
    R.notifyView(EEvent.team_updatePlayerState, reply);
  }

  /** The player no longer sees the hall: the server then takes their readiness back. */
  static existTeamView(): void {
    // The hall may open again before the answer, and must ready the player again.
    TeamCopyData.updatePlayerState({ rid: RoleData.rid, isReady: false });
    TeamCopyModel.sendMsg(ProtoDef.onExistTeamView);
  }

  static selectCopyId(copyId: number): void {
    if (!TeamCopyData.isLeader) return;
    TeamCopyModel.sendMsg(ProtoDef.onTeamSelectCopyId, { copyId });
    R.notifyView(EEvent.team_updateApply);
  }
  static onTeamSelectCopyId(reply: Reply<ProtoDef.onTeamSelectCopyId>): void {
    TeamCopyData.updateTeamCopyId(reply);
    R.notifyView(EEvent.team_updateSelectId, reply);
  }

  /** The leader's client moves the team to the highest copy that every member may enter. */
  private static selectCommonCopy(): void {
    const copyId = TeamCopyData.commonCopyId;
    if (C.TeamCfg[copyId]) TeamCopyModel.selectCopyId(copyId);
  }

  static changeLeader(memberRid: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onChangeLeader, { memberRid });
  }
  static onChangeLeader({ memberRid = 0 }: Reply<ProtoDef.onChangeLeader>): void {
    TeamCopyData.updateLeader(memberRid);
    R.notifyView(EEvent.team_membershipChanged);
  }

  static sendTeamMsg(content: string): void {
    TeamCopyModel.sendMsg(ProtoDef.onSendTeamMsg, { content });
  }

  // --- The pick and the fight --------------------------------------------------------------

  static enterHeroSet(): void {
    TeamCopyModel.sendMsg(ProtoDef.onEnterHeroSet);
  }
  static onEnterHeroSet(reply: Reply<ProtoDef.onEnterHeroSet>): void {
    TeamCopyData.selBeginTime = reply.selectBeginTime ?? 0;
    TeamCopyData.pickEchoes = [];
    if (!isHallOpen()) R.notifyView(EEvent.team_MainView);
    R.notifyView(EEvent.team_BattleSetView, reply);
  }

  static selectHero(rid: number, isHero: boolean, heroCode: number, grid: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onSelectHero, { rid, isHero, heroCode, grid });
  }
  static onSelectHero(echo: Reply<ProtoDef.onSelectHero>): void {
    TeamCopyData.pickEchoes.push(echo);
    R.notifyView(EEvent.team_heroUp, echo);
  }

  static cancelSelectHero(): void {
    TeamCopyModel.sendMsg(ProtoDef.onCancelSelect);
  }
  static onCancelSelect(reply: Reply<ProtoDef.onCancelSelect>): void {
    TeamCopyModel.abortPick();
    TeamCopyData.setTeamData(reply);
    if (!TeamCopyData.isLeader) R.notifyView(EEvent.team_exitBattleSet);
    R.notifyView(EEvent.team_TeamCopyInfo, reply);
  }

  /** A pick that ends without its fight may have had a fight request that was refused or lost. */
  private static abortPick(): void {
    if (TeamCopyData.selBeginTime) TeamCopyData.isFighting = false;
    TeamCopyData.selBeginTime = 0;
  }

  static fight(): void {
    TeamCopyData.isFighting = true;
    TeamCopyModel.sendMsg(ProtoDef.onTeamFight);
  }
  static onTeamFight(reply: Reply<ProtoDef.onTeamFight>): void {
    TeamCopyData.updateTeamMember(reply);
    TeamCopyModel.selectCommonCopy();
    TeamCopyData.isFighting = true;
    TeamCopyData.selBeginTime = 0;
    R.notifyView(EEvent.team_UpdatePlayer);
    R.notifyView(EEvent.team_updateRewardTimes);
  }

  // --- Leaving -----------------------------------------------------------------------------

  static leaveTeam(): void {
    TeamCopyModel.sendMsg(ProtoDef.onLeaveTeam);
  }
  static kickOut(rid: number): void {
    TeamCopyModel.sendMsg(ProtoDef.onKickOut, { rid });
  }
  static onLeaveTeam(reply: Reply<ProtoDef.onLeaveTeam>): void {
    if (!reply.memberInfos.length) {
      // Also after a removal by the leader, which nothing else announces.
      if (TeamCopyData.isInTeam) MsgTips.tipsInfo('你已离开队伍');
      TeamCopyModel.endTeam();
      return;
    }
    TeamCopyModel.abortPick();
    TeamCopyData.updateTeamMember(reply);
    TeamCopyData.clearFormation();
    TeamCopyModel.selectCommonCopy();
    R.notifyView(EEvent.team_UpdatePlayer);
    showTeamIcon(false);
    R.notifyView(EEvent.team_membershipChanged);
  }

  static onTeamReturnHall(): void {
    TeamCopyModel.endTeam();
  }

  private static endTeam(): void {
    timers.clear(TeamCopyModel, TeamCopyModel.giveUpPick);
    TeamCopyModel.abortPick();
    TeamCopyData.leaveTeam();
    TeamCopyData.clearFormation();
    R.notifyView(EEvent.team_exitBattleSet);
    R.notifyView(EEvent.team_LeaveTeam);
    showTeamIcon(false);
    R.notifyView(EEvent.team_membershipChanged);
  }

  // --- A lost connection -------------------------------------------------------------------

  /** The server drops a player from the team, except during a pick. */
  static onConnectionLost(): void {
    timers.clear(TeamCopyModel, TeamCopyModel.giveUpPick);
    if (!TeamCopyData.isInTeam || TeamCopyData.selBeginTime) return;
    TeamCopyData.clearTeam();
    TeamCopyModel.endTeam();
  }

  private static awaitReentry(): void {
    if (TeamCopyData.selBeginTime) timers.once(REENTRY_TIMEOUT_MS, TeamCopyModel, TeamCopyModel.giveUpPick);
  }

  private static giveUpPick(): void {
    TeamCopyModel.leaveTeam();
    TeamCopyData.clearTeam();
    TeamCopyModel.endTeam();
  }

  static onReEnterTeam(push: Reply<ProtoDef.onReEnterTeam>): void {
    timers.clear(TeamCopyModel, TeamCopyModel.giveUpPick);
    TeamCopyModel.abortPick();
    TeamCopyData.selBeginTime = push.selectBeginTime ?? 0;
    TeamCopyData.pickEchoes = [];
    TeamCopyData.reEnterUpdateMemberInfo(push);
    TeamCopyModel.selectCommonCopy();
    R.notifyView(EEvent.team_MainView);
    R.notifyView(EEvent.team_BattleSetView, push);
    R.notifyView(EEvent.team_membershipChanged);
  }
}

ports.dungeonTeam = { isInTeam: () => TeamCopyData.isInTeam, leave: TeamCopyModel.leaveTeam };
