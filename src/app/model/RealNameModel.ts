import { MsgPushData } from '#app/data/MsgPushData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { SDKUtils } from '#client/native/SDKUtils';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** What a play-time message asks for; any other number only tells something. */
const REAL_NAME = 1;
const LOGOUT = 3;

/** Minors play for a limited time, and whoever gave no name may be one. */
export class RealNameModel extends AModel {
  static register(): void {
    RealNameModel.addProto(ProtoDef.RolePlayTimeResp, ProtoDef.RolePushMessage);
  }

  static RolePlayTimeResp({ isPop, msg = '' }: Reply<ProtoDef.RolePlayTimeResp>): void {
    if (isPop === REAL_NAME) SDKUtils.showRealName();
    else if (isPop === LOGOUT) LoginMgr.showLogoutTips(msg);
    else R.notifyView(EEvent.Tips, { content: msg, confirmText: '确定', state: 'oneBtn' });
  }

  /** The server lets the device tell something. */
  static RolePushMessage(push: Reply<ProtoDef.RolePushMessage>): void {
    MsgPushData.pushResp(push);
  }
}
