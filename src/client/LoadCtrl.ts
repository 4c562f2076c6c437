import type { LoginReply, ServerListReply, ServerRecord } from '#formats/platform';
import { _GameMain } from './_GameMain';
import { ClientEnum, GameConst } from './GameConst';
import { isBarred } from './loading/servers';
import { LOADING_STEPS, LoadingEnum } from './loading/steps';
import { Loading } from './loading/view/Loading';
import { debug } from './log';
import { ReportType, SDKUtils } from './native/SDKUtils';
import { DotPlatformUtils, ELoginDotType } from './net/DotPlatformUtils';
import { PlatformUtils } from './net/PlatformUtils';
import { ResMgr } from './ResMgr';
import { ALocalData } from './tools/ALocalData';

/** The way from the loading screen into the game: platform login, server choice, loading steps. */
export class LoadCtrl {
  /** The weights of the steps that are done. */
  static percent = 0;
  /** For each step whether it is done. Empty until the first loading screen. */
  static stepConfs: boolean[] = [];
  /** The player pressed start. */
  static isLoginClick = false;
  /** The account is not the one that logged in last: its login must not be skipped. */
  static isChangeUser = false;
  /** The loading screen is up. */
  static isInLoading = false;
  /** The shell asks for the player's real name. */
  static isWaitRealName = false;
  /** The player has never been on the chosen server. */
  static isNewThere = false;
  /** The last accepted platform login. */
  static serverData: LoginReply | null = null;
  static view: Loading | null = null;

  /** Counts the requests, so that a reply to any but the latest is ignored. */
  private static requests = 0;
  /** The automatic start for a new account runs only once; otherwise a refused game login would loop. */
  private static hasPressedStart = false;

  // --- The loading screen ------------------------------------------------------------------

  static showLoading(): void {
    if (LoadCtrl.view) return;
    LoadCtrl.percent = 0;
    LoadCtrl.stepConfs = [false, false, false, false];
    LoadCtrl.isLoginClick = LoadCtrl.isChangeUser = false;
    LoadCtrl.isInLoading = true;
    SDKUtils.firstEnter = false;
    LoadCtrl.view = Loading.show();
    if (LoadCtrl.serverData) LoadCtrl.view.showServer(LoadCtrl.serverData);
  }

  static removeLoading(): void {
    LoadCtrl.view?.destroy();
    LoadCtrl.view = null;
    LoadCtrl.isInLoading = false;
  }

  /** Returns to the server face. */
  static showServer(reply?: LoginReply | null): void {
    LoadCtrl.isLoginClick = false;
    if (reply) LoadCtrl.serverData = reply;
    if (LoadCtrl.serverData) LoadCtrl.view?.showServer(LoadCtrl.serverData);
  }

  static showTips(message: string, target?: unknown, callback?: () => void, maskClose = true): void {
    LoadCtrl.view?.showTips(message, target, callback, maskClose);
  }

  /** Shows a loading error with a retry button. */
  static showFault(target: unknown, again: () => void, maskClose = false): void {
    LoadCtrl.showTips('网络不给力，请检查网络后重试', target, again, maskClose);
  }

  static doLoading(): void {
    LoadCtrl.view?.doLoading();
  }

  static setProgress(percent: number, tip: string): void {
    LoadCtrl.view?.setProgress(percent, tip);
  }

  // --- Platform login ----------------------------------------------------------------------

  /** The shell or host supplies the account, by `SDKUtils.doLoginOptions`. */
  static get isLoggedInByHost(): boolean {
    return !GameConst.platformHost || GameConst.isNative || GameConst.isClient(ClientEnum.Wx);
  }

  /** Asks the shell or host again, for a player who closed its login. */
  static askHostAgain(): void {
    SDKUtils.showLoginFinish();
    SDKUtils.CallPlatformFun('login');
  }

  /** Logs in at the platform, or continues at once if that is done. */
  static loginPlatform(): void {
    LoadCtrl.isWaitRealName = false;
    if (GameConst.openId && !LoadCtrl.isChangeUser) LoadCtrl.doSelectServer();
    else LoadCtrl.sendLogin();
  }

  /** `then` runs after the reply is handled, on success and on failure. */
  static sendLogin(then?: () => void): void {
    const request = ++LoadCtrl.requests;
    PlatformUtils.userLogin((reply, failed) => {
      if (request === LoadCtrl.requests) LoadCtrl.onCallUserLogin(reply, failed);
      then?.();
    });
  }

  static onCallUserLogin(reply: LoginReply, failed: boolean): void {
    const error = Number(reply.error);
    const accepted = (error === 200 || error === 40001) && reply.server && reply.user;
    if (accepted) {
      LoadCtrl.acceptLogin(reply);
      return;
    }
    LoadCtrl.view?.showAccount();
    // On the server face the player may dismiss the error, and use another account.
    const canStay = LoadCtrl.serverData !== null || GameConst.isShowAccount;
    if (failed || !reply.msg) LoadCtrl.showFault(LoadCtrl, LoadCtrl.loginPlatform, canStay);
    else if (error === 30002) LoadCtrl.showTips(reply.msg, LoadCtrl, LoadCtrl.askRealName, canStay);
    else LoadCtrl.showTips(reply.msg, LoadCtrl, LoadCtrl.loginPlatform, canStay);
  }

  private static acceptLogin(reply: LoginReply): void {
    const goesIn = LoadCtrl.isLoginClick;
    takeLogin(reply);
    LoadCtrl.setServerInfo(reply.server);
    LoadCtrl.isChangeUser = false;
    LoadCtrl.showServer(reply);
    SDKUtils.sendReportInfo(ReportType.PlantformLogin);
    if (LoadCtrl.checkServerIsUpdate(reply.server)) return;
    if (goesIn) LoadCtrl.doSelectServer();
    else if (GameConst.isAutoLogin && GameConst.IsNewAccount && !GameConst.IsTrial) LoadCtrl.pressStart();
    if (Number(reply.error) === 40001) LoadCtrl.showTips(reply.msg);
  }

  private static pressStart(): void {
    if (LoadCtrl.hasPressedStart || !LoadCtrl.view) return;
    LoadCtrl.hasPressedStart = true;
    LoadCtrl.view.onLogin();
  }

  /** A shell or host repeats the login when it reports success; without one, the player does. */
  private static askRealName(): void {
    LoadCtrl.isWaitRealName = true;
    SDKUtils.showRealName();
    LoadCtrl.showTips('完成实名认证后，请点击确定重新登录', SDKUtils, SDKUtils.realNameSuc, false);
  }

  // --- Choice of a server ------------------------------------------------------------------

  /** Selects a server: that of the start button, or one from the list. */
  static loginServer(server: ServerRecord): void {
    if (GameConst.IsNewAccount) DotPlatformUtils.loginDot(ELoginDotType.Dot1200);
    if (LoadCtrl.checkServerIsUpdate(server)) return;
    LoadCtrl.setServerInfo(server);
    LoadCtrl.loginPlatform();
  }

  static setServerInfo(server: ServerRecord): void {
    GameConst.serverName = server.name;
    GameConst.serverIp = server.host ?? '';
    GameConst.serverPort = Number(server.port);
    GameConst.serverId = Number(server.id);
    LoadCtrl.isNewThere = Number(server.last_login_time) <= 0;
    ALocalData.setServerId(GameConst.serverId);
  }

  /** Shows the maintenance notice if the account may not enter the server. Returns whether it did. */
  static checkServerIsUpdate(server: ServerRecord): boolean {
    if (!isBarred(server)) return false;
    LoadCtrl.isLoginClick = false;
    LoadCtrl.view?.showMaintain(server.is_update_msg, server.is_update);
    return true;
  }

  /** Enters the server stored on the device. */
  static doSelectServer(): void {
    const request = ++LoadCtrl.requests;
    if (ALocalData.getServerId() === GameConst.serverId) {
      LoadCtrl.setComplete(LoadingEnum.UserLogin);
      SDKUtils.sendReportInfo(ReportType.ChooseServer);
      return;
    }
    PlatformUtils.getServerList((reply, failed) => {
      if (request === LoadCtrl.requests) LoadCtrl.onCallSelectServer(reply, failed);
    });
  }

  static onCallSelectServer(reply: ServerListReply, failed = false): void {
    if (failed || !Array.isArray(reply.data)) {
      LoadCtrl.showFault(LoadCtrl, LoadCtrl.doSelectServer);
      return;
    }
    const find = (id: number) => reply.data.find(server => Number(server.id) === id);
    // A list that has neither leaves the current server as it is.
    const server = find(ALocalData.getServerId()) ?? find(GameConst.serverId);
    if (server) LoadCtrl.setServerInfo(server);
    SDKUtils.sendReportInfo(ReportType.ChooseServer);
    if (!server || !LoadCtrl.checkServerIsUpdate(server)) LoadCtrl.setComplete(LoadingEnum.UserLogin);
  }

  // --- Loading steps -----------------------------------------------------------------------

  /** Runs the step's follow-up even if it was done before: a refused game login repeats these steps. */
  static setComplete(step: LoadingEnum): void {
    if (!LoadCtrl.stepConfs.length) return;
    debug('setComplete', LoadingEnum[step]);
    const { weight, tip, dots } = LOADING_STEPS[step];
    DotPlatformUtils.loginDot(dots[GameConst.IsNewAccount ? 0 : 1]);
    if (!LoadCtrl.stepConfs[step]) LoadCtrl.percent += weight;
    LoadCtrl.stepConfs[step] = true;
    LoadCtrl.setProgress(LoadCtrl.percent, tip);
    if (step === LoadingEnum.UserLogin) {
      LoadCtrl.doLoading();
      ResMgr.doLoad();
    } else if (step === LoadingEnum.Code) _GameMain.onGameBean();
    if (LoadCtrl.stepConfs.every(done => done)) _GameMain.onEnter();
  }

  /** A step that has to be done again before the game can be entered. */
  static reopen(step: LoadingEnum): void {
    if (LoadCtrl.stepConfs[step]) LoadCtrl.percent -= LOADING_STEPS[step].weight;
    if (LoadCtrl.stepConfs.length) LoadCtrl.stepConfs[step] = false;
  }

  /** Shows the progress of an unfinished step, from 0 to 1. */
  static setCompleteProgress(step: LoadingEnum, fraction: number): void {
    const { weight, tip } = LOADING_STEPS[step];
    LoadCtrl.setProgress(LoadCtrl.percent + Math.floor(fraction * weight), tip);
  }
}

function takeLogin(reply: LoginReply): void {
  GameConst.loginTime = Number(reply.time);
  GameConst.sign = reply.sign;
  GameConst.IsWhite = Boolean(reply.in_white);
  GameConst.openId = reply.user.open_id;
  GameConst.extra = reply.user.extra;
  GameConst.splatform = reply.platform;
  GameConst.channel = reply.channel;
  GameConst.IsTrial = String(reply.reviewing) !== '0';
  GameConst.IsNewAccount = Number(reply.chose_last_login_time) === 0;
}
