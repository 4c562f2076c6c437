import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { GuildData } from '#app/data/GuildData';
import { GuildSkillData } from '#app/data/GuildSkillData';
import { RoleData } from '#app/data/RoleData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AModel } from '#core/base/Model';
import { sayError } from '#core/common/log';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { type GuildAnswer, type GuildListType, GuildPosition, GuildSkillType } from '#enums/guild';
import { JumpType } from '#enums/JumpType';
import { MainBtnType } from '#enums/MainEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { ChatModel } from './ChatModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof GuildModel> {
    [EEvent.UpdateApplyFlog]: Reply<ProtoDef.JoinFactionReq>;
    [EEvent.ReceiveMemberList]: Reply<ProtoDef.FactionMemberListReq>['list'];
    [EEvent.ReceiveLog]: Reply<ProtoDef.GFactoinLogReq>['records'];
    [EEvent.ReceiveAppyForList]: Reply<ProtoDef.FactionAppyForReq>['list'];
    [EEvent.UpdateApplyList]: Reply<ProtoDef.CheckJoinFactionReq>;
    [EEvent.ReceiveTreasuryInfo]: Reply<ProtoDef.FBodInfoReq> | undefined;
  }
}

const TEXT_APPLIED = 5000246;
const TEXT_RECRUITED = 5000300;

/** Messages of the guild itself. Its war and its bosses have models of their own. */
export class GuildModel extends AModel {
  static override readonly relays = {
    [ProtoDef.FactionListReq]: EEvent.UpdateGuildList,
    [ProtoDef.DonateInfoReq]: EEvent.ReceiveDonateInfo,
    [ProtoDef.FBodBoxReq]: EEvent.ReceiveBoxInfo,
  } as const;

  static register(): void {
    GuildModel.addProto(
      ProtoDef.CreateFactionReq,
      ProtoDef.JoinFactionReq,
      ProtoDef.JoinResp,
      ProtoDef.QuitFactionReq,
      ProtoDef.DissolveFactionReq,
      ProtoDef.KickOutResp,
      ProtoDef.FactionHallReq,
      ProtoDef.FactionUpdateResp,
      ProtoDef.FactionMemberListReq,
      ProtoDef.GFactoinLogReq,
      ProtoDef.FactionAppyForReq,
      ProtoDef.CheckJoinFactionReq,
      ProtoDef.KickOutFactoinReq,
      ProtoDef.SetPostReq,
      ProtoDef.FAccuseReq,
      ProtoDef.FRecruitReq,
      ProtoDef.ChangeNameReq,
      ProtoDef.NoticeChangeReq,
      ProtoDef.JoinChangeReq,
      ProtoDef.AutoJoinReq,
      ProtoDef.ChangeFlagReq,
      ProtoDef.SkillInfoReq,
      ProtoDef.SkillUpReq,
      ProtoDef.SkillResetReq,
      ProtoDef.FBodInfoReq,
      ProtoDef.FBodBoxOpenReq,
      ProtoDef.FactionRedPointReq,
      ProtoDef.PushFRedPointResp,
    );
    GuildModel.addRelays();
    // The new state follows as `DonateInfoReq`.
    GuildModel.addProtoWithoutHandler(ProtoDef.DonateReq);
    GuildModel.addGuard(ProtoDef.CreateFactionReq);
    GuildModel.addGuard(ProtoDef.JoinFactionReq, { about: 'id' });
    GuildModel.addGuard(ProtoDef.QuitFactionReq);
    GuildModel.addGuard(ProtoDef.CheckJoinFactionReq, { about: 'target' });
    GuildModel.addGuard(ProtoDef.KickOutFactoinReq, { about: 'target' });
    GuildModel.addGuard(ProtoDef.SetPostReq, { about: 'target' });
    GuildModel.addGuard(ProtoDef.ChangeNameReq);
    GuildModel.addGuard(ProtoDef.SkillUpReq);
    GuildModel.addGuard(ProtoDef.SkillResetReq);
    GuildModel.addGuard(ProtoDef.DonateReq);
    GuildModel.addClaims(ProtoDef.FBodBoxOpenReq);
    ChatJumpUtils.register(JumpType.GuildRecruit, GuildModel.followRecruitLink);
  }

  // --- Joining -----------------------------------------------------------------------------

  static ReqFactionList(type: GuildListType): void {
    GuildModel.sendMsg(ProtoDef.FactionListReq, { type });
  }

  static ReqCreateFaction(name: string, flagId: number, notice: string): void {
    GuildModel.sendMsg(ProtoDef.CreateFactionReq, { name, flagId, notice });
  }
  static CreateFactionReq({ detail }: Reply<ProtoDef.CreateFactionReq>): void {
    if (!detail?.faction) {
      sayError('创建帮派数据返回为空!!!');
      return;
    }
    GuildData.setGuildDetail(detail);
    RoleData.factionName = detail.faction.factionName;
    GuildModel.enterGuild(detail.faction.id);
    GuildModel.showOwnGuild();
  }

  /** Leaves the windows for players without a guild. */
  static showOwnGuild(): void {
    // Not the top view: the player may have opened another one meanwhile.
    GuildData.removeAllPanel();
    showMap();
  }

  static ReqJoinFaction(id: number): void {
    GuildModel.sendMsg(ProtoDef.JoinFactionReq, { id });
  }
  static JoinFactionReq(reply: Reply<ProtoDef.JoinFactionReq>): void {
    if (reply.isJoin) {
      ViewMgr.close();
      showMap();
      return;
    }
    R.notifyView(EEvent.UpdateApplyFlog, reply);
    MsgTips.tipsInfo(L.getLanFM(TEXT_APPLIED, TextUtils.fromPlayer(reply.name)));
  }

  private static followRecruitLink(id: number): void {
    if (!FuncUtils.FuncOpen(EFuncType.Guild, true)) return;
    if (Number.isFinite(id)) GuildModel.ReqJoinFaction(id);
    else MsgTips.tipsError('参数错误');
  }

  static JoinResp({ factionId }: Reply<ProtoDef.JoinResp>): void {
    GuildModel.enterGuild(factionId);
  }

  private static enterGuild(id: number): void {
    RoleData.factionId = id;
    GuildModel.loadGuild();
    GuildModel.ReqFactionRedPoint();
    OpeningRequests.during(GuildData, () => ChatModel.getChatLog(ChatType.Faction));
  }

  /** Asks for what other features need before any guild screen was opened: the rights, the mission and the skills. */
  static loadGuild(): void {
    // A reconnect repeats them until the player leaves the guild.
    OpeningRequests.during(GuildData, () => {
      GuildModel.ReqFactionHall();
      GuildModel.ReqSkillInfo(GuildSkillType.Warrior);
    });
  }

  // --- Leaving -----------------------------------------------------------------------------

  static ReqQuitFaction(): void {
    GuildModel.sendMsg(ProtoDef.QuitFactionReq);
  }
  static QuitFactionReq({ resp }: Reply<ProtoDef.QuitFactionReq>): void {
    if (resp) leaveGuild();
  }

  static ReqDissolveFaction(): void {
    GuildModel.sendMsg(ProtoDef.DissolveFactionReq);
  }
  static DissolveFactionReq({ resp }: Reply<ProtoDef.DissolveFactionReq>): void {
    if (resp) leaveGuild();
  }

  static KickOutResp(): void {
    leaveGuild();
    MsgTips.tipsInfo('你已不在公会中，详情见邮件');
  }

  /** After a reconnect: the player may have been admitted or expelled while no push could arrive. */
  static catchUp(factionId: number): void {
    if (factionId === RoleData.factionId) return;
    if (GuildData.hasGuild()) leaveGuild();
    if (factionId) GuildModel.enterGuild(factionId);
  }

  // --- Hall and members --------------------------------------------------------------------

  static ReqFactionHall(): void {
    GuildModel.sendMsg(ProtoDef.FactionHallReq);
  }
  static FactionHallReq({ detail, accuseTime }: Reply<ProtoDef.FactionHallReq>): void {
    GuildData.setAccuseTime(accuseTime);
    GuildData.setGuildDetail(detail);
    if (detail?.faction) RoleData.factionName = detail.faction.factionName;
    R.notifyView(EEvent.ReceiveGuildHall);
  }

  static FactionUpdateResp(push: Reply<ProtoDef.FactionUpdateResp>): void {
    GuildData.updateGuildInfo(push);
  }

  static ReqFactionMemberList(): void {
    GuildModel.sendMsg(ProtoDef.FactionMemberListReq);
  }
  static FactionMemberListReq({ list }: Reply<ProtoDef.FactionMemberListReq>): void {
    GuildData.setMember(list);
    R.notifyView(EEvent.ReceiveMemberList, list);
  }

  static ReqGFactoinLog(): void {
    GuildModel.sendMsg(ProtoDef.GFactoinLogReq);
  }
  static GFactoinLogReq({ records }: Reply<ProtoDef.GFactoinLogReq>): void {
    R.notifyView(EEvent.ReceiveLog, records);
  }

  static ReqFactionAppyFor(): void {
    GuildModel.sendMsg(ProtoDef.FactionAppyForReq);
  }
  static FactionAppyForReq({ list }: Reply<ProtoDef.FactionAppyForReq>): void {
    R.notifyView(EEvent.ReceiveAppyForList, list);
  }

  static ReqCheckJoinFaction(target: number, type: GuildAnswer): void {
    GuildModel.sendMsg(ProtoDef.CheckJoinFactionReq, { target, type });
  }
  static CheckJoinFactionReq(reply: Reply<ProtoDef.CheckJoinFactionReq>): void {
    R.notifyView(EEvent.UpdateApplyList, reply);
    R.notifyView(EEvent.UpdateMemberList);
  }

  static ReqKickOutFactoin(target: number): void {
    GuildModel.sendMsg(ProtoDef.KickOutFactoinReq, { target });
  }
  static KickOutFactoinReq({ target }: Reply<ProtoDef.KickOutFactoinReq>): void {
    GuildData.updateRemoveMember(target);
    R.notifyView(EEvent.UpdateMemberList);
  }

  static ReqSetPost(target: number, post: GuildPosition): void {
    GuildModel.sendMsg(ProtoDef.SetPostReq, { target, post });
  }
  static SetPostReq({ target, post }: Reply<ProtoDef.SetPostReq>): void {
    GuildData.updatePosition(target, post);
    const isHandOver = post === GuildPosition.President && GuildData.getPosition() === GuildPosition.President;
    if (isHandOver) GuildData.updatePosition(RoleData.rid, GuildPosition.Member);
    R.notifyView(EEvent.UpdateMemberList);
  }

  static ReqFAccuse(): void {
    GuildModel.sendMsg(ProtoDef.FAccuseReq);
  }
  static FAccuseReq({ accuseTime }: Reply<ProtoDef.FAccuseReq>): void {
    GuildData.setAccuseTime(accuseTime);
    R.notifyView(EEvent.UpdateHomePage);
  }

  static ReqFRecruit(): void {
    GuildModel.sendMsg(ProtoDef.FRecruitReq);
  }
  static FRecruitReq(): void {
    MsgTips.tipsInfo2Tag(TEXT_RECRUITED);
  }

  // --- Settings ----------------------------------------------------------------------------

  static ReqChangeName(name: string): void {
    GuildModel.sendMsg(ProtoDef.ChangeNameReq, { name });
  }
  static ChangeNameReq({ name }: Reply<ProtoDef.ChangeNameReq>): void {
    if (!name) return;
    GuildData.updateGuildName(name);
    RoleData.factionName = name;
    R.notifyView(EEvent.UpdateGuildName);
  }

  static ReqNoticeChange(notice: string): void {
    GuildModel.sendMsg(ProtoDef.NoticeChangeReq, { notice });
  }
  static NoticeChangeReq({ notice }: Reply<ProtoDef.NoticeChangeReq>): void {
    if (!notice) return;
    GuildData.updateNotice(notice);
    R.notifyView(EEvent.UpdateGuildInfo);
  }

  static ReqJoinChange(limitLevel: number): void {
    GuildModel.sendMsg(ProtoDef.JoinChangeReq, { limitLevel });
  }
  static JoinChangeReq({ limitLevel }: Reply<ProtoDef.JoinChangeReq>): void {
    GuildData.updateDetail({ limitLevel });
    R.notifyView(EEvent.UpdateGuildInfo);
  }

  static ReqAutoJoin(autoJoin: boolean, autoJoinLv: number): void {
    GuildModel.sendMsg(ProtoDef.AutoJoinReq, { autoJoin, autoJoinLv });
  }
  static AutoJoinReq({ autoJoin, autoJoinLv }: Reply<ProtoDef.AutoJoinReq>): void {
    GuildData.updateDetail({ autoJoin, autoJoinLv });
    R.notifyView(EEvent.UpdateGuildInfo);
  }

  static ReqChangeFlag(flagId: number): void {
    GuildModel.sendMsg(ProtoDef.ChangeFlagReq, { flagId });
  }
  static ChangeFlagReq({ flagId }: Reply<ProtoDef.ChangeFlagReq>): void {
    GuildData.updateFlag(flagId);
    R.notifyView(EEvent.UpdateGuildInfo);
  }

  // --- Skills and donation -----------------------------------------------------------------

  /** The reply holds the skills of all jobs. */
  static ReqSkillInfo(type: number): void {
    GuildModel.sendMsg(ProtoDef.SkillInfoReq, { type });
  }
  static SkillInfoReq(reply: Reply<ProtoDef.SkillInfoReq>): void {
    GuildSkillData.setSkillInfoDic(reply);
    R.notifyView(EEvent.ReceiveSkillInfo);
  }

  static ReqSkillUp(id: number): void {
    GuildModel.sendMsg(ProtoDef.SkillUpReq, { id });
  }
  static SkillUpReq({ skill }: Reply<ProtoDef.SkillUpReq>): void {
    GuildSkillData.addSkillInfo(skill);
    R.notifyView(EEvent.UpdateSkillInfo);
  }

  static ReqSkillReset(type: number): void {
    GuildModel.sendMsg(ProtoDef.SkillResetReq, { type });
  }
  static SkillResetReq(reply: Reply<ProtoDef.SkillResetReq>): void {
    GuildSkillData.updateSkillInfo(reply);
    R.notifyView(EEvent.ReceiveSkillInfo);
  }

  static ReqDonateInfo(): void {
    GuildModel.sendMsg(ProtoDef.DonateInfoReq);
  }

  static ReqDonate(type: number): void {
    GuildModel.sendMsg(ProtoDef.DonateReq, { type });
  }

  // --- Treasury and red points -------------------------------------------------------------

  static ReqFBodInfo(): void {
    GuildModel.sendMsg(ProtoDef.FBodInfoReq);
  }
  static FBodInfoReq(reply: Reply<ProtoDef.FBodInfoReq>): void {
    GuildData.setTreasuryInfo(reply);
    R.notifyView(EEvent.ReceiveTreasuryInfo, reply);
  }

  static ReqFBodBoxOpen(index: number): void {
    GuildModel.sendMsg(ProtoDef.FBodBoxOpenReq, { index });
  }
  static FBodBoxOpenReq({ index }: Reply<ProtoDef.FBodBoxOpenReq>): void {
    GuildData.updateTreasuryBox(index);
    R.notifyView(EEvent.ReceiveTreasuryInfo);
  }

  static ReqFBodBox(index: number): void {
    GuildModel.sendMsg(ProtoDef.FBodBoxReq, { index });
  }

  static ReqFactionRedPoint(): void {
    GuildModel.sendMsg(ProtoDef.FactionRedPointReq);
  }
  static FactionRedPointReq(reply: Reply<ProtoDef.FactionRedPointReq>): void {
    GuildData.setGuildRedPoint(reply);
    R.notifyView(EEvent.UpdateGuildRedPoint);
  }

  static PushFRedPointResp(push: Reply<ProtoDef.PushFRedPointResp>): void {
    GuildData.updateRedPoint(push);
    R.notifyView(EEvent.UpdateGuildRedPoint);
  }
}

function showMap(): void {
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Faction });
}

function leaveGuild(): void {
  GuildData.clear();
  RoleData.factionId = 0;
  RoleData.factionName = '';
  GuildData.removeAllPanel();
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Battle });
  ChatData.forgetGroup(ChatType.Faction);
  R.notifyView(EEvent.UpdateGuildRedPoint);
}
