import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RoleRenameSucc]: Reply<ProtoDef.RoleRenameResp>;
    [EEvent.MainTopUpRole]: Reply<ProtoDef.ModifyHeadResp> | undefined;
    [EEvent.RoleModifyHeadSucc]: Reply<ProtoDef.ModifyHeadResp>;
    [EEvent.Role_101015]: Reply<ProtoDef.onOtherPlayerInfoReq>;
  }
}

/** What the player asks of a frame. */
export enum FrameAct {
  Activate = 1,
  Wear = 2,
}

const TEXT_DONE = 1880037;
const TEXT_NEW_FRAME = 1891019;

/** Requests and replies for names, heads and frames. */
export class RoleSetModel extends AModel {
  static register(): void {
    RoleSetModel.addProto(
      ProtoDef.RoleRenameResp,
      ProtoDef.ModifyHeadResp,
      ProtoDef.ActivationHeadResp,
      ProtoDef.onOtherPlayerInfoReq,
      ProtoDef.ModifyShowModelResp,
      ProtoDef.ActivationLimitHeadResp,
      ProtoDef.AddHeadResp,
      ProtoDef.FrameDataResp,
      ProtoDef.FitFrameResp,
    );
    RoleSetModel.addProtoWithoutHandler(ProtoDef.GiftPackConvertResp);
    RoleSetData.init();
    RoleSetModel.addGuard(ProtoDef.RoleRenameResp);
    RoleSetModel.addGuard(ProtoDef.ModifyHeadResp, { about: 'head' });
    RoleSetModel.addGuard(ProtoDef.ActivationLimitHeadResp);
    RoleSetModel.addGuard(ProtoDef.FitFrameResp, { about: 'id' });
    RoleSetModel.addGuard(ProtoDef.GiftPackConvertResp);
  }

  // --- Requests ----------------------------------------------------------------------------

  /** An invited player passes the inviter's details. */
  static RoleRenameReq(nick: string, inviteCode = '', inviteName = '', inviteServerId = 0): void {
    RoleSetModel.sendMsg(ProtoDef.RoleRenameResp, { nick, inviteCode, inviteName, inviteServerId });
  }
  static ModifyHeadReq(head: number): void {
    RoleSetModel.sendMsg(ProtoDef.ModifyHeadResp, { head });
  }
  static GiftPackConvertReq(content: string): void {
    RoleSetModel.sendMsg(ProtoDef.GiftPackConvertResp, { content });
  }
  static ActivationLimitHeadReq(head: number): void {
    RoleSetModel.sendMsg(ProtoDef.ActivationLimitHeadResp, { head });
  }
  static ActivationHeadReq(): void {
    RoleSetModel.sendMsg(ProtoDef.ActivationHeadResp);
  }
  static OtherPlayerInfoReq_101015(rid: number): void {
    RoleSetModel.sendMsg(ProtoDef.onOtherPlayerInfoReq, { rid });
  }
  static ModifyShowModelReq(head: number): void {
    RoleSetModel.sendMsg(ProtoDef.ModifyShowModelResp, { head });
  }
  static FrameDataReq(): void {
    RoleSetModel.sendMsg(ProtoDef.FrameDataResp);
  }
  static FitFrameReq(type: FrameAct, id: number): void {
    RoleSetModel.sendMsg(ProtoDef.FitFrameResp, { type, id });
  }

  // --- The name ----------------------------------------------------------------------------

  static RoleRenameResp(body: Reply<ProtoDef.RoleRenameResp>): void {
    RoleData.nick = body.nick;
    // Only the first rename is free.
    RoleData.isFirstName = false;
    R.notifyView(EEvent.RoleRenameSucc, body);
    R.notifyView(EEvent.MainTopUpRole);
  }

  // --- Heads -------------------------------------------------------------------------------

  static ModifyHeadResp(body: Reply<ProtoDef.ModifyHeadResp>): void {
    RoleData.head = body.showHead;
    RoleData.defaultHead = body.defaultHead;
    RoleData.msgLimitHead = body.msgLimitHead;
    MsgTips.tipsInfo2Tag(TEXT_DONE);
    R.notifyView(EEvent.RoleModifyHeadSucc, body);
    R.notifyView(EEvent.MainTopUpRole, body);
  }

  static ActivationLimitHeadResp(body: Reply<ProtoDef.ActivationLimitHeadResp>): void {
    RoleSetData.addSpHead(body.msgLimitHead);
    RoleSetModel.ModifyHeadResp(body);
  }

  static ActivationHeadResp(body: Reply<ProtoDef.ActivationHeadResp>): void {
    RoleSetData.setData(body);
    R.notifyView(EEvent.RoleActiveHeads);
  }

  static AddHeadResp(body: Reply<ProtoDef.AddHeadResp>): void {
    RoleSetData.setNewHead(body);
  }

  static ModifyShowModelResp(body: Reply<ProtoDef.ModifyShowModelResp>): void {
    RoleSetData.setModelHead(body);
    MsgTips.tipsInfo2Tag(TEXT_DONE);
    R.notifyView(EEvent.RoleChangeModelSucc);
  }

  // --- Frames ------------------------------------------------------------------------------

  static FrameDataResp(body: Reply<ProtoDef.FrameDataResp>): void {
    RoleSetData.setBorder(body);
    R.notifyView(EEvent.BorderView);
  }

  /** Activating and wearing share this reply; only wearing includes the shown frames, even as 0. */
  static FitFrameResp(body: Reply<ProtoDef.FitFrameResp>): void {
    const { defaultFrame, showFrame, msgFrame } = body;
    if (msgFrame && defaultFrame === undefined && showFrame === undefined) {
      RoleSetData.addBorder(msgFrame);
      R.notifyView(EEvent.BorderView);
      MsgTips.tipsInfo2Tag(TEXT_NEW_FRAME);
      return;
    }
    Object.assign(RoleData, { defaultFrame: defaultFrame ?? 0, showFrame: showFrame ?? 0, msgFrame });
    R.notifyView(EEvent.RoleModifyBorderSucc);
    MsgTips.tipsInfo2Tag(TEXT_DONE);
  }

  // --- Others ------------------------------------------------------------------------------

  static onOtherPlayerInfoReq(body: Reply<ProtoDef.onOtherPlayerInfoReq>): void {
    R.notifyView(EEvent.Role_101015, body);
  }
}
