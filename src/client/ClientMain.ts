import { miniGame } from '#adapter/miniGame';
import { WxUtils } from '#adapter/WxUtils';
import { addresses, downloads, files, pictures, timers } from '#engine';
import { screen } from '#engine/host/screen';
import type { PictureTable, VersionTable } from '#formats/atlas';
import { LAUNCH_PACK } from '#formats/scene';
import { _GameMain } from './_GameMain';
import { CacheMgr } from './CacheMgr';
import { GameConst } from './GameConst';
import { sayError } from './log';
import { NativeHelper } from './native/NativeHelper';
import { DotPlatformUtils, ELoginDotType } from './net/DotPlatformUtils';
import { ResMgr } from './ResMgr';
import { StatPanel } from './StatPanel';

/** Opens the stage and loads the version and picture tables, which every other load needs. */
export class ClientMain {
  /** The screen opens while the tables load. False when no renderer is available. */
  private readonly hasScreen: Promise<boolean>;

  constructor() {
    this.initParams();
    NativeHelper.init();
    CacheMgr.setWriteSpan(100);
    this.hasScreen = screen.open().then(
      () => true,
      reason => {
        sayError('no screen', reason);
        ResMgr.showTooOld?.();
        return false;
      },
    );
    // A native shell's loader runs on first, and sets the release.
    Promise.resolve().then(() => this.loadVersions());
  }

  private initParams(): void {
    const host = miniGame();
    if (host) {
      WxUtils.init();
      host.autoCache = false;
      addresses.packaged = ['version.json', 'fileconfig.json', 'a_launch'];
      addresses.base = GameConst.RES_SERVER_CNF;
      downloads.retryDelay = 150;
      // A file comes in one piece there, without any sign of progress. Hosts give it up after the same time.
      downloads.timeoutMs = 60_000;
    }
    DotPlatformUtils.loginDot(ELoginDotType.Dot1000);
  }

  private loadVersions(): void {
    this.loadTable<VersionTable>(GameConst.versionTable, this.loadVersions, this.onVersionLoaded);
  }

  onVersionLoaded(versions: VersionTable): void {
    addresses.useVersions(versions);
    CacheMgr.initMd5PathMap();
    this.loadPictureTable();
  }

  private loadPictureTable(): void {
    this.loadTable<PictureTable>('fileconfig.json', this.loadPictureTable, this.onConfigLoaded);
  }

  onConfigLoaded(table: PictureTable): void {
    pictures.useTable(table);
    this.loadScenes();
  }

  private loadScenes(): void {
    files.loadScenes(LAUNCH_PACK, this, loaded => (loaded ? this.start() : this.fail(this.loadScenes)));
  }

  private async start(): Promise<void> {
    if (!(await this.hasScreen)) return;
    _GameMain.startup();
    if (/[?&]debug=true(&|$)/.test(globalThis.location?.search ?? '')) StatPanel.show(true);
  }

  private loadTable<T extends object>(name: string, again: () => void, done: (table: T) => void): void {
    files.loadJson<T>(name, this, table => (table ? done.call(this, table) : this.fail(again)));
  }

  /** There is no screen yet for an error. A page shows its own; other hosts keep retrying. */
  private fail(again: () => void): void {
    if (ResMgr.showFault) ResMgr.showFault();
    else timers.once(3000, this, again);
  }
}
