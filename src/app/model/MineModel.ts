import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleData } from '#app/data/BattleData';
import { ChatData } from '#app/data/ChatData';
import { MineData } from '#app/data/MineData';
import type { MineChatEntry } from '#app/data/MineTeamData';
import { MineTeamData } from '#app/data/MineTeamData';
import { RoleData } from '#app/data/RoleData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { AModel } from '#core/base/Model';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { ChatType, TeamChannel } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { JumpType } from '#enums/JumpType';
import { EMineLogType, EMineNumType, EMineRedType, MINE_RECRUIT_SECONDS } from '#enums/MineEnums';
import { ProtoDef as P } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MineTeamInfo, MsgMineBattleLog, MsgMineDetails } from '#formats/messages/mine';
import { isEditing } from './FormationModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof MineModel> {
    [EEvent.Mine_SingleMineInfoUpdate]: MsgMineDetails;
    [EEvent.Mine_Team_1259000]: Reply<P.MSaveFightInfoReq>;
    [EEvent.Mine_BarrageUpdate]: MineChatEntry | undefined;
  }
}

const TEXT_NOT_HELD = 1150046;
const TEXT_NOT_OWN = 1150047;
const TEXT_TOO_SOON = 1150048;
const TEXT_NO_TARGET = 1150063;
const TEXT_NOT_CREATED = 1151024;
const TEXT_RECRUITED = 1140097;
const TEAM_ENDED = '矿洞队伍已解散';

const HANDLED = [
  P.MineDataReq,
  P.MineRefreshMapReq,
  P.MineQueryReq,
  P.MineOccupyReq,
  P.MineLeaveReq,
  P.MineGetRewReq,
  P.MineGetBattleLogReq,
  P.MineRevengeQueryReq,
  P.JumpMineMapReq,
  P.MineBuyRobNumReq,
  P.MineRevengeReq,
  P.MineSendMineBeRobbedResp,
  P.MineSendMineDateResp,
  P.MSaveFightInfoReq,
  P.MAutoJoinTeamReq,
  P.MCreateTeamReq,
  P.MLeaveTeamReq,
  P.MTeamAddMemberResp,
  P.MJoinReq,
  P.MInviteJoinReq,
  P.MSetLeaderReq,
  P.MReadyReq,
  P.MineTeamInfoReq,
  P.onMTShowTeamReq_1259012,
  P.onMTDissolveTeamReq_1259015,
  P.onMTTeamChatReq_1259019,
  P.MineTeamDataReq,
  P.MineTeamRefreshMapReq,
  P.MineTeamQueryReq,
  P.MineTeamOccupyReq,
  P.MineTeamLeaveReq,
  P.MineTeamGetRewReq,
  P.MineTeamGetBattleLogReq,
  P.MineTeamRevengeQueryReq,
  P.MineTeamJumpMapReq,
  P.MineTeamBuyRobNumReq,
  P.MineTeamRevengeReq,
  P.MineTeamChatReq,
  P.MineTeamCfgSetLeaderReq,
  P.MineTeamUpdMemberInfoResp,
  P.MineTeamDataResp,
  P.MineTeamSendBeRobbedResp,
  P.MineTeamSendDateResp,
  P.MineTeamSendUpdResp,
] as const;

/** Requests that take or give something, and those whose reply opens a screen. */
const GUARDED = [
  P.MineOccupyReq,
  P.MineLeaveReq,
  P.MineRevengeQueryReq,
  P.MineWarReportReq,
  P.MineBuyRobNumReq,
  P.MineRevengeReq,
  P.MCreateTeamReq,
  P.MineTeamOccupyReq,
  P.MineTeamLeaveReq,
  P.MineTeamRevengeQueryReq,
  P.MineTeamWarReportReq,
  P.MineTeamBuyRobNumReq,
  P.MineTeamRevengeReq,
];

/**
 * Messages of the mine war. Both modes fill the same store, and the pushes of one mode go on while the player is in
 * the other: so each push changes the store only in its own mode.
 */
export class MineModel extends AModel {
  static override readonly relays = {
    [P.MInviteInfoReq]: EEvent.Mine_TeamInviteUpdate,
    [P.MineTeamInfoReq]: EEvent.Mine_EnterUpdate,
    [P.onMTShowTeamReq_1259012]: EEvent.Mine_Team_1259012,
    [P.onMTAllTeamReq_1259013]: EEvent.Mine_Team_1259013,
    [P.onMTAllApplyReq_1259014]: EEvent.Mine_Team_1259014,
    [P.onMTApplyTeamReq_1259016]: EEvent.Mine_Team_1259016,
    [P.onMTApplyTeamDisposeReq_1259017]: EEvent.Mine_Team_1259017,
    [P.onMTApplyAddResp_1259018]: EEvent.Mine_Team_1259018,
  } as const;

  static register(): void {
    MineModel.addProto(...HANDLED);
    MineModel.addRelays();
    MineModel.addProtoWithoutHandler(
      P.MineWarReportReq,
      P.MKickOutReq,
      P.MineTeamWarReportReq,
      P.MineTeamUpdFightInfoReq,
    );
    for (const id of GUARDED) MineModel.addGuard(id);
    MineModel.addClaims(P.MineGetRewReq, P.MineTeamGetRewReq);
    MineModel.addGuard(P.onMTApplyTeamReq_1259016, { about: 'teamId' });
    MineModel.addGuard(P.onMTApplyTeamDisposeReq_1259017, { about: 'rid' });
    // Who waits for these replies to join a team would join it after a later one, perhaps long after the tap.
    MineModel.addGuard(P.MSaveFightInfoReq, { repeats: true });
    RequestGuard.whenNoReply(P.MSaveFightInfoReq, MineModel, MineTeamData.cancelJoining);
    for (const id of [P.MineTeamInfoReq, P.onMTAllTeamReq_1259013] as const) {
      MineModel.addGuard(id, { repeats: true, isQuery: true });
      // Whoever is still placing heroes does not wait for them.
      RequestGuard.whenNoReply(id, MineModel, () => {
        if (!isEditing(FormationType.MINE_WAR_SAVE)) MineTeamData.cancelJoining();
      });
    }
    ChatJumpUtils.register(JumpType.MineTeam, followRecruitLink);
    MineTeamData.redPointInit();
  }

  /** Collects a mine's output in the current mode. Returns whether the request went out. */
  static sendGetMineRewardsReq(temId: number): boolean {
    const mine = MineData.getMapMineData(temId);
    if (!MineData.checkPermiss() || !mine) return false;
    if (!mine.npcDead) return refuse(TEXT_NOT_HELD);
    if (!MineData.getOccupyIsMy(temId)) return refuse(TEXT_NOT_OWN);
    if (MineData.minutesSince(mine.recRewTime) < 1) return refuse(TEXT_TOO_SOON);
    if (MineTeamData.isTeamMine()) MineModel.ReqTeamGetMineRew(temId);
    else MineModel.ReqMineGetRew(temId);
    return true;
  }

  // --- The single map ----------------------------------------------------------------------

  static ReqMineData(): void {
    MineModel.sendMsg(P.MineDataReq);
  }
  static ReqMineRefreshMap(): void {
    MineModel.sendMsg(P.MineRefreshMapReq);
  }
  static ReqMineQuery(temId: number): void {
    MineModel.sendMsg(P.MineQueryReq, { temId });
  }
  static ReqMineOccupy(temId: number, heroIds: number[], totemId: number): void {
    MineModel.sendMsg(P.MineOccupyReq, { temId, heroIds, totemId });
  }
  static ReqMineLeave(temId: number): void {
    MineModel.sendMsg(P.MineLeaveReq, { temId });
  }
  static ReqMineGetRew(temId: number): void {
    MineModel.sendMsg(P.MineGetRewReq, { temId });
  }
  static ReqMineGetBattleLogs(): void {
    MineModel.sendMsg(P.MineGetBattleLogReq);
  }
  static ReqMineRevengeQuery(logId: number): void {
    MineModel.sendMsg(P.MineRevengeQueryReq, { logId });
  }
  static ReqMineWarReport(logId: number): void {
    MineModel.sendMsg(P.MineWarReportReq, { logId });
  }
  static ReqJumpMineMap(temId: number): void {
    MineModel.sendMsg(P.JumpMineMapReq, { temId });
  }
  static ReqMineBuyRobNum(num: number): void {
    MineModel.sendMsg(P.MineBuyRobNumReq, { num });
  }
  static ReqMineRevenge(temId: number, heroIds: number[], totemId: number, logId: number): void {
    MineModel.sendMsg(P.MineRevengeReq, { temId, heroIds, totemId, logId });
  }

  static MineDataReq(reply: Reply<P.MineDataReq>): void {
    MineData.setMineUserInfo(reply);
    MineData.updateOwnOccupyList(reply.msgMineOccupyData);
    R.notifyView(EEvent.Mine_Update);
  }

  static MineRefreshMapReq({ msgMapData, updateMapTime }: Reply<P.MineRefreshMapReq>): void {
    MineData.updateRefreshTime(updateMapTime);
    MineModel.JumpMineMapReq({ msgMapData });
  }

  static JumpMineMapReq({ msgMapData }: Reply<P.JumpMineMapReq>): void {
    MineData.updateMapDatas(msgMapData);
    R.notifyView(EEvent.Mine_Update);
  }

  static MineQueryReq({ msgMineDetails }: Reply<P.MineQueryReq>): void {
    if (msgMineDetails) R.notifyView(EEvent.Mine_SingleMineInfoUpdate, msgMineDetails);
  }

  static MineOccupyReq(reply: Reply<P.MineOccupyReq>): void {
    if (reply.win) MineData.updateOwnOccupyList(reply.msgMineOccupyData);
    takeCounters(reply, EMineNumType.S_RobNum, EMineNumType.S_RobRewNum);
  }

  static MineLeaveReq({ msgMineOccupyData }: Reply<P.MineLeaveReq>): void {
    MineData.updateOwnOccupyList(msgMineOccupyData);
    onGivenUp();
  }

  static MineGetRewReq({ msgMineOccupyData }: Reply<P.MineGetRewReq>): void {
    if (!msgMineOccupyData || !MineData.updateOccupyData(msgMineOccupyData)) return;
    R.notifyView(EEvent.Mine_UserInfoUpdate);
    R.notifyView(EEvent.Mine_GetRewardsUpdate);
  }

  static MineGetBattleLogReq({ logs }: Reply<P.MineGetBattleLogReq>): void {
    MineData.setRecordData(logs);
    // An open list marks them as seen.
    R.notifyView(EEvent.Mine_BattleLogsUpdate);
    checkRecordRed();
  }

  static MineRevengeQueryReq(reply: Reply<P.MineRevengeQueryReq>): void {
    if (reply.msgMineDetails.length) R.notifyView(EEvent.Mine_RevengeViewOpen, reply);
    else refuse(TEXT_NO_TARGET);
  }

  static MineBuyRobNumReq(reply: Reply<P.MineBuyRobNumReq>): void {
    takeCounters(reply, EMineNumType.S_RobNum);
  }

  static MineRevengeReq(reply: Reply<P.MineRevengeReq>): void {
    if (reply.win) MineData.updateOwnOccupyList(reply.msgMineOccupyData);
    takeCounters(reply, EMineNumType.S_RegeRewNum);
    if (reply.win) onAvenged(reply.logId);
  }

  static MineSendMineBeRobbedResp({ msgMineOccupyData, log }: Reply<P.MineSendMineBeRobbedResp>): void {
    MineData.updateOwnOccupyList(msgMineOccupyData);
    onRobbed(log);
  }

  static MineSendMineDateResp({ msgMineMapData }: Reply<P.MineSendMineDateResp>): void {
    if (!MineTeamData.isTeamMine() && MineData.updateMineData(msgMineMapData)) R.notifyView(EEvent.Mine_Update);
  }

  // --- The hall and the team room ----------------------------------------------------------

  static ReqTeamSaveFightInfo(heroCode: number[], totemId: number): void {
    MineModel.sendMsg(P.MSaveFightInfoReq, { heroCode, totemId });
  }
  static ReqTeamAutoJoin(): void {
    MineModel.sendMsg(P.MAutoJoinTeamReq);
  }
  static ReqCreateTeam(teamName: string, power: number): void {
    MineModel.sendMsg(P.MCreateTeamReq, { teamName, power });
  }
  static ReqLeaveTeam(): void {
    MineModel.sendMsg(P.MLeaveTeamReq);
  }
  static ReqJoinTeam(teamId: number): void {
    MineModel.sendMsg(P.MJoinReq, { teamId });
  }
  static ReqInviteFriendJoin(friendId: number, teamId: number): void {
    MineModel.sendMsg(P.MInviteJoinReq, { friendId, teamId });
  }
  static ReqTeamSetLeader(rid: number): void {
    MineModel.sendMsg(P.MSetLeaderReq, { rid });
  }
  static ReqKickOutTeam(rid: number): void {
    MineModel.sendMsg(P.MKickOutReq, { rid });
  }
  static ReqTeamReady(isReady: boolean): void {
    MineModel.sendMsg(P.MReadyReq, { isReady });
  }
  static ReqTeamInviteInfo(type: number): void {
    MineModel.sendMsg(P.MInviteInfoReq, { type });
  }
  static ReqMineTeamInfo(): void {
    MineModel.sendMsg(P.MineTeamInfoReq);
  }
  static MTShowTeamReq_1259012(): void {
    MineModel.sendMsg(P.onMTShowTeamReq_1259012);
  }
  static MTAllTeamReq_1259013(): void {
    MineModel.sendMsg(P.onMTAllTeamReq_1259013);
  }
  static MTAllApplyReq_1259014(): void {
    MineModel.sendMsg(P.onMTAllApplyReq_1259014);
  }
  static MTDissolveTeamReq_1259015(): void {
    MineModel.sendMsg(P.onMTDissolveTeamReq_1259015);
  }
  static MTApplyTeamReq_1259016(teamId: number): void {
    MineModel.sendMsg(P.onMTApplyTeamReq_1259016, { teamId });
  }
  static MTApplyTeamDisposeReq_1259017(rid: number, isJoin: boolean): void {
    MineModel.sendMsg(P.onMTApplyTeamDisposeReq_1259017, { rid, isJoin });
  }
  static MTTeamChatReq_1259019(teamId: number): void {
    if (TimeUtils.getServerTime() < MineTeamData.nextRecruitTime) MsgTips.tipsError('操作过于频密，请稍候再试');
    else MineModel.sendMsg(P.onMTTeamChatReq_1259019, { teamId });
  }

  static MSaveFightInfoReq(reply: Reply<P.MSaveFightInfoReq>): void {
    if (!reply.result) {
      MineTeamData.cancelJoining();
      MsgTips.tipsError('布阵失败');
      return;
    }
    MineTeamData.myFormationPower = reply.power ?? MineTeamData.myFormationPower;
    R.notifyView(EEvent.Mine_Team_1259000, reply);
  }

  static MAutoJoinTeamReq({ team }: Reply<P.MAutoJoinTeamReq>): void {
    if (team) onJoined(team);
  }

  static MJoinReq({ team }: Reply<P.MJoinReq>): void {
    MineTeamData.isInviteJoin = false;
    if (team) onJoined(team);
  }

  static MCreateTeamReq(reply: Reply<P.MCreateTeamReq>): void {
    if (reply.teamId && reply.member) onJoined(MineTeamData.createTeam(reply));
    else refuse(TEXT_NOT_CREATED);
  }

  static MLeaveTeamReq({ leaveRid, team }: Reply<P.MLeaveTeamReq>): void {
    MineTeamData.clearChatInfos();
    if (team && MineTeamData.isTeamMine()) MineTeamData.updateTeamInfo(team);
    // Also after a removal by the leader, which nothing else announces.
    if (RoleData.checkIsMy(leaveRid)) dropTeam('你已离开矿洞队伍');
    onMembersChanged();
  }

  static MTeamAddMemberResp({ member }: Reply<P.MTeamAddMemberResp>): void {
    if (!member || !MineTeamData.isTeamMine()) return;
    MineTeamData.addMemberToTeam(member);
    onMembersChanged();
  }

  static MInviteJoinReq(invitation: Reply<P.MInviteJoinReq>): void {
    const { nick, teamId, rid } = invitation;
    if (RoleData.checkIsMy(rid)) return;
    MineTeamData.IData_1259006 = invitation;
    R.notifyView(EEvent.Mine_PopInviteDialog, { nick, teamId, rid });
  }

  static MSetLeaderReq({ leaderId, oldLeaderId }: Reply<P.MSetLeaderReq>): void {
    MineTeamData.updateReady(oldLeaderId, false);
    MineTeamData.updateLeader(leaderId);
    MineModel.MReadyReq({ rid: leaderId, isReady: true });
  }

  static MReadyReq({ rid, isReady }: Reply<P.MReadyReq>): void {
    MineTeamData.updateReady(rid, isReady);
    R.notifyView(EEvent.Mine_TeamInfoUpdate);
  }

  static MineTeamInfoReq(reply: Reply<P.MineTeamInfoReq>): void {
    MineTeamData.IData_1259011 = reply;
    MineTeamData.myFormationPower = reply.power ?? MineTeamData.myFormationPower;
  }

  static onMTShowTeamReq_1259012(reply: Reply<P.onMTShowTeamReq_1259012>): void {
    if (MineTeamData.isTeamMine()) {
      if (reply.my) MineTeamData.updateTeamInfo(reply.my);
      else dropTeam(TEAM_ENDED);
    }
  }

  static onMTDissolveTeamReq_1259015(): void {
    dropTeam(TEAM_ENDED);
    R.notifyView(EEvent.Mine_Team_1259015);
  }

  static onMTTeamChatReq_1259019(): void {
    MsgTips.tipsInfo2Tag(TEXT_RECRUITED);
    MineTeamData.nextRecruitTime = TimeUtils.getServerTime() + MINE_RECRUIT_SECONDS;
    R.notifyView(EEvent.Mine_Team_1259019);
  }

  // --- The team map ------------------------------------------------------------------------

  static ReqTeamMineData(): void {
    MineModel.sendMsg(P.MineTeamDataReq);
  }
  static ReqTeamRefreshMap(): void {
    MineModel.sendMsg(P.MineTeamRefreshMapReq);
  }
  static ReqTeamMineQuery(temId: number): void {
    MineModel.sendMsg(P.MineTeamQueryReq, { temId });
  }
  static ReqTeamMineOccupy(temId: number, heroIds: number[], totemRid: number): void {
    MineModel.sendMsg(P.MineTeamOccupyReq, { temId, heroIds, totemRid });
  }
  static ReqTeamMineLeave(temId: number): void {
    MineModel.sendMsg(P.MineTeamLeaveReq, { temId });
  }
  static ReqTeamGetMineRew(temId: number): void {
    MineModel.sendMsg(P.MineTeamGetRewReq, { temId });
  }
  static ReqTeamMineBattleLog(): void {
    MineModel.sendMsg(P.MineTeamGetBattleLogReq);
  }
  static ReqTeamRevengeQuery(logId: number): void {
    MineModel.sendMsg(P.MineTeamRevengeQueryReq, { logId });
  }
  static ReqTeamMineWarReport(logId: number): void {
    MineModel.sendMsg(P.MineTeamWarReportReq, { logId });
  }
  static ReqTeamJumpMap(temId: number, rid: number): void {
    MineModel.sendMsg(P.MineTeamJumpMapReq, { temId, rid });
  }
  static ReqMineTeamBuyRobNum(num: number): void {
    MineModel.sendMsg(P.MineTeamBuyRobNumReq, { num });
  }
  static ReqMineTeamRevenge(temId: number, heroIds: number[], totemRid: number, logId: number): void {
    MineModel.sendMsg(P.MineTeamRevengeReq, { temId, heroIds, totemRid, logId });
  }
  static ReqMineTeamChat(text: string): void {
    MineModel.sendMsg(P.MineTeamChatReq, { text });
  }
  static ReqMineTeamCfgSetLeader(rid: number): void {
    MineModel.sendMsg(P.MineTeamCfgSetLeaderReq, { rid });
  }
  static ReqMineTeamUpdFightInfo(heroCode: number[], totemId: number): void {
    MineModel.sendMsg(P.MineTeamUpdFightInfoReq, { heroCode, totemId });
  }

  static readonly MineTeamRefreshMapReq = MineModel.MineRefreshMapReq;
  static readonly MineTeamJumpMapReq = MineModel.JumpMineMapReq;
  static readonly MineTeamQueryReq = MineModel.MineQueryReq;
  static readonly MineTeamGetBattleLogReq = MineModel.MineGetBattleLogReq;
  static readonly MineTeamRevengeQueryReq = MineModel.MineRevengeQueryReq;
  static readonly MineTeamBuyRobNumReq = MineModel.MineBuyRobNumReq;

  /** The closing room shows the floating team icon. The map, which loads first, then hides it. */
  static MineTeamDataReq(reply: Reply<P.MineTeamDataReq>): void {
    MineTeamData.setTeamMineData(reply);
    afterBattle(EEvent.Mine_MianViewOpen, EEvent.Mine_CloseTeamInfo);
  }

  static MineTeamOccupyReq(reply: Reply<P.MineTeamOccupyReq>): void {
    MineTeamData.clearTotemRid();
    if (!reply.isOccupy || !MineTeamData.isTeamMine()) return;
    MineTeamData.analysisOccupyList(reply.msgMTOccupyData);
    takeCounters(reply, EMineNumType.S_RobNum, EMineNumType.S_RobRewNum);
  }

  static MineTeamLeaveReq({ msgMTOccupyData }: Reply<P.MineTeamLeaveReq>): void {
    MineTeamData.analysisOccupyList(msgMTOccupyData);
    onGivenUp();
  }

  static MineTeamGetRewReq({ msgMTOccupyData }: Reply<P.MineTeamGetRewReq>): void {
    MineModel.MineGetRewReq({ msgMineOccupyData: msgMTOccupyData?.msgMineOccupyData });
  }

  static MineTeamRevengeReq(reply: Reply<P.MineTeamRevengeReq>): void {
    if (!reply.isRevenge) return;
    MineTeamData.analysisOccupyList(reply.msgMTOccupyData);
    takeCounters(reply, EMineNumType.S_RegeRewNum);
    onAvenged(reply.logId);
  }

  static MineTeamChatReq({ rid, text }: Reply<P.MineTeamChatReq>): void {
    const entry = MineTeamData.addChatInfo(rid, text);
    if (!RoleData.checkIsMy(rid)) R.notifyView(EEvent.RedCheck, { key: EMineRedType.Chat_Arrow });
    R.notifyView(EEvent.Mine_BarrageUpdate, entry);
    R.notifyView(EEvent.Mine_TeamChatUpdate);
  }

  static MineTeamCfgSetLeaderReq({ leaderId, oldLeaderId }: Reply<P.MineTeamCfgSetLeaderReq>): void {
    MineTeamData.updateMineByLeaderRid(oldLeaderId, leaderId);
    MineTeamData.updateLeader(leaderId);
    R.notifyView(EEvent.Mine_Update);
    R.notifyView(EEvent.Mine_TeamCfgLeaderUpdate);
  }

  static MineTeamUpdMemberInfoResp({ info, msgMTOccupyData }: Reply<P.MineTeamUpdMemberInfoResp>): void {
    if (!MineTeamData.isTeamMine()) return;
    MineTeamData.updateMemberData(info);
    MineTeamData.analysisOccupyList(msgMTOccupyData);
  }

  /** It also follows a reconnect: the held team may have ended meanwhile, and the show-team reply then drops it. */
  static MineTeamDataResp({ team }: Reply<P.MineTeamDataResp>): void {
    const former = MineTeamData.realTeamInfo;
    MineTeamData.realTeamInfo = team ?? null;
    if (former && former.teamId !== team?.teamId) ChatData.forgetGroup(ChatType.Team, TeamChannel.Mine);
    // The reply that closes the hall may have been lost.
    if (team) R.notifyView(EEvent.Mine_CloseCreateTeamView);
    else {
      forgetTeamMap();
      if (MineTeamData.isTeamMine()) MineModel.MTShowTeamReq_1259012();
    }
  }

  static MineTeamSendBeRobbedResp({ msgMTOccupyData, log }: Reply<P.MineTeamSendBeRobbedResp>): void {
    if (MineTeamData.isTeamMine()) MineTeamData.analysisOccupyList(msgMTOccupyData);
    onRobbed(log);
  }

  static MineTeamSendDateResp({ msgMineMapData }: Reply<P.MineTeamSendDateResp>): void {
    if (MineTeamData.isTeamMine() && MineData.updateMineData(msgMineMapData)) R.notifyView(EEvent.Mine_Update);
  }

  static MineTeamSendUpdResp(push: Reply<P.MineTeamSendUpdResp>): void {
    if (!MineTeamData.isTeamMine()) return;
    MineTeamData.analysisOccupyList(push.msgMTOccupyData);
    takeCounters(push, EMineNumType.S_RobNum, EMineNumType.S_RobRewNum, EMineNumType.S_RegeRewNum);
  }
}

function refuse(textId: number): false {
  MsgTips.tipsError2Tag(textId);
  return false;
}

function takeCounters<Name extends EMineNumType>(reply: Record<`${NoInfer<Name>}`, number>, ...names: Name[]): void {
  for (const name of names) MineData.updateSNumByType(name, reply[`${name}`]);
  R.notifyView(EEvent.Mine_UserInfoUpdate);
}

const checkRecordRed = (): void => R.notifyView(EEvent.RedCheck, { key: EMineRedType.MineRecordKey });

function onGivenUp(): void {
  R.notifyView(EEvent.Mine_UserInfoUpdate);
  R.notifyView(EEvent.Mine_GiveUpMineUpdate);
}

function onAvenged(logId: number): void {
  MineData.updateRecord(logId);
  checkRecordRed();
  R.notifyView(EEvent.Mine_LogsUpdate);
}

function onRobbed(log?: MsgMineBattleLog): void {
  if (log?.revenge === EMineLogType.Revenge) {
    MineData.openRecord = false;
    MineData.recordPush = true;
    checkRecordRed();
  }
  R.notifyView(EEvent.Mine_UserInfoUpdate);
}

function onJoined(team: MineTeamInfo): void {
  MineTeamData.clearChatInfos();
  MineTeamData.updateTeamInfo(team);
  R.notifyView(EEvent.Mine_CloseCreateTeamView);
  afterBattle(EEvent.Mine_TeamInfoViewOpen);
}

type TeamStep = EEvent.Mine_TeamInfoViewOpen | EEvent.Mine_MianViewOpen | EEvent.Mine_CloseTeamInfo;

/** The leader may have accepted the player, or taken them to the map, while they fight elsewhere. */
function afterBattle(...steps: TeamStep[]): void {
  BattleData.whenOver(() => {
    if (MineTeamData.isTeamMine()) for (const step of steps) R.notifyView(step);
  });
}

function onMembersChanged(): void {
  R.notifyView(EEvent.UpdateTeamIconTxt, EFuncType.TeamMine);
  R.notifyView(EEvent.Mine_TeamInfoUpdate);
}

export const hideTeamIcon = (): void =>
  R.notifyView(EEvent.UpdateTeamIcon, { funcType: EFuncType.TeamMine, show: false });

/** The player may follow recruit links again. */
function forgetTeamMap(): void {
  if (MineTeamData.IData_1259011) MineTeamData.IData_1259011.isTeam = false;
}

function dropTeam(reason: string): void {
  MsgTips.tipsInfo(reason);
  forgetTeamMap();
  MineTeamData.clearTeamData();
  R.notifyView(EEvent.Mine_CloseTeamInfo);
  hideTeamIcon();
}

/** The screens apply to the remembered team as soon as the player has a line-up and is in the hall. */
function followRecruitLink(teamId: number): void {
  const entry = MineTeamData.IData_1259011;
  MineTeamData.recruitTeamId = 0;
  if (!teamId) return;
  if (entry?.isTeam) MsgTips.tipsError('您已进入矿洞，不能申请加入队伍');
  else if (MineTeamData.isTeamMine() && (!entry || entry.isSave)) MsgTips.tipsError('您已加入队伍，不能申请加入队伍');
  else {
    MineTeamData.recruitTeamId = teamId;
    if (ViewMgr.isHaveView('MineTeamHall')) R.notifyView(EEvent.Mine_Team_2);
    else R.notifyView(ViewMgr.isHaveView('MineEnterView') ? EEvent.Mine_Team_1 : EEvent.Mine_MineEnterOpen);
  }
}
