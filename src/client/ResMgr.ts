import { downloads, files, http, loadGroup, resources, timers } from '#engine';
import { cityTiles, firstBuildings } from '#formats/city';
import { SCENE_PACK } from '#formats/scene';
import { GameConst } from './GameConst';
import { LoadCtrl } from './LoadCtrl';
import { LoadingEnum } from './loading/steps';
import { _PathMgr } from './tools/_PathMgr';

/** Runs scripts in order and reports whether all of them loaded and have set that global. */
export type ScriptLoader = (list: readonly string[], done: (complete: boolean) => void, global: string) => void;

/** Atlases of the main screen that load in the background, like the buildings in its first view. */
const SOON = ['a__com_main', 'activity/activityIcon', 'itemFrame', 'font/ownPower', 'a__scene'];

/** The global that the views bundle, which loads last, sets when it has run. */
const VIEWS = 'ViewMain';

const TILES = cityTiles();
const LOOK_MS = 100;

/** Loads what the game begins with: its code, and the first resources. */
export class ResMgr {
  /** Set by the page. Native and mini-game builds have loaded their code already. */
  static loadScript: ScriptLoader | null = null;
  /** Set by the page: shows an error before the game has a screen, and offers a reload. */
  static showFault: (() => void) | null = null;
  /** Set by pages and mini-game hosts: says that they are too old to draw the game. */
  static showTooOld: (() => void) | null = null;
  /** Set by the page: called when the start screen is visible. */
  static onScreen: (() => void) | null = null;
  static readonly preloads = [
    _PathMgr.getAtlas('a__common'),
    _PathMgr.getAtlas('a__mainMenu'),
    _PathMgr.getAppSkin('a__main/MainMenu'),
    // Loaded first, so that the city does not appear tile by tile.
    ...TILES,
  ];
  private static isLoadingCode = false;

  /** Prefetches what the game needs after entering, while the network is idle. */
  static loadAhead(): void {
    const owner = {};
    files.loadScenes(SCENE_PACK, owner, () => {}, false);
    loadGroup([...ResMgr.preloads, ...SOON.map(_PathMgr.getAtlas), ...firstBuildings()], owner, {}, false);
  }

  static doLoad(): void {
    ResMgr.doPreLoad();
    // A new player is greeted by the guide as soon as the city appears.
    if (LoadCtrl.isNewThere) loadGroup([_PathMgr.getAtlas('guide')], {}, {});
    ResMgr.doLoadCode();
  }

  /** Scenes load before anything else, because components are built synchronously. */
  static doPreLoad(): void {
    // After a refused game login the first load may still run. It would enter the game a second time.
    resources.withdraw(ResMgr);
    files.loadScenes(SCENE_PACK, ResMgr, loaded => {
      if (loaded) ResMgr.loadPictures();
      else LoadCtrl.showFault(ResMgr, ResMgr.doPreLoad);
    });
  }

  private static loadPictures(): void {
    const left = new Set(ResMgr.preloads);
    const arrived = (address: string) => left.delete(address);
    loadGroup(ResMgr.preloads, ResMgr, { progress: ResMgr.doPreProgress, arrived, done: ResMgr.onPreLoaded });
    timers.loop(LOOK_MS, ResMgr, ResMgr.skipTiles, [left]);
  }

  /**
   * The game begins without city tiles that hang. Until the other steps are done the code may use up the line, and
   * nobody waits for the tiles alone.
   */
  private static skipTiles(left: ReadonlySet<string>): void {
    const isLastStep = LoadCtrl.stepConfs.every((isDone, step) => isDone || step === LoadingEnum.Resource);
    if (!isLastStep || !downloads.isStalled || [...left].some(address => !TILES.includes(address))) return;
    resources.withdraw(ResMgr);
    ResMgr.onPreLoaded();
  }

  static doPreProgress(fraction: number): void {
    LoadCtrl.setCompleteProgress(LoadingEnum.Resource, fraction);
  }
  static onPreLoaded(): void {
    timers.clear(ResMgr, ResMgr.skipTiles);
    LoadCtrl.setComplete(LoadingEnum.Resource);
  }

  static doLoadCode(): void {
    if (ResMgr.hasCode || !ResMgr.loadScript) LoadCtrl.setComplete(LoadingEnum.Code);
    else if (!ResMgr.isLoadingCode) {
      ResMgr.isLoadingCode = true;
      ResMgr.loadScript(GameConst.asynchScripts, ResMgr.onCodeLoaded, VIEWS);
    }
  }

  private static onCodeLoaded(complete: boolean): void {
    ResMgr.isLoadingCode = false;
    if (complete) LoadCtrl.setComplete(LoadingEnum.Code);
    else LoadCtrl.showFault(ResMgr, ResMgr.startAnew);
  }

  /** Loads the page again: the code of its release may be gone. Without a network that would lose the game's screen. */
  private static startAnew(): void {
    const { href } = location;
    http.text({ url: href }, page =>
      page === null ? LoadCtrl.showFault(ResMgr, ResMgr.startAnew) : location.reload(),
    );
  }

  private static get hasCode(): boolean {
    return VIEWS in globalThis;
  }
}
