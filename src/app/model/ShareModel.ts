import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { ShareData } from '#app/data/ShareData';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AModel } from '#core/base/Model';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { EShareRewradType, type ShareDotEvent, type ShareDotType } from '#enums/ShareEnums';
import type { Reply } from '#formats/messages';
import type { Loose } from '#formats/platform';
import { AdvModel } from './AdvModel';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Share_BindUpdate]: Reply<ProtoDef.BinDingInviteReq>['inviteCode'];
  }
}

const TEXT_BOUND = 1210056;
const TEXT_OVER_BIND_LEVEL = 1210057;
const TEXT_ALREADY_BOUND = 1210058;

const CLAIMS = [ProtoDef.RecInviteAchRewReq, ProtoDef.RecBeInviteAchRewReq, ProtoDef.RecShareRewReq] as const;

function onClaimed(type: EShareRewradType, { achievedId, msgAchData }: Reply<ProtoDef.RecInviteAchRewReq>): void {
  if (!msgAchData) return;
  ShareData.updateInviteData(type, achievedId, msgAchData);
  R.notifyView(EEvent.Share_Update);
}

/** Messages of sharing and invitations. */
export class ShareModel extends AModel {
  static register(): void {
    ShareModel.addProto(
      ProtoDef.ShareDataReq,
      ProtoDef.BinDingInviteReq,
      ProtoDef.ShareReq,
      ProtoDef.SendInviteAchResp,
      ...CLAIMS,
    );
    ShareModel.addClaims(...CLAIMS);
    ShareModel.addGuard(ProtoDef.BinDingInviteReq);
    ShareData.init();
    FunctionOpen.addTest(EFuncType.InvateShare, () => GameConst.isShare());
  }

  // --- Requests ----------------------------------------------------------------------------

  static ReqShareData(): void {
    ShareModel.sendMsg(ProtoDef.ShareDataReq);
  }

  static ReqBinDingInvite(inviteCode: string): void {
    ShareModel.sendMsg(ProtoDef.BinDingInviteReq, { inviteCode });
  }

  /** Binds the inviter of the launch link. Returns whether it has asked the server. */
  static autoBindShareCode(): boolean {
    const code = ShareData.getShareCodeByLink();
    if (!GameConst.isShare() || !code) return false;
    const refusal = RoleData.inviteCode ? TEXT_ALREADY_BOUND : ShareData.overBindLevel && TEXT_OVER_BIND_LEVEL;
    if (refusal) MsgTips.tipsError2Tag(refusal);
    else ShareModel.ReqBinDingInvite(code);
    return !refusal;
  }

  static ReqRecInviteAchRew(achievedId: number): void {
    ShareModel.sendMsg(ProtoDef.RecInviteAchRewReq, { achievedId });
  }

  static ReqRecBeInviteAchRew(achievedId: number): void {
    ShareModel.sendMsg(ProtoDef.RecBeInviteAchRewReq, { achievedId });
  }

  static ReqShare(): void {
    AdvModel.claim(ProtoDef.ShareReq);
  }

  static ReqRecShareRew(): void {
    ShareModel.sendMsg(ProtoDef.RecShareRewReq);
  }

  /** A report: nothing comes back. */
  static doShareDot(dotType: ShareDotType, event: ShareDotEvent, tid: number, imgId: Loose): void {
    const { channel, splatform: platform } = GameConst;
    ShareModel.sendMsg(ProtoDef.ShareDotReq, { dotType, event, tid, imgId: Number(imgId), channel, platform });
  }

  // --- Handlers ----------------------------------------------------------------------------

  static ShareDataReq(record: Reply<ProtoDef.ShareDataReq>): void {
    ShareData.setShareData(record);
    R.notifyView(EEvent.Share_Update);
  }

  static BinDingInviteReq({ inviteCode, inviteName, inviteServerId }: Reply<ProtoDef.BinDingInviteReq>): void {
    if (!inviteCode) return;
    RoleData.inviteCode = inviteCode;
    R.notifyView(EEvent.Share_BindUpdate, inviteCode);
    MsgTips.tipsError(L.getLanFM(TEXT_BOUND, `[S${inviteServerId || -1}]${TextUtils.fromPlayer(inviteName)}`));
  }

  static RecInviteAchRewReq(reply: Reply<ProtoDef.RecInviteAchRewReq>): void {
    onClaimed(EShareRewradType.Invate, reply);
  }

  static RecBeInviteAchRewReq(reply: Reply<ProtoDef.RecBeInviteAchRewReq>): void {
    onClaimed(EShareRewradType.BeInvited, reply);
  }

  static SendInviteAchResp({ msgAchData }: Reply<ProtoDef.SendInviteAchResp>): void {
    if (!msgAchData) return;
    ShareData.updateInvateBySigleData(msgAchData);
    R.notifyView(EEvent.Share_Update);
  }

  static ShareReq({ shareRewState = 0 }: Reply<ProtoDef.ShareReq>): void {
    ShareData.updateShareRewState(shareRewState);
    R.notifyView(EEvent.Share_Update);
  }

  static RecShareRewReq(reply: Reply<ProtoDef.RecShareRewReq>): void {
    ShareModel.ShareReq(reply);
  }
}
