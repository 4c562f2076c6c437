import { ShopModel } from '#app/model/ShopModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { GoodsRecord } from '#app/view/shop/goods';
import type { ShopMainView, ShopOpening } from '#app/view/shop/ShopMainView';
import { Ctrl } from '#core/Ctrl';
import { sayError } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';

interface ShopRequest {
  /** Not read: the window needs every shop. */
  type?: number;
  funType?: EFuncType;
  tabIndex?: number;
}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShopUpgradeView]: { typeId: number };
    [EEvent.ShopMain]: ShopRequest | undefined;
    [EEvent.ShopBuyTips]: GoodsRecord;
  }
}

/** Loads all shops, then opens their window. */
export class ShopCtrl extends Ctrl {
  /** The window that is to open with the next reply. */
  private opening: ShopOpening | null = null;

  protected override readonly routes: Reactions = {
    [EEvent.ShopMain]: request => this.load(request ?? {}),
    [EEvent.ShopDataReqSucc]: () => this.show(),
    [EEvent.ShopUpgradeView]: this.opens(SkinEnum.ShopUpgrade, PopEnum.Tips),
    [EEvent.ShopBuyTips]: this.opens(SkinEnum.ShopBuyTips, PopEnum.Tips),
  };

  /** Opens the shop of a function, or says why it is locked. */
  static OpenShop(funType: EFuncType = EFuncType.SuperShop): void {
    if (FuncUtils.FuncOpen(funType, true)) R.notifyView(EEvent.ShopMain, { type: 0, funType });
  }

  private load({ funType = EFuncType.SuperShop, tabIndex = 0 }: ShopRequest): void {
    if (ViewMgr.isHaveView('ShopMainView')) {
      sayError('商店已打开，不能再创建');
      this.showAgain({ funId: funType, tabIndex });
      return;
    }
    this.opening = { funId: funType, tabIndex };
    ShopModel.ShopDataReq();
    SoundUtils.isPlayBtnSound = false;
  }

  /** The open window may be covered by a screen that has a shop button of its own. */
  private showAgain(opening: ShopOpening): void {
    const open = ViewMgr.openViews.find(view => view.$viewName === 'ShopMainView') as ShopMainView;
    open.showShop(opening);
    ViewMgr.setViewTop(open);
  }

  /** An open window asks again by itself. The reply may come when the player has closed it. */
  private show(): void {
    if (this.opening) this.popView(SkinEnum.ShopMain, this.opening, PopEnum.Full, SoundIds.Sound_2014);
    this.opening = null;
  }
}
