import { LoadCtrl } from '#client/LoadCtrl';
import type { AView } from '#core/base/AView';
import { Bootstrap } from '#core/common/Bootstrap';
import { GameMain } from '#core/common/GameMain';
import { alog } from '#core/common/log';
import { L } from '#core/config/L';
import { CSocket } from '#core/net/CSocket';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { stage, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';

const TEXT_NOTE = 1010005;
const TEXT_DISCONNECTED = 9006003;

/** How long the last attempt may take before the player is told. */
const LAST_ATTEMPT_MS = 1000;

/** The longest wait between two attempts after the player was told. */
const LOST_WAIT_MS = 5000;

/** Logout, and reconnecting after a dropped connection. */
export class LoginMgr {
  /** The game is being left: no reconnect may start. */
  static isOffLine = false;
  /** The server accepted a login since the last logout, so a reconnect needs no new one. */
  static isLogged = false;
  /** Attempts since the server last accepted the player, or since the player was told. */
  static reConnectTimes = 0;
  static readonly maxTry = 3;

  /** The player was told that the connection is lost. The attempts go on behind the dialog. */
  private static isLost = false;
  private static lostDialog: AView | null = null;

  static logout(): void {
    ports.guide.netDisconnect();
    LoginMgr.leave();
  }

  static doLogoutGame(): void {
    alog('doLogoutGame');
    LoginMgr.leave();
  }

  private static leave(): void {
    ports.waiting.show(false);
    LoginMgr.isOffLine = true;
    LoginMgr.isLogged = false;
    LoginMgr.stopTrying();
    Bootstrap.logoutGame();
    // The next player's first connection may fail like any other.
    LoginMgr.isOffLine = false;
  }

  /** Shows why the session ends; the button logs out. */
  static showLogoutTips(text = ''): void {
    ports.waiting.show(false);
    ports.guide.netDisconnect();
    LoginMgr.isOffLine = true;
    LoginMgr.stopTrying();
    if (GameMain.isEntered) {
      LoginMgr.showDialog(text);
      return;
    }
    // The common dialog would lie beneath the loading screen.
    GameMain.isHeld = true;
    LoadCtrl.showTips(text, LoginMgr, LoginMgr.doLogoutGame, false);
  }

  private static showDialog(content: string, opened?: (dialog: AView) => void): void {
    GameMain.removeLoading();
    R.notifyView(EEvent.Tips, {
      state: 'oneBtn',
      title: L.getLan(TEXT_NOTE),
      content,
      confirmHandler: LoginMgr.doLogoutGame,
      insists: true,
      opened,
    });
  }

  // --- Reconnecting ------------------------------------------------------------------------

  /** Reconnects after a wait, or at once when the device has a network again. */
  static doTryConnect(): void {
    if (LoginMgr.reConnectTimes > LoginMgr.maxTry) LoginMgr.onLost();
    if (LoginMgr.isOffLine) return;
    if (!LoginMgr.isLost) ports.waiting.show(true, '正在重新连接…');
    stage.on('online', LoginMgr, LoginMgr.onOnline);
    // A restart of the server disconnects all players at once. Random waits keep them from all returning at once.
    const wait = LoginMgr.isLost ? LOST_WAIT_MS * Math.random() : 1000 * (LoginMgr.reConnectTimes + 1);
    timers.once(wait, LoginMgr, LoginMgr.onConnect);
  }

  static onConnect(): void {
    if (CSocket.ins.isConnected()) return;
    if (LoginMgr.reConnectTimes === LoginMgr.maxTry) {
      // A sleeping phone has no network. It is back when the player is.
      if (stage.isHidden) {
        LoginMgr.reConnectTimes = 0;
        stage.once('shown', LoginMgr, LoginMgr.onConnect);
        return;
      }
      timers.once(LAST_ATTEMPT_MS, LoginMgr, LoginMgr.onLost);
    }
    LoginMgr.reConnectTimes++;
    alog(`尝试第${LoginMgr.reConnectTimes}次重连`);
    Bootstrap.onConnectServer();
  }

  private static onOnline(): void {
    if (CSocket.ins.isConnected()) return;
    // The attempts without a network don't count, and the last one may hang.
    LoginMgr.reConnectTimes = 0;
    CSocket.ins.close();
    timers.clearAll(LoginMgr);
    LoginMgr.onConnect();
  }

  /** Tells the player, who may leave or wait: the attempts go on. On the loading screen there is nothing to wait for. */
  private static onLost(): void {
    timers.clear(LoginMgr, LoginMgr.onLost);
    LoginMgr.reConnectTimes = 0;
    if (LoginMgr.isLost) return;
    const text = L.getLan(TEXT_DISCONNECTED);
    if (!GameMain.isEntered) {
      LoginMgr.showLogoutTips(text);
      CSocket.ins.close();
      return;
    }
    LoginMgr.isLost = true;
    ports.waiting.show(false);
    // It would lie above the dialog.
    ports.guide.netDisconnect();
    LoginMgr.showDialog(text, LoginMgr.onLostDialog);
  }

  /** Without a network its scene may load late. */
  private static onLostDialog(dialog: AView): void {
    if (LoginMgr.isLost && !LoginMgr.lostDialog) LoginMgr.lostDialog = dialog;
    else dialog.close();
  }

  /** The server has accepted the login or the reconnect. */
  static onAccepted(): void {
    const wasLost = LoginMgr.isLost;
    LoginMgr.isLogged = true;
    LoginMgr.stopTrying();
    if (!wasLost) return;
    // Until the guide's progress has come: a late tap on the dialog's button must not reach what lies below it.
    ports.guide.limitHandle(true);
    ports.guide.init();
  }

  private static stopTrying(): void {
    timers.clearAll(LoginMgr);
    stage.offAll(LoginMgr);
    LoginMgr.reConnectTimes = 0;
    LoginMgr.isLost = false;
    const dialog = LoginMgr.lostDialog;
    LoginMgr.lostDialog = null;
    dialog?.close();
  }
}
