import { MsgPushData } from '#app/data/MsgPushData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { SDKUtils } from '#client/native/SDKUtils';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { PlayTimeNotice } from '#enums/playTime';
import type { Reply } from '#formats/messages';

/** Play-time limits for minors and for players without a real name. */
export class RealNameModel extends AModel {
  static register(): void {
    RealNameModel.addProto(ProtoDef.RolePlayTimeResp, ProtoDef.RolePushMessage);
  }

  static RolePlayTimeResp({ isPop, msg }: Reply<ProtoDef.RolePlayTimeResp>): void {
    if (isPop === PlayTimeNotice.RealName) SDKUtils.showRealName();
    else if (isPop === PlayTimeNotice.Logout) LoginMgr.showLogoutTips(msg);
    else R.notifyView(EEvent.Tips, { content: msg, confirmText: '确定', state: 'oneBtn' });
  }

  /** Schedules a local notification for the server. */
  static RolePushMessage(push: Reply<ProtoDef.RolePushMessage>): void {
    MsgPushData.pushResp(push);
  }
}
