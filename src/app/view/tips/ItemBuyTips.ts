import { MsgTips } from '#app/components/pop/MsgTips';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemModel } from '#app/model/ItemModel';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { takeFirst } from '#app/utils/records';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { type Callback, callBack } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CountDialog, MOST_AT_ONCE, QUICK_BUY_COLOURS } from './CountDialog';

export interface ItemBuyTips extends Nodes<'tips/ItemBuyTips'> {}

interface Wanted {
  itemId: number;
  /** The current function, which is left out of the sources. */
  funcId?: number;
  /** Replaces the purchase. */
  cb?: Callback<[count: number]>;
}

const TEXT_SWEEP_LIMIT = 1161013;
const TEXT_BUY = 1140019;

/** The camp trial's sweep ticket has a rising price, a daily limit and a request of its own. */
export const isSweepTicket = (itemId: number): boolean => itemId === SuperTaskData.getItemId();

export const sweepTicketsLeft = (): number => SuperTaskData.MaxBuy - SuperTaskData.sweepBuyNum;

/** The quick-buy dialog of a prop, with its other sources. */
export class ItemBuyTips extends CountDialog<Wanted> {
  override $viewName = 'ItemBuyTips';
  private hasPaths = false;

  override getObservers(): NotificationName[] {
    return [EEvent.CloseNumView];
  }
  override handleMessage(): void {
    this.m_pPathComp.visible = this.hasPaths;
  }

  protected override onCreate(): void {
    const { itemId } = this.data;
    const item = { attr: RoleAttrEnum.Prop, id: itemId, num: 1 };
    this.ask({ item, button: L.getLan(TEXT_BUY), max: MOST_AT_ONCE, tips: !isSweepTicket(itemId) });
    this.com_selector.box_num.on('click', this, () => (this.m_pPathComp.visible = false));
    const purchase = isSweepTicket(itemId) ? ProtoDef.BuySweepItemResp : ProtoDef.onQuickItemBuy;
    this.dimWhileWaiting(this.btn_sure, purchase);
    this.closeWhenOwnDone(purchase);
    this.showPaths();
  }

  private get cost(): GItem {
    const { itemId } = this.data;
    if (isSweepTicket(itemId))
      return {
        ...SuperTaskData.getCurCost()!,
        num: SuperTaskData.countSweepCost(this.count),
      };
    const price = C.PropCfg[itemId]!.buyPrice;
    return { ...price, num: price.num * this.count };
  }

  protected override onCount(): void {
    if (!this.checkSweepLimit()) this.com_selector.value = sweepTicketsLeft();
    this.showOwned(this.cost, QUICK_BUY_COLOURS, String(this.cost.num));
  }

  private checkSweepLimit(): boolean {
    if (!isSweepTicket(this.data.itemId) || this.count <= sweepTicketsLeft()) return true;
    MsgTips.tipsError(L.getLanFM(TEXT_SWEEP_LIMIT, SuperTaskData.MaxBuy));
    return false;
  }

  private showPaths(): void {
    const { itemId, funcId } = this.data;
    const path = C.PropCfg[itemId]!.getPath;
    if (!path || path === '0') return;
    const groups = path.split(';');
    takeFirst(groups, group => C.InterfaceIdCfg[group.split(',').at(-1)!]?.functionId === funcId);
    const { m_pPathComp } = this;
    m_pPathComp.visible = this.hasPaths = Boolean(m_pPathComp.setPathData(groups.join(';'), this)?.length);
    if (!this.hasPaths) return;
    // The sources stand below the frame, and the window is centred with them.
    this.popUp.bottom = m_pPathComp.y + m_pPathComp.height - this.height;
    this.height += this.popUp.bottom;
  }

  protected override confirm(): void {
    const { itemId, cb = null } = this.data;
    if (!MoneyMgr.checkMoneyJSON(this.cost, TipsType.TIPS)) return;
    if (cb) callBack(cb, this.count);
    else if (!isSweepTicket(itemId)) ItemModel.QuickItemBuy(itemId, this.count);
    else if (this.checkSweepLimit()) SuperTaskModel.BuySweepItemReq(this.count);
  }
}
