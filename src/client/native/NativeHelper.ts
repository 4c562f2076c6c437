import { bridge, nativeRuntime, type ShellObject } from '#adapter/nativeRuntime';
import type { Handler, Method } from '#engine';
import { GameConst } from '../GameConst';
import { debug } from '../log';
import { _ATools } from '../tools/_ATools';
import { type LoginOptions, type PushTap, SDKUtils } from './SDKUtils';

/** Settings that a shell hands over before the login. */
export interface GameOptions {
  debug?: boolean;
  isHttps?: boolean;
  isProto?: boolean;
  isShowAccount?: boolean;
  isAutoLogin?: boolean;
  platformSign?: string;
  version?: string;
  logoImg?: string;
  ISBN?: string;
  GameWord?: string;
  TecAndNum?: string;
  Copyright?: string;
  Publisher?: string;
  model?: string;
  brand?: string;
  sysver?: string;
}

/** Success of a share or an advertisement is 1. */
export interface CodeResult {
  code: number;
}

const TEXTS = ['logoImg', 'ISBN', 'GameWord', 'TecAndNum', 'Copyright', 'Publisher'] as const;

/** The bridge to a native shell, in both directions. Without a shell every call does nothing. */
export class NativeHelper {
  static get naBridge(): ShellObject | null {
    return bridge.shell;
  }
  private static shareResult: Handler | null = null;

  static init(): void {
    const runtime = nativeRuntime();
    if (!runtime) return;
    const name = runtime.os === 'ios' ? 'JSBridge' : `${GameConst.nativePkgPath}.JSBridge`;
    bridge.shell = runtime.createClass(name);
    NativeHelper.sendCodeInit();
  }

  // --- To the shell ------------------------------------------------------------------------

  static jsCallNative(name: string, argument = ''): void {
    bridge.call(name, argument);
  }
  static jsCallNativeCB(name: string, callback: (answer: string) => void, argument = ''): void {
    bridge.callWithBack(callback, name, argument);
  }

  static sendCodeInit(): void {
    NativeHelper.jsCallNative('codeInit');
  }
  static debugLog(line: string): void {
    NativeHelper.jsCallNative('debugLog', line);
  }
  /** The launcher waits for the shell's log-in options. */
  static showLoginFinish(): void {
    NativeHelper.jsCallNative('showLoginFinish');
  }
  static sendPay(order: object): void {
    NativeHelper.jsCallNative('pay', JSON.stringify(order));
  }
  static copyText(text: string): void {
    NativeHelper.jsCallNative('copyText', text);
  }
  static realName(): void {
    NativeHelper.jsCallNative('realName');
  }
  static switchServer(): void {
    NativeHelper.jsCallNative('switchServer');
  }
  static sendReportInfo(report: object): void {
    NativeHelper.jsCallNative('reportInfo', JSON.stringify(report));
  }
  static registerMsgPush(push: object): void {
    NativeHelper.jsCallNative('registerMsgPush', JSON.stringify(push));
  }
  static nativeBack(): void {
    NativeHelper.jsCallNative('nativeBack');
  }
  /** The shell answers with `onShareResult`. A newer share replaces the one that waits. */
  static sendShareMsg(message: object, callback: Method | null, target: unknown): void {
    NativeHelper.shareResult = callback && _ATools.handler(target, callback);
    NativeHelper.jsCallNative('share', JSON.stringify(message));
  }

  /** From now on the shell decides what the back key does. */
  static setNativeBack(): void {
    nativeRuntime()?.setBackKey?.(NativeHelper.nativeBack);
  }

  // --- From the shell ----------------------------------------------------------------------

  static doLoginOptions(options: LoginOptions): void {
    const { token: _, ...shown } = options;
    debug('doLoginOptions', JSON.stringify(shown));
    SDKUtils.doLoginOptions(options);
  }
  static doLogoutGame(): void {
    SDKUtils.doLogoutGame();
  }
  static realNameSuc(): void {
    SDKUtils.realNameSuc();
  }
  static sdkPush(tap: PushTap): void {
    SDKUtils.sdkPushNotifion(tap);
  }
  static onShareResult(result: CodeResult): void {
    NativeHelper.shareResult?.run(result);
  }

  static initGameOptions(options: GameOptions): void {
    const { debug, isHttps, isProto, isShowAccount, isAutoLogin, platformSign, version } = options;
    GameConst.DEBUG = Boolean(debug ?? GameConst.DEBUG);
    GameConst.isHttps = Boolean(isHttps ?? GameConst.isHttps);
    GameConst.isProto = isProto ?? GameConst.isProto;
    GameConst.isShowAccount = isShowAccount ?? GameConst.isShowAccount;
    GameConst.isAutoLogin = Boolean(isAutoLogin ?? GameConst.isAutoLogin);
    GameConst.platformSign = platformSign ?? GameConst.platformSign;
    GameConst.VERSION = version ?? GameConst.VERSION;
    for (const name of TEXTS) GameConst[name] = options[name] ?? GameConst[name];
    GameConst.showGM = false;
    GameConst.Model = options.model ?? '';
    GameConst.Brand = options.brand ?? '';
    GameConst.Sysver = options.sysver ?? '';
  }
}
