import { files, loadGroup } from '#engine';
import { cityTiles } from '#formats/city';
import { SCENE_PACK } from '#formats/scene';
import { GameConst } from './GameConst';
import { LoadCtrl } from './LoadCtrl';
import { LoadingEnum } from './loading/steps';
import { _PathMgr } from './tools/_PathMgr';

/** Runs scripts in their order and tells whether all of them came. */
export type ScriptLoader = (list: readonly string[], done: (complete: boolean) => void) => void;

/** Atlases of the main screen for which nobody has to wait. */
const SOON = ['a__com_main', 'a__com_ui', 'activity/activityIcon', 'itemFrame', 'font/ownPower', 'a__scene'];

/** Loads what the game begins with: its code, and the first resources. */
export class ResMgr {
  /** A page brings its own way; native and mini-game builds have loaded their code beforehand. */
  static loadScript: ScriptLoader | null = null;
  /** A page can tell about a fault before the game has a screen; there the way on is to load it again. */
  static showFault: (() => void) | null = null;
  /** Tells a page that the start screen can be seen. */
  static onScreen: (() => void) | null = null;
  static readonly preloads = [
    _PathMgr.getAtlas('a__common'),
    _PathMgr.getAtlas('a__mainMenu'),
    _PathMgr.getAppSkin('a__main/MainMenu'),
    // The city is the first thing seen: it must not come piece by piece.
    ...cityTiles(),
  ];
  private static isLoadingCode = false;

  /** What will be needed once the player goes in, while nothing else is. */
  static loadAhead(): void {
    const owner = {};
    files.loadScenes(SCENE_PACK, owner, () => {}, false);
    loadGroup([...ResMgr.preloads, ...SOON.map(_PathMgr.getAtlas)], owner, {}, false);
  }

  static doLoad(): void {
    ResMgr.doPreLoad();
    ResMgr.doLoadCode();
  }

  /** Components are built inside a call, so all scenes come before anything else. */
  static doPreLoad(): void {
    files.loadScenes(SCENE_PACK, ResMgr, loaded => {
      if (!loaded) LoadCtrl.showFault(ResMgr, ResMgr.doPreLoad);
      else loadGroup(ResMgr.preloads, ResMgr, { progress: ResMgr.doPreProgress, done: ResMgr.onPreLoaded });
    });
  }
  static doPreProgress(fraction: number): void {
    LoadCtrl.setCompleteProgress(LoadingEnum.Resource, fraction);
  }
  static onPreLoaded(): void {
    LoadCtrl.setComplete(LoadingEnum.Resource);
  }

  static doLoadCode(): void {
    if (ResMgr.hasCode || !ResMgr.loadScript) LoadCtrl.setComplete(LoadingEnum.Code);
    else if (!ResMgr.isLoadingCode) {
      ResMgr.isLoadingCode = true;
      ResMgr.loadScript(GameConst.asynchScripts, ResMgr.onCodeLoaded);
    }
  }

  private static onCodeLoaded(complete: boolean): void {
    ResMgr.isLoadingCode = false;
    if (complete && ResMgr.hasCode) LoadCtrl.setComplete(LoadingEnum.Code);
    else LoadCtrl.showFault(ResMgr, ResMgr.doLoadCode);
  }

  /** The views are the last part of the program, and publish this name when they have run. */
  private static get hasCode(): boolean {
    return 'ViewMain' in globalThis;
  }
}
