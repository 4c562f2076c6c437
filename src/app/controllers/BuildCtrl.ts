import { DungeonData } from '#app/data/DungeonData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideFinsType } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { BuildingFunction } from '#formats/city';
import { ShopCtrl } from './ShopCtrl';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.BuildOpenView]: EFuncType;
    /** The guide itself goes by the views that open. */
    [EEvent.doFinishGuide]: GuideFinsType;
  }
}

/** Many screens wait for a reply before they open. After this time the menu is restored. */
const OPEN_TIMEOUT_MS = 3000;

/** Opens the city's buildings. */
export class BuildCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.BuildOpenView]: func => this.executeView(func),
    [EEvent.FunTipsView]: this.opens(SkinEnum.FunTipsView, PopEnum.Tips),
  };

  /** Each opens its screen, and returns whether the main menu hides. */
  private readonly buildings: Record<BuildingFunction, () => boolean> & Partial<Record<EFuncType, () => boolean>> = {
    [EFuncType.FZ_FenJie]: this.openFZ_FenJie,
    [EFuncType.FZ_ZhaoHuan]: this.openFZ_ZhaoHuan,
    [EFuncType.FZ_XuKong]: this.openFZ_XuKong,
    [EFuncType.Shop]: this.openShop,
    [EFuncType.XuanShang]: this.openXuanShang,
    [EFuncType.EquipCompose]: this.openEquipCompose,
    [EFuncType.FZ_HeCheng]: this.openFZ_HeCheng,
    [EFuncType.Tower]: this.openTower,
    [EFuncType.JJC]: this.openJJC,
    [EFuncType.YuanZheng]: this.openYuanZheng,
    [EFuncType.Daily]: this.openDaily,
    [EFuncType.Totem]: this.openTotem,
    [EFuncType.Fountain]: this.openFountain,
    [EFuncType.EMengDiGong]: this.openEMengDiGong,
    [EFuncType.SingleMine]: this.openSingleMine,
    [EFuncType.SuperTask]: this.openSuperTask,
    [EFuncType.Dungeon]: this.openDungeon,
    [EFuncType.WorldBoss]: this.openWorldBoss,
  };

  executeView(func: EFuncType): void {
    if (!FuncUtils.FuncOpen(func, true)) return;
    if (this.buildings[func]?.()) this.hideMenu();
  }

  // --- The main menu -----------------------------------------------------------------------

  private hideMenu(): void {
    R.notifyView(EEvent.MenuVisible, false);
    // The city stays in sight until the screen opens, or the menu is back.
    R.app.stage.await(() => Boolean(ViewMgr.view ?? R.app.menu?.visible));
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
    R.notifyView(EEvent.HeroResolveView);
    return true;
  }
  openFZ_ZhaoHuan(): boolean {
    R.notifyView(EEvent.MatrixView);
    R.notifyView(EEvent.doFinishGuide, GuideFinsType.BuildZhaoHuan);
    return true;
  }
  openFZ_XuKong(): boolean {
    R.notifyView(EEvent.XKFZView);
    return true;
  }
  openShop(): boolean {
    ShopCtrl.OpenShop();
    R.notifyView(EEvent.doFinishGuide, GuideFinsType.BuildShop);
    return true;
  }
  openXuanShang(): boolean {
    R.notifyView(EEvent.XSTaskView);
    return true;
  }
  openEquipCompose(): boolean {
    R.notifyView(EEvent.Equip_ComposeMain);
    return true;
  }
  openFZ_HeCheng(): boolean {
    R.notifyView(EEvent.HeroComView, { cardId: 0 });
    return true;
  }
  openTower(): boolean {
    R.notifyView(EEvent.TowerMain);
    return true;
  }
  openJJC(): boolean {
    R.notifyView(EEvent.jjc_main);
    return true;
  }
  openYuanZheng(): boolean {
    R.notifyView(EEvent.EYuanZhengMain);
    return false;
  }
  openDaily(): boolean {
    R.notifyView(EEvent.Daily_Main);
    return true;
  }
  openTotem(): boolean {
    R.notifyView(EEvent.TotemMain, { totemId: 0 });
    return true;
  }
  openFountain(): boolean {
    R.notifyView(EEvent.Fountain_FountainView);
    return true;
  }
  openEMengDiGong(): boolean {
    R.notifyView(EEvent.team_MainView);
    return true;
  }
  openSingleMine(): boolean {
    R.notifyView(EEvent.Mine_MineEnterOpen);
    return true;
  }
  openSuperTask(): boolean {
    R.notifyView(EEvent.SuperMain);
    return true;
  }
  /** While it is closed, its screen shows when it will open. */
  openDungeon(): boolean {
    const isOpen = DungeonData.getOpenEndDiffTime() > 0;
    R.notifyView(isOpen ? EEvent.DungeonOpen : EEvent.DungeonMainView_Open);
    return isOpen;
  }
  openWorldBoss(): boolean {
    R.notifyView(EEvent.WBossMain);
    return false;
  }
}
