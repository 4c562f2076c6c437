import { LoadCtrl } from '#client/LoadCtrl';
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

/** Logout, and reconnecting after a dropped connection. */
export class LoginMgr {
  /** The game is being left: no reconnect may start. */
  static isOffLine = false;
  /** The server accepted a login since the last logout, so a reconnect needs no new one. */
  static isLogged = false;
  static reConnectTimes = 0;
  static readonly maxTry = 3;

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
    LoginMgr.reConnectTimes = 0;
    timers.clearAll(LoginMgr);
    stage.offAll(LoginMgr);
    Bootstrap.logoutGame();
    // The next player's first connection may fail like any other.
    LoginMgr.isOffLine = false;
  }

  /** Shows why the session ends; the button logs out. */
  static showLogoutTips(text = ''): void {
    ports.waiting.show(false);
    ports.guide.netDisconnect();
    LoginMgr.isOffLine = true;
    if (!GameMain.isEntered) {
      // The common dialog would lie beneath the loading screen.
      GameMain.isHeld = true;
      LoadCtrl.showTips(text, LoginMgr, LoginMgr.doLogoutGame, false);
      return;
    }
    GameMain.removeLoading();
    R.notifyView(EEvent.Tips, {
      state: 'oneBtn',
      title: L.getLan(TEXT_NOTE),
      content: text,
      confirmHandler: LoginMgr.doLogoutGame,
      insists: true,
    });
  }

  /** Reconnects with a growing delay. The first message from the server hides the spinner. */
  static doTryConnect(): void {
    ports.waiting.show(true, '正在重新连接…');
    timers.once(1000 * (LoginMgr.reConnectTimes + 1), LoginMgr, LoginMgr.onConnect);
  }

  static onConnect(): void {
    if (CSocket.ins.isConnected()) {
      LoginMgr.reConnectTimes = 0;
      return;
    }
    LoginMgr.reConnectTimes++;
    alog(`尝试第${LoginMgr.reConnectTimes}次重连`);
    if (LoginMgr.reConnectTimes <= LoginMgr.maxTry) {
      Bootstrap.onConnectServer();
      return;
    }
    LoginMgr.reConnectTimes = 0;
    // A sleeping phone has no network. It is back when the player is.
    if (stage.isHidden) stage.once('shown', LoginMgr, LoginMgr.onConnect);
    else LoginMgr.showLogoutTips(L.getLan(TEXT_DISCONNECTED));
  }
}
