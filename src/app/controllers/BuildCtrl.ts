import { DungeonData } from '#app/data/DungeonData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { openView } from '#app/utils/openView';
import { Ctrl, type Routes } from '#core/Ctrl';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideFinsType } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { ShopCtrl } from './ShopCtrl';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.BuildOpenView]: EFuncType;
  }
}

/** Many screens wait for a reply before they open. After this time the menu is restored. */
const OPEN_TIMEOUT_MS = 3000;

/**
 * Opens the city's buildings. Each has a method named "open" plus its function, which returns whether the main menu
 * hides.
 */
export class BuildCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.BuildOpenView]: func => this.executeView(func),
    [EEvent.FunTipsView]: this.opens(SkinEnum.FunTipsView, PopEnum.Tips),
  };

  executeView(func: EFuncType): void {
    if (!FuncUtils.FuncOpen(func, true)) return;
    const open = this[`open${EFuncType[func]}` as 'openFZ_FenJie'];
    if (typeof open === 'function' && open.call(this)) this.hideMenu();
  }

  // --- The main menu -----------------------------------------------------------------------

  private hideMenu(): void {
    R.notifyView(EEvent.MenuVisible, false);
    timers.loop(OPEN_TIMEOUT_MS, this, this.checkMenu);
    ServiceBuilder.registerProxy(ProtoDef.onErrorResq, this.checkMenu, this);
  }

  /** Restores the menu if no screen opened, as after a refused or lost request. */
  private checkMenu(): void {
    if (!ViewMgr.view && !ViewMgr.isNoPopView) return;
    timers.clear(this, this.checkMenu);
    ServiceBuilder.removeProxy(this);
    if (!ViewMgr.view) R.notifyView(EEvent.MenuVisible, true);
  }

  // --- Buildings ---------------------------------------------------------------------------

  openFZ_FenJie(): boolean {
    return openView(EEvent.HeroResolveView);
  }
  openFZ_ZhaoHuan(): boolean {
    const opened = openView(EEvent.MatrixView);
    if (opened) R.notifyView(EEvent.doFinishGuide, GuideFinsType.BuildZhaoHuan);
    return opened;
  }
  openFZ_XuKong(): boolean {
    return openView(EEvent.XKFZView);
  }
  openShop(): boolean {
    ShopCtrl.OpenShop();
    R.notifyView(EEvent.doFinishGuide, GuideFinsType.BuildShop);
    return true;
  }
  openXuanShang(): boolean {
    return openView(EEvent.XSTaskView);
  }
  openEquipCompose(): boolean {
    return openView(EEvent.Equip_ComposeMain);
  }
  openFZ_HeCheng(): boolean {
    return openView(EEvent.HeroComView, { cardId: 0 });
  }
  openTower(): boolean {
    return openView(EEvent.TowerMain);
  }
  openJJC(): boolean {
    return openView(EEvent.jjc_main);
  }
  openYuanZheng(): boolean {
    openView(EEvent.EYuanZhengMain);
    return false;
  }
  openDaily(): boolean {
    return openView(EEvent.Daily_Main);
  }
  openTotem(): boolean {
    return openView(EEvent.TotemMain, { totemId: 0 });
  }
  openFountain(): boolean {
    return openView(EEvent.Fountain_FountainView);
  }
  openEMengDiGong(): boolean {
    return openView(EEvent.team_MainView);
  }
  openSingleMine(): boolean {
    return FuncUtils.FuncOpen(EFuncType.SingleMine, true) && openView(EEvent.Mine_MineEnterOpen);
  }
  openSuperTask(): boolean {
    return openView(EEvent.SuperMain);
  }
  /** While it is closed, its screen shows when it will open. */
  openDungeon(): boolean {
    if (DungeonData.getOpenEndDiffTime() > 0) return openView(EEvent.DungeonOpen);
    openView(EEvent.DungeonMainView_Open);
    return false;
  }
  openWorldBoss(): boolean {
    openView(EEvent.WBossMain);
    return false;
  }
}
