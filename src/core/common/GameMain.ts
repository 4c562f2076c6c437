import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { SDKUtils } from '#client/native/SDKUtils';
import { clock, isWhole, type Pointer, Skeleton, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { Heartbeat } from '../net/Heartbeat';
import { OpeningRequests } from '../net/OpeningRequests';
import { ports } from '../ports';
import { R } from '../R';
import { PathMgr } from '../utils/PathMgr';
import { SoundUtils } from '../utils/SoundUtils';
import { Bootstrap } from './Bootstrap';
import { alog } from './log';

/** From entering the game until the loading screen is removed and the first requests are sent. */
const ENTRY_DELAY_MS = 1500;
/** The loading screen stays at most this much longer, until the pictures of the first view are there. */
const PICTURES_LIMIT_MS = 5000;
const LOOK_MS = 50;
/** The answers to the first requests bring buttons. The player sees the loading screen until then, or for this time. */
const ANSWERS_LIMIT_MS = 600;

/** The entry into the game, and the way back to the loading screen. */
export class GameMain {
  /** The effect at every click; it survives logouts. */
  static skeleton: Skeleton | null = null;
  static isEntered = false;
  /** True while an error box on the loading screen keeps the game from being entered. */
  static isHeld = false;

  static onGameBean(): void {
    alog('准备好了');
    Bootstrap.onGame();
  }

  /** When every loading step is done. */
  static onEnter(): void {
    if (GameMain.isHeld) return;
    alog('进入游戏');
    GameMain.isEntered = true;
    ports.guide.limitHandle(true);
    R.notifyView(EEvent.MenuInit);
    ports.guide.init();
    SoundUtils.init();
    timers.once(ENTRY_DELAY_MS, GameMain, GameMain.awaitPictures, [clock.now + ENTRY_DELAY_MS + PICTURES_LIMIT_MS]);
    R.app.root.on('click', GameMain, GameMain.onRootClick);
    if (GameMain.skeleton) return;
    GameMain.skeleton = new Skeleton(PathMgr.getDragonbone('com/SceneClick', false));
    R.app.root.addChild(GameMain.skeleton);
  }

  private static onRootClick({ x, y }: Pointer): void {
    GameMain.skeleton?.moveTo(x, y);
    GameMain.skeleton?.play(0, false);
  }

  private static awaitPictures(latest: number): void {
    if (isWhole(R.app.menuLayer) || clock.now >= latest) GameMain.onLaterEnter();
    else timers.once(LOOK_MS, GameMain, GameMain.awaitPictures, [latest]);
  }

  private static onLaterEnter(): void {
    LoadCtrl.removeLoading();
    ports.guide.showGuide();
    OpeningRequests.during(R.app.menu!, ports.features.sendEntryRequests);
    let isAnswered = false;
    Heartbeat.afterAnswers(GameMain, () => {
      isAnswered = true;
    });
    R.app.stage.await(() => isAnswered && isWhole(R.app.menuLayer), ANSWERS_LIMIT_MS);
  }

  /** Removes the loading screen if it still covers the game. */
  static removeLoading(): void {
    if (GameMain.isEntered && LoadCtrl.view) LoadCtrl.removeLoading();
  }

  /** At logout, before the screen is emptied. */
  static leave(): void {
    timers.clear(GameMain, GameMain.awaitPictures);
    GameMain.removeLoading();
    GameMain.isEntered = false;
    GameMain.isHeld = false;
  }

  /** The game is in the foreground again: the music returns to what the player chose. */
  static onShow(): void {
    SoundUtils.musicSwitch = !ports.settings.closeMusic;
  }

  static reloadGame(): void {
    LoadCtrl.showLoading();
    if (GameConst.platform !== 'temp') {
      SDKUtils.askForLogin();
      return;
    }
    LoadCtrl.isChangeUser = true;
    LoadCtrl.loginPlatform();
  }
}
