import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemModel } from '#app/model/ItemModel';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Callback, callBack } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';

export interface ItemBuyTips extends Nodes<'tips/ItemBuyTips'> {}

interface Wanted {
  itemId: number;
  /** Where the player is: that way is no news. */
  funcId?: number;
  /** Does something else than buying them. */
  cb?: Callback<[count: number]>;
}

const MOST = 100;

/** Sells more of a prop at once, and tells where else there is more. */
export class ItemBuyTips extends CountDialog<Wanted> {
  override $viewName = 'ItemBuyTips';

  override getObservers(): string[] {
    return [EEvent.ItemBuyTipsSucc];
  }
  override handleMessage(): void {
    ViewMgr.history(this);
  }

  protected override onCreate(): void {
    const { itemId } = this.viewInfo!.data!;
    const { name } = C.PropCfg[itemId]!;
    this.itemIcon.setItem(RoleAttrEnum.Prop, itemId, 1);
    this.ask({ title: L.getLan(name), button: L.getLan(1140019), max: MOST });
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onQuickItemBuy);
    this.showPaths();
  }

  private get cost(): GItem {
    const price = C.PropCfg[this.viewInfo!.data!.itemId]!.buyPrice;
    return { ...price, num: price.num * this.count };
  }

  protected override onCount(): void {
    this.showCost(this.cost);
  }

  private showPaths(): void {
    const { itemId, funcId } = this.viewInfo!.data!;
    const path = C.PropCfg[itemId]!.getPath;
    if (!path || path === '0') return;
    const groups = path.split(';');
    const here = groups.findIndex(group => C.InterfaceIdCfg[group.split(',').at(-1)!]?.functionId === funcId);
    if (here >= 0) groups.splice(here, 1);
    const { m_pPathComp } = this;
    m_pPathComp.visible = Boolean(m_pPathComp.setPathData(groups.join(';'), this)?.length);
  }

  protected override confirm(): void {
    const { itemId, cb = null } = this.viewInfo!.data!;
    if (!MoneyMgr.checkMoneyJSON(this.cost, TipsType.TIPS)) return;
    if (cb) callBack(cb, this.count);
    else ItemModel.QuickItemBuy(itemId, this.count);
  }
}
