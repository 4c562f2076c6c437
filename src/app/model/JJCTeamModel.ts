import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { RoleData } from '#app/data/RoleData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { alog, sayError } from '#core/common/log';
import { RequestGuard } from '#core/net/RequestGuard';
import type { BodyArguments } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { type InviteKind, RECRUIT_PAUSE_SECONDS } from '#enums/teamArena';
import type { Reply } from '#formats/messages';
import { REPORTS } from './BattleModel';
import { isEditing } from './FormationModel';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_1171001]: Reply<ProtoDef.onArenaTeamRankReq_1171001>;
    [EEvent.jjc_1171002]: Reply<ProtoDef.onArenaTeamReq_1171002>;
    [EEvent.jjc_1171003]: Reply<ProtoDef.onArenaTeamListReq_1171003>;
    [EEvent.jjc_1171004]: Reply<ProtoDef.onCreateArenaTeamReq_1171004>;
    [EEvent.jjc_1171005]: Reply<ProtoDef.onArenaTeamDataResp_1171005>;
    [EEvent.jjc_1171006]: Reply<ProtoDef.onLeaveArenaTeamReq_1171006>;
    [EEvent.jjc_1171007]: Reply<ProtoDef.onJoinArenaTeamReq_1171007>;
    [EEvent.jjc_1171008]: Reply<ProtoDef.onInviteFriendListReq_1171008>;
    [EEvent.jjc_1171009]: Reply<ProtoDef.onInviteJoinTeamReq_1171009>;
    [EEvent.jjc_1171010]: Reply<ProtoDef.onKickOutTeamMemberReq_1171010>;
    [EEvent.jjc_1171011]: Reply<ProtoDef.onArenaTeamApplyListReq_1171011>;
    [EEvent.jjc_1171012]: Reply<ProtoDef.onArenaTeamAgreeApplyReq_1171012>;
    [EEvent.jjc_1171013]: Reply<ProtoDef.onArenaTeamRefuseApplyReq_1171013>;
    [EEvent.jjc_1171014]: Reply<ProtoDef.onArenaTeamApplyReq_1171014>;
    [EEvent.jjc_1171015]: Reply<ProtoDef.onTransferArenaTeamReq_1171015>;
    [EEvent.jjc_1171018]: Reply<ProtoDef.onSignUpArenaTeamReq_1171018>;
    [EEvent.jjc_1171019]: Reply<ProtoDef.onArenaTeamReportReq_1171019>;
    [EEvent.jjc_1171020]: Reply<ProtoDef.onArenaTeamCampReq_1171020>;
    [EEvent.jjc_1171021]: Reply<ProtoDef.onUpdateArenaTeamCampReq_1171021>;
    [EEvent.jjc_1171022]: Reply<ProtoDef.onReceiveArenaTeamInviteResp_1171022>;
    [EEvent.jjc_1171023]: Reply<ProtoDef.onArenaTeamInviteListReq_1171023>;
    [EEvent.jjc_1171024]: Reply<ProtoDef.onRefuseArenaTeamInviteReq_1171024>;
    [EEvent.jjc_1171025]: Reply<ProtoDef.onAgreeArenaTeamInviteReq_1171025>;
    [EEvent.jjc_1171026]: Reply<ProtoDef.onJoinArenaTeamSuccResp_1171026>;
    [EEvent.jjc_1171028]: Reply<ProtoDef.onArenaTeamHeroReq_1171028>;
    [EEvent.jjc_1171030]: Reply<ProtoDef.onArenaTeamOpponentReq_1171030>;
    [EEvent.jjc_1171031]: Reply<ProtoDef.onArenaTeamOpponentDataReq_1171031>;
    [EEvent.jjc_1171032]: Reply<ProtoDef.onArenaTeamFightReq_1171032>;
  }
}

const TEXT_APPLIED = 1820008;
const TEXT_RECRUITING = 1140097;

// A second one would pay again, or be refused with an error toast.
const GUARDED = [
  ProtoDef.onCreateArenaTeamReq_1171004,
  ProtoDef.onLeaveArenaTeamReq_1171006,
  ProtoDef.onTransferArenaTeamReq_1171015,
  ProtoDef.onSignUpArenaTeamReq_1171018,
  ProtoDef.onAgreeArenaTeamInviteReq_1171025,
  ProtoDef.onArenaTeamFightReq_1171032,
  ProtoDef.onArenaTeamRecruitReq_1171034,
];
const GUARDED_BY_TEAM = [ProtoDef.onArenaTeamApplyReq_1171014, ProtoDef.onRefuseArenaTeamInviteReq_1171024] as const;

/** Messages of the team arena. */
export class JJCTeamModel extends AModel {
  static register(): void {
    JJCTeamModel.addProto(
      ProtoDef.onArenaTeamRankReq_1171001,
      ProtoDef.onArenaTeamReq_1171002,
      ProtoDef.onArenaTeamListReq_1171003,
      ProtoDef.onCreateArenaTeamReq_1171004,
      ProtoDef.onArenaTeamDataResp_1171005,
      ProtoDef.onLeaveArenaTeamReq_1171006,
      ProtoDef.onJoinArenaTeamReq_1171007,
      ProtoDef.onInviteFriendListReq_1171008,
      ProtoDef.onInviteJoinTeamReq_1171009,
      ProtoDef.onKickOutTeamMemberReq_1171010,
      ProtoDef.onArenaTeamApplyListReq_1171011,
      ProtoDef.onArenaTeamAgreeApplyReq_1171012,
      ProtoDef.onArenaTeamRefuseApplyReq_1171013,
      ProtoDef.onArenaTeamApplyReq_1171014,
      ProtoDef.onTransferArenaTeamReq_1171015,
      ProtoDef.onSignUpArenaTeamReq_1171018,
      ProtoDef.onArenaTeamReportReq_1171019,
      ProtoDef.onArenaTeamCampReq_1171020,
      ProtoDef.onUpdateArenaTeamCampReq_1171021,
      ProtoDef.onReceiveArenaTeamInviteResp_1171022,
      ProtoDef.onArenaTeamInviteListReq_1171023,
      ProtoDef.onRefuseArenaTeamInviteReq_1171024,
      ProtoDef.onAgreeArenaTeamInviteReq_1171025,
      ProtoDef.onJoinArenaTeamSuccResp_1171026,
      ProtoDef.onApplyArenaTeamSuccResp_1171027,
      ProtoDef.onArenaTeamHeroReq_1171028,
      ProtoDef.onArenaTeamOpponentReq_1171030,
      ProtoDef.onArenaTeamOpponentDataReq_1171031,
      ProtoDef.onArenaTeamFightReq_1171032,
      ProtoDef.onArenaTeamRecruitReq_1171034,
    );
    JJCTeamModel.addProtoWithoutHandler(
      ProtoDef.onRemoveArenaTeamReq_1171016,
      ProtoDef.onArenaTeamMemberReadyReq_1171017,
    );
    for (const id of GUARDED) JJCTeamModel.addGuard(id);
    for (const id of GUARDED_BY_TEAM) JJCTeamModel.addGuard(id, { about: 'teamId' });
    JJCTeamModel.addGuard(ProtoDef.onInviteJoinTeamReq_1171009, { about: 'friendId' });
    JJCTeamModel.addGuard(ProtoDef.onKickOutTeamMemberReq_1171010, { about: 'memberId' });
    JJCTeamModel.addGuard(ProtoDef.onArenaTeamAgreeApplyReq_1171012, { about: 'applyId' });
    JJCTeamModel.addGuard(ProtoDef.onArenaTeamRefuseApplyReq_1171013, { about: 'refuseId' });
    JJCTeamModel.addGuard(ProtoDef.onArenaTeamFightReportReq_1171033, { reply: REPORTS });
    // The application that waits for one of these would follow a later one, perhaps long after the tap.
    JJCTeamModel.addGuard(ProtoDef.onUpdateArenaTeamCampReq_1171021, { repeats: true });
    RequestGuard.whenNoReply(ProtoDef.onUpdateArenaTeamCampReq_1171021, JJCTeamModel, () => {
      JJCTeamData.recruitTeamId = 0;
    });
    JJCTeamModel.addGuard(ProtoDef.onArenaTeamCampReq_1171020, { repeats: true, isQuery: true });
    RequestGuard.whenNoReply(ProtoDef.onArenaTeamCampReq_1171020, JJCTeamModel, () => {
      // Whoever is still placing heroes does not wait for it.
      if (!isEditing(FormationType.ARENA_TEAM)) JJCTeamData.recruitTeamId = 0;
    });
    ChatJumpUtils.register(JumpType.JJCTeam, followRecruitLink);
  }

  // --- Requests ----------------------------------------------------------------------------

  static ArenaTeamRankReq_1171001(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamRankReq_1171001);
  }

  /** The player's own team. */
  static ArenaTeamReq_1171002(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamReq_1171002);
  }

  static ArenaTeamListReq_1171003(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamListReq_1171003);
  }

  static CreateArenaTeamReq_1171004(name: string, needPower: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onCreateArenaTeamReq_1171004, { name, needPower });
  }

  /** The times of the season, and the challenges left. */
  static ArenaTeamDataResp_1171005(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamDataResp_1171005);
  }

  static LeaveArenaTeamReq_1171006(): void {
    JJCTeamModel.sendMsg(ProtoDef.onLeaveArenaTeamReq_1171006);
  }

  static JoinArenaTeamReq_1171007(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onJoinArenaTeamReq_1171007, { teamId });
  }

  /** Whom the captain can invite. */
  static InviteFriendListReq_1171008(type: InviteKind): void {
    JJCTeamModel.sendMsg(ProtoDef.onInviteFriendListReq_1171008, { type });
  }

  static InviteJoinTeamReq_1171009(friendId: number, type: InviteKind): void {
    JJCTeamModel.sendMsg(ProtoDef.onInviteJoinTeamReq_1171009, { friendId, type });
  }

  static KickOutTeamMemberReq_1171010(memberId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onKickOutTeamMemberReq_1171010, { memberId });
  }

  static ArenaTeamApplyListReq_1171011(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamApplyListReq_1171011);
  }

  static ArenaTeamAgreeApplyReq_1171012(applyId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamAgreeApplyReq_1171012, { applyId });
  }

  static ArenaTeamRefuseApplyReq_1171013(refuseId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamRefuseApplyReq_1171013, { refuseId });
  }

  static ArenaTeamApplyReq_1171014(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamApplyReq_1171014, { teamId });
  }

  static TransferArenaTeamReq_1171015(memberId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onTransferArenaTeamReq_1171015, { memberId });
  }

  /** Disbands the team. */
  static RemoveArenaTeamReq_1171016(): void {
    JJCTeamModel.sendMsg(ProtoDef.onRemoveArenaTeamReq_1171016);
  }

  static ArenaTeamMemberReadyReq_1171017(ready: 0 | 1): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamMemberReadyReq_1171017, { ready });
  }

  static SignUpArenaTeamReq_1171018(): void {
    JJCTeamModel.sendMsg(ProtoDef.onSignUpArenaTeamReq_1171018);
  }

  /** The records. */
  static ArenaTeamReportReq_1171019(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamReportReq_1171019);
  }

  /** A player's defence. */
  static ArenaTeamCampReq_1171020(rid: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamCampReq_1171020, { rid });
  }

  static UpdateArenaTeamCampReq_1171021(heroIds: readonly number[], totemId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onUpdateArenaTeamCampReq_1171021, { heroIds, totemId });
  }

  static ArenaTeamInviteListReq_1171023(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamInviteListReq_1171023);
  }

  static RefuseArenaTeamInviteReq_1171024(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onRefuseArenaTeamInviteReq_1171024, { teamId });
  }

  static AgreeArenaTeamInviteReq_1171025(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onAgreeArenaTeamInviteReq_1171025, { teamId });
  }

  static ArenaTeamHeroReq_1171028(rid: number, heroId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamHeroReq_1171028, { rid, heroId });
  }

  /** The line-ups of an inviting team. */
  static ArenaTeamTeamCampReq_1171029(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamTeamCampReq_1171029, { teamId });
  }

  static ArenaTeamOpponentReq_1171030(): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamOpponentReq_1171030);
  }

  /** A team's line-ups. */
  static ArenaTeamOpponentDataReq_1171031(teamId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamOpponentDataReq_1171031, { teamId });
  }

  static ArenaTeamFightReq_1171032(targetId: number, members: readonly number[]): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamFightReq_1171032, { targetId, members });
  }

  /** The replay of a record. */
  static ArenaTeamFightReportReq_1171033(reportId: number): void {
    JJCTeamModel.sendMsg(ProtoDef.onArenaTeamFightReportReq_1171033, { reportId });
  }

  static ArenaTeamRecruitReq_1171034(): void {
    if (TimeUtils.getServerTime() < JJCTeamData.nextRecruitTime) MsgTips.tipsError('操作过于频密，请稍候再试');
    else JJCTeamModel.sendMsg(ProtoDef.onArenaTeamRecruitReq_1171034);
  }

  // --- Replies -----------------------------------------------------------------------------

  static onArenaTeamRankReq_1171001(reply: Reply<ProtoDef.onArenaTeamRankReq_1171001>): void {
    post(EEvent.jjc_1171001, '请求竞技场排行榜', reply);
  }

  static onArenaTeamReq_1171002(reply: Reply<ProtoDef.onArenaTeamReq_1171002>): void {
    JJCTeamData.updateMyTeamInfo(reply);
    post(EEvent.jjc_1171002, '队伍数据，实时刷新', reply);
  }

  static onArenaTeamListReq_1171003(reply: Reply<ProtoDef.onArenaTeamListReq_1171003>): void {
    post(EEvent.jjc_1171003, '请求集结大厅队伍列表', reply);
  }

  static onCreateArenaTeamReq_1171004(reply: Reply<ProtoDef.onCreateArenaTeamReq_1171004>): void {
    post(EEvent.jjc_1171004, '创建队伍（路人视角-）', reply);
  }

  static onArenaTeamDataResp_1171005(reply: Reply<ProtoDef.onArenaTeamDataResp_1171005>): void {
    JJCTeamData.updateBaseData(reply);
    post(EEvent.jjc_1171005, '活动基本信息（时间，体力）', reply);
  }

  static onLeaveArenaTeamReq_1171006(reply: Reply<ProtoDef.onLeaveArenaTeamReq_1171006>): void {
    post(EEvent.jjc_1171006, '离开队伍', reply);
  }

  static onJoinArenaTeamReq_1171007(reply: Reply<ProtoDef.onJoinArenaTeamReq_1171007>): void {
    post(EEvent.jjc_1171007, '加人队伍（路人视角-）', reply);
  }

  static onInviteFriendListReq_1171008(reply: Reply<ProtoDef.onInviteFriendListReq_1171008>): void {
    post(EEvent.jjc_1171008, '邀请好友组队列表（队长视角）', reply);
  }

  static onInviteJoinTeamReq_1171009(reply: Reply<ProtoDef.onInviteJoinTeamReq_1171009>): void {
    post(EEvent.jjc_1171009, '邀请好友（队长视角）', reply);
  }

  static onKickOutTeamMemberReq_1171010(reply: Reply<ProtoDef.onKickOutTeamMemberReq_1171010>): void {
    post(EEvent.jjc_1171010, '踢出成员（队长视角）', reply);
  }

  static onArenaTeamApplyListReq_1171011(reply: Reply<ProtoDef.onArenaTeamApplyListReq_1171011>): void {
    post(EEvent.jjc_1171011, '路人申请列表（队长视角）', reply);
  }

  static onArenaTeamAgreeApplyReq_1171012(reply: Reply<ProtoDef.onArenaTeamAgreeApplyReq_1171012>): void {
    post(EEvent.jjc_1171012, '同意路人申请（队长视角）', reply);
  }

  static onArenaTeamRefuseApplyReq_1171013(reply: Reply<ProtoDef.onArenaTeamRefuseApplyReq_1171013>): void {
    post(EEvent.jjc_1171013, '拒绝路人申请（队长视角）', reply);
  }

  static onArenaTeamApplyReq_1171014(reply: Reply<ProtoDef.onArenaTeamApplyReq_1171014>): void {
    post(EEvent.jjc_1171014, '向队伍发出申请(路人视角-)', reply);
    MsgTips.tipsInfo2Tag(TEXT_APPLIED);
  }

  static onTransferArenaTeamReq_1171015(reply: Reply<ProtoDef.onTransferArenaTeamReq_1171015>): void {
    post(EEvent.jjc_1171015, '转让队长（队长视角）', reply);
  }

  static onSignUpArenaTeamReq_1171018(reply: Reply<ProtoDef.onSignUpArenaTeamReq_1171018>): void {
    post(EEvent.jjc_1171018, '队长报名（队员视角）', reply);
  }

  static onArenaTeamReportReq_1171019(reply: Reply<ProtoDef.onArenaTeamReportReq_1171019>): void {
    post(EEvent.jjc_1171019, '战报数据列表', reply);
  }

  static onArenaTeamCampReq_1171020(reply: Reply<ProtoDef.onArenaTeamCampReq_1171020>): void {
    JJCTeamData.updateMyFormation(reply);
    if (!JJCTeamData.recruitTeamId) post(EEvent.jjc_1171020, '请求 竞技场防守整容', reply);
    else if (JJCTeamData.checkHaveFormation()) applyToRecruiter();
    // After a reconnect, the player may be in a window above it.
    else if (!isEditing(FormationType.ARENA_TEAM)) askForDefence();
  }

  static onUpdateArenaTeamCampReq_1171021(reply: Reply<ProtoDef.onUpdateArenaTeamCampReq_1171021>): void {
    JJCTeamData.updateMyFormation(reply);
    if (JJCTeamData.recruitTeamId) applyToRecruiter();
    else post(EEvent.jjc_1171021, '设置 竞技场防守整容', reply);
  }

  static onReceiveArenaTeamInviteResp_1171022(reply: Reply<ProtoDef.onReceiveArenaTeamInviteResp_1171022>): void {
    JJCTeamData.haveInvite = !JJCTeamData.checkHaveTeam();
    post(EEvent.jjc_1171022, '收到队伍邀请', reply);
  }

  static onArenaTeamInviteListReq_1171023(reply: Reply<ProtoDef.onArenaTeamInviteListReq_1171023>): void {
    post(EEvent.jjc_1171023, '收到队伍邀请列表(路人视角)', reply);
  }

  static onRefuseArenaTeamInviteReq_1171024(reply: Reply<ProtoDef.onRefuseArenaTeamInviteReq_1171024>): void {
    post(EEvent.jjc_1171024, '拒绝 队伍的邀请(路人视角)', reply);
  }

  static onAgreeArenaTeamInviteReq_1171025(reply: Reply<ProtoDef.onAgreeArenaTeamInviteReq_1171025>): void {
    post(EEvent.jjc_1171025, '同意 队伍的邀请(路人视角)', reply);
  }

  static onJoinArenaTeamSuccResp_1171026(reply: Reply<ProtoDef.onJoinArenaTeamSuccResp_1171026>): void {
    post(EEvent.jjc_1171026, '成功加入队伍推(路人视角)', reply);
    MsgTips.tipsInfo('成功加入队伍');
  }

  static onApplyArenaTeamSuccResp_1171027(): void {
    JJCTeamData.haveApply = JJCTeamData.takesApplications;
    post(EEvent.jjc_1171027, '收到路人申请队伍的推送(路人视角)');
  }

  static onArenaTeamHeroReq_1171028(reply: Reply<ProtoDef.onArenaTeamHeroReq_1171028>): void {
    post(EEvent.jjc_1171028, '查看英雄信息', reply);
  }

  static onArenaTeamOpponentReq_1171030(reply: Reply<ProtoDef.onArenaTeamOpponentReq_1171030>): void {
    JJCTeamData.opponents = reply.teams;
    post(EEvent.jjc_1171030, '请求竞技场对手信息(队长视角)', reply);
  }

  static onArenaTeamOpponentDataReq_1171031(reply: Reply<ProtoDef.onArenaTeamOpponentDataReq_1171031>): void {
    if (!JJCTeamData.myTeamInfo) {
      sayError('JJCTeamData.myTeamInfo == null');
      return;
    }
    if (reply.teamId === JJCTeamData.teamId) JJCTeamData.myTeamFormation = reply.formations;
    post(EEvent.jjc_1171031, '查看队伍信息(队长视角)', reply);
  }

  static onArenaTeamFightReq_1171032(reply: Reply<ProtoDef.onArenaTeamFightReq_1171032>): void {
    JJCTeamData.points = reply.points;
    post(EEvent.jjc_1171032, '竞技场战斗(队长视角)', reply);
  }

  static onArenaTeamRecruitReq_1171034(): void {
    MsgTips.tipsInfo2Tag(TEXT_RECRUITING);
    JJCTeamData.nextRecruitTime = TimeUtils.getServerTime() + RECRUIT_PAUSE_SECONDS;
    R.notifyView(EEvent.jjc_1171034);
  }
}

/** Posts a message's notification, and logs it under the message's id. */
function post<Name extends EEvent>(name: Name, description: string, ...body: BodyArguments<Name>): void {
  R.notifyView(name, ...body);
  alog(`${name.replace('jjc.', '')} -> ${description}`);
}

/** Opens the formation editor on the player's defence in the team arena. */
export function editDefence(): void {
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_TEAM });
}

/** Opens it where the player wanted something else, and says why. */
export function askForDefence(): void {
  editDefence();
  MsgTips.tipsInfo('请先保存防守阵容，再加入或创建队伍');
}

function applyToRecruiter(): void {
  JJCTeamModel.ArenaTeamApplyReq_1171014(JJCTeamData.recruitTeamId);
  JJCTeamData.recruitTeamId = 0;
}

/** Without a defence the application waits in `recruitTeamId`, until a defence reply sends it. */
function followRecruitLink(teamId: number): void {
  JJCTeamData.recruitTeamId = 0;
  if (!teamId || !FuncUtils.FuncOpen(EFuncType.JJC_TEAM, true)) return;
  if (JJCTeamData.checkHaveTeam()) {
    MsgTips.tipsError('您已加入队伍，不能申请加入队伍');
    return;
  }
  JJCTeamData.recruitTeamId = teamId;
  if (JJCTeamData.checkHaveFormation()) applyToRecruiter();
  else if (JJCTeamData.heroIds) askForDefence();
  else JJCTeamModel.ArenaTeamCampReq_1171020(RoleData.rid);
}
