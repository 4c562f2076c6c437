import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';
import type { LostHint } from './outcome';

export interface BattleResultItem extends Nodes<'a__battle/BattleResultItem'> {}

/** A hint after a defeat. A tap opens its feature. */
export class BattleResultItem extends ItemBox<LostHint> {
  protected override onCreate(): void {
    super.onCreate();
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { btn, name } = this.item;
    this.img_icon.src = PathMgr.getFailTipsIcon(btn);
    this.lbl_name.text = L.getLan(name);
  }

  private onTap(): void {
    const { funId } = this.item;
    // Heroes are a page of the main menu, beneath all views.
    if (funId === EFuncType.Hero) ViewMgr.close();
    else ViewMgr.history();
    FuncUtils.jumpByFunId(funId);
  }
}
