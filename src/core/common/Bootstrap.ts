import { _GameMain } from '#client/_GameMain';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { LoadingEnum } from '#client/loading/steps';
import { EEvent } from '#enums/event/EEvent';
import { ConfigBuilder } from '../config/ConfigBuilder';
import { L } from '../config/L';
import { CSocket } from '../net/CSocket';
import { ParseFactory } from '../net/parse/ParseFactory';
import { ParseEunm } from '../net/parse/Reader';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { ports } from '../ports';
import { R } from '../R';
import { ViewMgr } from '../view/ViewMgr';
import { GameMain } from './GameMain';
import { alog } from './log';

/** Starts the game behind the loading screen, and shuts it down at logout. */
export class Bootstrap {
  private static m_bIsInit = false;
  private static m_pLoadCnfEnd = false;
  private static m_pLoadLanEnd = false;
  private static m_pLoadProtoEnd = false;
  /** Counts the starts, so that a load that finishes after a restart does not connect. */
  private static run = 0;

  /** At every game login. */
  static onGame(): void {
    if (!Bootstrap.m_bIsInit) {
      Bootstrap.autoRegisterBean();
      Bootstrap.m_bIsInit = true;
    }
    Bootstrap.onSocketConnect();
  }

  static autoRegisterBean(): void {
    ports.redPoints.init();
    ServiceBuilder.register();
    ports.features.register();
  }

  /** Loads tables, texts and the message codec in parallel. */
  static onSocketConnect(): void {
    const run = ++Bootstrap.run;
    const current = (next: () => void) => () => {
      if (run === Bootstrap.run) next.call(Bootstrap);
    };
    ConfigBuilder.ins.loadConfig(current(Bootstrap.onLoadCnf), Bootstrap, current(Bootstrap.onLoadFailed));
    L.ins.loadConfig(current(Bootstrap.onLoadLand), Bootstrap, current(Bootstrap.onLoadFailed));
    if (Bootstrap.m_pLoadProtoEnd) return;
    const json = !GameConst.isProto || GameConst.isClient(GameConst.ClientEnum.Wx);
    const kind = json ? ParseEunm.PARSE_JSON : ParseEunm.PARSE_PROTOBUF;
    ParseFactory.createReader(kind, Bootstrap, current(Bootstrap.onLoadProto), current(Bootstrap.onLoadFailed));
  }

  static onLoadCnf(): void {
    Bootstrap.m_pLoadCnfEnd = true;
    Bootstrap.onConnectServer();
  }

  static onLoadLand(): void {
    Bootstrap.m_pLoadLanEnd = true;
    Bootstrap.onConnectServer();
  }

  static onLoadProto(): void {
    Bootstrap.m_pLoadProtoEnd = true;
    Bootstrap.onConnectServer();
  }

  /** Without tables, texts or the message schema there is no game: the player may try again. */
  private static onLoadFailed(): void {
    LoadCtrl.showTips('游戏数据加载失败，请检查网络后重试', Bootstrap, Bootstrap.onSocketConnect, false);
  }

  /** Connects once everything is loaded. Also used for each reconnect. */
  static onConnectServer(): void {
    if (!Bootstrap.m_pLoadCnfEnd || !Bootstrap.m_pLoadLanEnd || !Bootstrap.m_pLoadProtoEnd) return;
    alog('连接socket');
    CSocket.ins.setConnectInfo(GameConst.serverIp, GameConst.serverPort);
    CSocket.ins.connect();
  }

  // --- Logout ------------------------------------------------------------------------------

  /** Every caller has marked the game as left, so the closed connection starts no reconnect. */
  static logoutGame(): void {
    Bootstrap.run++;
    _GameMain.isPlaying = false;
    CSocket.ins.close();
    Bootstrap.removeAll();
    Bootstrap.clearData();
    R.notifyView(EEvent.Logout);
    GameMain.reloadGame();
  }

  private static removeAll(): void {
    ViewMgr.close(true);
    GameMain.leave();
    if (LoadCtrl.view) {
      LoadCtrl.showServer(LoadCtrl.serverData);
      return;
    }
    R.app.menu?.destroy();
    R.app.menu = null;
    R.app.removeAll();
  }

  private static clearData(): void {
    Bootstrap.m_pLoadCnfEnd = false;
    Bootstrap.m_pLoadLanEnd = false;
    LoadCtrl.reopen(LoadingEnum.Socket);
    LoadCtrl.isLoginClick = false;
    GameConst.openId = null;
    ports.features.clear();
  }
}
