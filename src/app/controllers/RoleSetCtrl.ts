import { TabInfo } from '#app/components/base/TabInfo';
import { RoleSetData } from '#app/data/RoleSetData';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { SpHeadDetailView } from '#app/view/roleSet/SpHeadDetailView';
import { Ctrl } from '#core/Ctrl';
import { L } from '#core/config/L';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RoleBaseView]: Wanted | undefined;
    [EEvent.RoleModifyHeadView]: Wanted | undefined;
    [EEvent.SpHeadDetailView]: ViewData<SpHeadDetailView>;
  }
}

/** A page of a window: its scene, its title and the function that opens it. */
type Page = readonly [skin: SkinEnum, title: number, func: EFuncType];

const ROLE_PAGES: readonly Page[] = [
  [SkinEnum.RoleSetView, 1880005, EFuncType.RoleSet],
  [SkinEnum.RoleFuncView, 1880006, EFuncType.FunSet],
  [SkinEnum.RoleCodeView, 1880048, EFuncType.CodeView],
  [SkinEnum.RolePublicView, 1880007, EFuncType.PublicTips],
  [SkinEnum.RoleFBackView, 1880008, EFuncType.FeedBack],
];
/** Heads and frames share one screen. */
const HEAD_PAGES: readonly Page[] = [
  [SkinEnum.RoleHeadChangeView, 1880009, EFuncType.heroHead],
  [SkinEnum.RoleHeadChangeView, 1880011, EFuncType.HeadBorder],
];

interface Wanted {
  /** The tab to begin with. */
  index?: number;
  funType?: EFuncType;
}

/** Opens the player's own pages, and notices props that bring a head. */
export class RoleSetCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.RoleBaseView]: wanted => this.openRole(wanted),
    [EEvent.RoleRenameView]: this.opens(SkinEnum.RoleRenameView, PopEnum.Tips),
    [EEvent.RoleModifyHeadView]: wanted => this.popPages('RoleModifyHeadView', HEAD_PAGES, wanted),
    [EEvent.SpHeadDetailView]: this.opens(SkinEnum.SpHeadDetailView, PopEnum.Tips),
    [ItemModel.ItemChange]: onItems,
  };

  private openRole(wanted?: Wanted): void {
    if (FuncUtils.FuncOpen(EFuncType.RoleSet, true)) this.popPages('RoleBaseView', ROLE_PAGES, wanted);
  }

  private popPages(name: string, pages: readonly Page[], wanted?: Wanted): void {
    const shown = pages.filter(([, , func]) => FuncUtils.FuncBtnShow(func));
    const tabs = shown.map(([skin, title, func]) => new TabInfo(skin, '', func, L.getLan(title)));
    const index = Math.max(
      0,
      shown.findIndex(([, , func]) => func === wanted?.funType),
    );
    ViewMgr.popView(this.getTabView(name, tabs, wanted, index, TabType.borderTop, PopEnum.Tips));
  }
}

/** Only gains come with a list. */
function onItems(change?: { isAdd?: boolean; list?: { propId: number }[] }): void {
  if (change?.isAdd && change.list?.length) RoleSetData.findSpHeads(change.list);
}
