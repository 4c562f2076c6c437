import { askHost, hostOffers } from '#adapter/hostPlatform';
import { _R } from '#core/observer/_R';
import type { Method } from '#engine';
import { _GameMain } from '../_GameMain';
import { EEvent } from '../EEvent';
import { GameConst } from '../GameConst';
import { LoadCtrl } from '../LoadCtrl';
import { debug } from '../log';
import { ALocalData } from '../tools/ALocalData';
import { NativeHelper } from './NativeHelper';

/** What a report to shell and host is about. */
export enum ReportType {
  ChooseServer = 1,
  Login = 2,
  CreateRole = 3,
  RoleUpgrade = 4,
  OutGame = 5,
  PlantformLogin = 6,
}

/** Which reward a rewarded advertisement pays for. */
export enum AdType {
  LevelUp = 1,
  BuyGold = 2,
  Home = 3,
}

/** The account, as a shell or host supplies it. */
export interface LoginOptions {
  uid: string;
  token: string;
  platformHost?: string;
  version?: string;
  device_type?: number;
  platformOther?: Record<string, unknown>;
  configUrl?: string;
  platform?: string;
  configFile?: string;
  MacId?: string;
  idfa?: string;
  channel?: string;
  os?: string;
}

/** The target of a tapped push notification. */
export interface PushTap {
  jumpId?: number;
  funId?: number;
}

/**
 * Requests to the host. Each goes to the native shell and to the host's `platform` object; a build may have either,
 * both or none.
 */
export class SDKUtils {
  /** True until the first loading screen shows. */
  static firstEnter = true;
  /** The host was asked for a login, and has not answered yet. */
  private static isAsked = false;

  /** Whether a shell or host takes payments. */
  static canPay(): boolean {
    return GameConst.isNative || hostOffers('pay');
  }
  static sendPay(order: object): void {
    NativeHelper.sendPay(order);
    askHost('pay', order);
  }
  static copyText(text: string): void {
    NativeHelper.copyText(text);
    askHost('copyText', text);
  }
  static showRealName(): void {
    NativeHelper.realName();
    askHost('realName');
  }
  static switchServer(): void {
    NativeHelper.switchServer();
    askHost('switchServer');
  }
  static showLoginFinish(): void {
    NativeHelper.showLoginFinish();
  }
  /** After a logout. The host answers by `doLoginOptions`; a shell does so without being asked. */
  static askForLogin(): void {
    SDKUtils.isAsked = hostOffers('login');
    SDKUtils.CallPlatformFun('login');
  }
  static registerMsgPush(push: object): void {
    NativeHelper.registerMsgPush(push);
  }
  static openVideoAd(adType: AdType, callback: Method, target: unknown): void {
    askHost('openVideoAd', callback, target, adType);
  }
  static sendShareMsg(message: object, callback: Method | null, target: unknown): void {
    askHost('doShareMsg', message, callback, target);
    NativeHelper.sendShareMsg(message, callback, target);
  }

  static sendReportInfo(type: ReportType, record: object = SDKUtils.defReportInfo()): void {
    const report = { ...record, reportType: type };
    askHost('sendReportInfo', report);
    NativeHelper.sendReportInfo(report);
  }
  static defReportInfo(): object {
    const { serverId, serverName, IsNewAccount, openId } = GameConst;
    return { server_id: serverId, server_name: serverName, isNewAccount: IsNewAccount ? 1 : 0, openId };
  }

  static hasPlatformFun(name: string): boolean {
    return hostOffers(name);
  }
  static CallPlatformFun(name: string, argument?: unknown): void {
    askHost(name, argument);
  }
  static CallPlatformFunCB(name: string, a?: unknown, b?: unknown, c?: unknown): void {
    askHost(name, a, b, c);
  }

  // --- From shell and host -----------------------------------------------------------------

  /** May be called at any time. During play it is an account switch, and logs the current player out. */
  static doLoginOptions(options: LoginOptions): void {
    if (!options.uid) debug('！！！！sdk-ui为空，如果不是测试包，有问题需要修改！！！！！');
    const stored = ALocalData.getOpenId();
    const uid = options.uid || stored || String(ALocalData.getRandomId());
    const isAwaited = SDKUtils.isAsked && uid === GameConst.uId;
    SDKUtils.isAsked = false;
    ALocalData.setOpenId(uid);
    GameConst.uId = uid;
    GameConst.token = options.token;
    takeOptions(options);
    LoadCtrl.isChangeUser = true;
    if (_GameMain.isPlaying) {
      // The player was faster than the host, and is in the game already.
      if (isAwaited) return;
      _R.notifyView('sdkToLogout');
      // Logging out asks a host for the next login, but a shell has just supplied it.
      if (!GameConst.isNative || GameConst.platform === 'temp') return;
    }
    if (SDKUtils.firstEnter) return;
    debug('开始调用登录界面2:', stored, uid);
    LoadCtrl.loginPlatform();
  }

  static doLogoutGame(): void {
    if (_GameMain.isPlaying) _R.notifyView('sdkToLogout');
    else if (LoadCtrl.serverData) LoadCtrl.showServer(LoadCtrl.serverData);
  }

  static realNameSuc(): void {
    if (LoadCtrl.isWaitRealName) LoadCtrl.loginPlatform();
  }

  static sdkPushNotifion(tap: PushTap): void {
    if (!LoadCtrl.isInLoading) _R.notifyView('sdkPushNotifion', tap);
  }

  static shareCtrl(on: boolean): void {
    GameConst._isShare = on;
    _R.notifyView(EEvent.ShareUpdateShow);
  }
  static payCtrl(on: boolean): void {
    GameConst._isPay = on;
    _R.notifyView(EEvent.PayUpdateShow);
  }
}

/** Omitted options keep their values, except the device's properties. */
function takeOptions(options: LoginOptions): void {
  GameConst.platformHost = options.platformHost ?? GameConst.platformHost;
  GameConst.VERSION = options.version ?? GameConst.VERSION;
  GameConst.device_type = options.device_type ?? GameConst.device_type;
  GameConst.platformOther = options.platformOther ?? GameConst.platformOther;
  GameConst.configUrl = options.configUrl ?? GameConst.configUrl;
  GameConst.configFile = options.configFile ?? GameConst.configFile;
  if (options.platform) GameConst.platform = GameConst.splatform = options.platform;
  GameConst.MacId = options.MacId ?? '';
  GameConst.idfa = options.idfa ?? '';
  GameConst.channel = options.channel ?? '';
  GameConst.os = options.os ?? '';
}
