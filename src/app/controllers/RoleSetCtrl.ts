import { TabInfo } from '#app/components/base/TabInfo';
import { L } from '#app/config/L';
import { RoleSetData } from '#app/data/RoleSetData';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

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
  private readonly commands: Record<string, (body: never) => void> = {
    [EEvent.RoleBaseView]: (wanted?: Wanted) => this.openRole(wanted),
    [EEvent.RoleRenameView]: (data: unknown) => this.popTips(SkinEnum.RoleRenameView, data),
    [EEvent.RoleModifyHeadView]: (wanted?: Wanted) => this.popPages('RoleModifyHeadView', HEAD_PAGES, wanted),
    [EEvent.SpHeadDetailView]: (data: unknown) => this.popTips(SkinEnum.SpHeadDetailView, data),
    [ItemModel.ItemChange]: onItems,
  };

  override registerListens(): readonly string[] {
    return Object.keys(this.commands);
  }

  override execute(name: string, body: unknown): void {
    this.commands[name](body as never);
  }

  private openRole(wanted?: Wanted): void {
    if (FuncUtils.FuncOpen(EFuncType.RoleSet, true)) this.popPages('RoleBaseView', ROLE_PAGES, wanted);
  }

  private popTips(skin: SkinEnum, data: unknown): void {
    ViewMgr.popView(this.getView(skin, data, PopEnum.Tips));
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
