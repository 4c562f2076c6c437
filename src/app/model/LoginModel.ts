import { MsgTips } from '#app/components/pop/MsgTips';
import { ActivityRedPoint } from '#app/data/ActivityRedPoint';
import { RoleData } from '#app/data/RoleData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { ServerMgr } from '#app/manager/ServerMgr';
import { AdvModel } from '#app/model/AdvModel';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { LoadingEnum } from '#client/loading/steps';
import { ReportType, SDKUtils } from '#client/native/SDKUtils';
import { AModel } from '#core/base/Model';
import { alog, sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { type NoReplyReason, RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { timeouts, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Reply } from '#formats/messages';

const TEXT_DISCONNECTED = 9006003;

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SocketClose]: string;
  }
}

type LoginReply = Reply<ProtoDef.onLogin>;

const ACCEPTED = 1;
const BANNED = 3;
const RESULTS: Record<number, string> = {
  1: '登录成功',
  2: '角色不存在',
  3: '角色被封号',
  4: '平台校验失败',
};
const LOGIN_TIMEOUT_MS = 30_000;

/** Connection events, the game login, and the general error and success messages. */
export class LoginModel extends AModel {
  static register(): void {
    LoginModel.addProto(
      ProtoDef.onConnectedLogin,
      ProtoDef.onConnectedClose,
      ProtoDef.onConnectedError,
      ProtoDef.onOffline,
      ProtoDef.onLogin,
      ProtoDef.onHeartbeat,
      ProtoDef.onErrorResq,
      ProtoDef.onSuccessResq,
      ProtoDef.onGMSuccessResp_100003,
      ProtoDef.onTryLine,
    );
    RequestGuard.onNoReply = LoginModel.onNoReply;
  }

  // --- Connection --------------------------------------------------------------------------

  static onConnectedLogin(): void {
    alog('onConnectedLogin');
    if (LoginMgr.isLogged && !LoginMgr.isOffLine && RoleData.rid) LoginModel.tryConnect();
    else LoginModel.login();
  }

  static onConnectedClose(): void {
    sayError('onConnectedClose', LoginMgr.isOffLine);
    LoginModel.dropped();
    R.notifyView(EEvent.SocketClose, 'SocketClose');
  }

  static onConnectedError(): void {
    sayError('onConnectedError');
    LoginModel.dropped();
  }

  private static dropped(): void {
    timeouts.clear(LoginModel, LoginModel.onNoAnswer);
    ScreenUpdate.end();
    if (!LoginMgr.isOffLine) LoginMgr.doTryConnect();
  }

  // --- Login -------------------------------------------------------------------------------

  /** Counts the enter requests; after each, the server resends all state. */
  static entries = 0;
  /** An accepted login that waits for the player's role. Some servers send the role after the reply. */
  private static accepted: LoginReply | null = null;

  static login(): void {
    LoginMgr.isOffLine = false;
    LoginModel.accepted = null;
    LoginModel.entries++;
    LoginModel.sendMsg(ProtoDef.onLogin, {
      sign: GameConst.sign,
      time: GameConst.loginTime,
      openId: GameConst.openId ?? '',
      login_type: GameConst.login_type,
      channel: GameConst.channel,
      deviceType: GameConst.deviceType(),
      serverId: Number(GameConst.serverId),
      clientPlatform: GameConst.platform,
    });
    timeouts.once(LOGIN_TIMEOUT_MS, LoginModel, LoginModel.onNoAnswer);
  }

  private static onNoAnswer(): void {
    LoginMgr.showLogoutTips(L.getLan(TEXT_DISCONNECTED));
  }

  static tryConnect(): void {
    alog('发送重连消息');
    LoginModel.entries++;
    // The server resends all state before it answers.
    ScreenUpdate.begin();
    LoginModel.sendMsg(ProtoDef.onTryLine, { rid: RoleData.rid });
  }

  /** The server may have refused what the screen should not have offered, or done what it shows as undone. */
  private static onNoReply(reason: NoReplyReason): void {
    if (reason === 'refused') ports.guide.onRefused();
    // Once, also if a refusal ends several waits. After a lost connection, the reconnect does it.
    if (reason !== 'disconnected') timers.frameOnce(1, ScreenUpdate, ScreenUpdate.ofScreens);
  }

  /** Play goes on. */
  static onTryLine(): void {
    LoginMgr.onAccepted();
    if (RequestGuard.waiting.length) MsgTips.tipsInfo('连接已恢复，刚才的操作可能已经生效');
    ScreenUpdate.start();
    AdvModel.claimUnsent();
  }

  static onLogin(reply: Reply<ProtoDef.onLogin>): void {
    alog('onLogin', reply);
    TimeUtils.sync(reply.serverTime);
    if (reply.result !== ACCEPTED) LoginModel.onRefused(reply);
    else if (RoleData.rid) LoginModel.enter(reply);
    else LoginModel.accepted = reply;
  }

  /** The player's role has arrived, for the first time since the login. */
  static onRole(): void {
    if (LoginModel.accepted) LoginModel.enter(LoginModel.accepted);
  }

  private static enter({ newRole }: LoginReply): void {
    timeouts.clear(LoginModel, LoginModel.onNoAnswer);
    LoginModel.accepted = null;
    LoginMgr.onAccepted();
    RequestGuard.onCaughtUp();
    RoleData.isNewRole = newRole === 0;
    ServerMgr.startHeartbeat();
    ServerMgr.startZeroResetTimer();
    ActivityRedPoint.setActRedPointFlog();
    LoadCtrl.setComplete(LoadingEnum.Socket);
    if (RoleData.isNewRole) SDKUtils.sendReportInfo(ReportType.CreateRole, RoleData.getReport());
    RoleData.initCurLoginTime();
    AdvModel.claimUnsent();
  }

  private static onRefused({ result, forbidTime = 0, remark = '' }: LoginReply): void {
    timeouts.clear(LoginModel, LoginModel.onNoAnswer);
    sayError(RESULTS[result] ?? result);
    LoginMgr.logout();
    LoadCtrl.showServer(LoadCtrl.serverData);
    if (result !== BANNED || TimeUtils.ServerTime > forbidTime * 1000) return;
    const end = TimeUtils.dateFormat('yyyyMMdd-hh:mm:ss', forbidTime);
    LoadCtrl.showTips(`${remark}封禁时间：\n${end}\n如有疑问，请联系客服解决`);
  }

  static onHeartbeat({ time }: Reply<ProtoDef.onHeartbeat>): void {
    if (!time) return;
    TimeUtils.sync(time);
    ServerMgr.correctMidnight();
    alog('onHeartbeat', TimeUtils.getServerTime(), TimeUtils.getServerTimeYmd2());
  }

  static onOffline({ action }: Reply<ProtoDef.onOffline>): void {
    sayError('onOffline');
    LoginMgr.showLogoutTips(L.getLan({ 1: 9006001, 2: 9006002 }[action] ?? 9006003));
  }

  // --- What any request may be answered with -----------------------------------------------

  static onErrorResq({ error }: Reply<ProtoDef.onErrorResq>): void {
    const row = C.ErrorCodeCfg[error];
    if (!row || ScreenUpdate.isRepeating) return;
    SoundUtils.play(SoundIds.Sound_1005);
    MsgTips.tipsError2Tag(row.language);
  }

  /** A bare success runs the request's own handler, with an empty body. */
  static onSuccessResq({ protocal }: Reply<ProtoDef.onSuccessResq>): void {
    if (protocal === ProtoDef.HeroPutSkillReq) R.notifyView(HeroNav.putSkillSucc);
    else if (protocal === ProtoDef.HeroToggleLockReq) R.notifyView(HeroNav.ToggleLockSucc);
    else ServiceBuilder.notifyModel(protocal);
  }

  static onGMSuccessResp_100003({ gmCmd }: Reply<ProtoDef.onGMSuccessResp_100003>): void {
    if (gmCmd !== 'arenaState1' && gmCmd !== 'arenaResetData1') return;
    MsgTips.tipsInfo('竞技场状态设置OK');
    R.notifyView(EEvent.jjc_cross_gm);
  }
}
