import { MsgPushData } from '#app/data/MsgPushData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { SDKUtils } from '#client/native/SDKUtils';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** The play-time message that asks for the real name; all others are only notices. */
const REAL_NAME = 1;
const LOGOUT = 3;

/** Play-time limits for minors and for players without a real name. */
export class RealNameModel extends AModel {
  static register(): void {
    RealNameModel.addProto(ProtoDef.RolePlayTimeResp, ProtoDef.RolePushMessage);
  }

  static RolePlayTimeResp({ isPop, msg = '' }: Reply<ProtoDef.RolePlayTimeResp>): void {
    if (isPop === REAL_NAME) SDKUtils.showRealName();
    else if (isPop === LOGOUT) LoginMgr.showLogoutTips(msg);
    else R.notifyView(EEvent.Tips, { content: msg, confirmText: '确定', state: 'oneBtn' });
  }

  /** Schedules a local notification for the server. */
  static RolePushMessage(push: Reply<ProtoDef.RolePushMessage>): void {
    MsgPushData.pushResp(push);
  }
}
