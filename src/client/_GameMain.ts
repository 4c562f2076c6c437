import { _R } from '#core/observer/_R';
import { stage } from '#engine';
import { GameConst } from './GameConst';
import { LoadCtrl } from './LoadCtrl';
import { debug } from './log';
import { SDKUtils } from './native/SDKUtils';

/** The core's global `Main`: constructed when its code is loaded, entered when all loading steps are done. */
interface Core {
  onEnter(): void;
}

/** Starts the launcher, and hands the screen over to the game. */
export class _GameMain {
  static _main: Core | null = null;
  /** True from the core's first request to the game server until its logout. */
  static isPlaying = false;

  static startup(): void {
    debug('startup');
    _R.startup(stage);
    _GameMain.onAgainGame();
  }

  static onAgainGame(): void {
    _GameMain.resize();
    stage.on('resize', _GameMain, _GameMain.resize);
    LoadCtrl.showLoading();
    const { isLoggedInByHost } = LoadCtrl;
    // A host may have supplied the account before the screen opened.
    const isKnown = GameConst.uId !== undefined;
    if (isLoggedInByHost) SDKUtils.showLoginFinish();
    if (isKnown || !isLoggedInByHost) LoadCtrl.loginPlatform();
  }

  static onGameBean(): void {
    const { Main } = globalThis as unknown as { Main: new () => Core };
    _GameMain.isPlaying = true;
    _GameMain._main = new Main();
  }

  static onEnter(): void {
    _GameMain._main?.onEnter();
  }

  static resize(): void {
    const { width, height } = stage;
    GameConst.sizeRatio = height / width;
    GameConst.isIphoneX ||= GameConst.sizeRatio > 2;
    debug('适配 ratio', GameConst.sizeRatio, height, width);
    LoadCtrl.view?.onResize();
    _R.notifyView('Resize');
  }
}
