import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { Handler } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';

export interface ComBuyTips extends Nodes<'tips/ComBuyTips'> {}

interface Exchange {
  /** What one unit gives. */
  item: GItem;
  /** What is paid with; `rate` of it buy one unit. */
  cost?: Pick<GItem, 'attr' | 'id'>;
  rate?: number;
  /** Without it, as many as the player can pay. */
  maxNum?: number;
  buyStep?: number;
  confirmText?: string;
  /** Gets the count and the pop-up. That closes after a function or a one-shot handler; else when it returns true. */
  confirmHandler: Handler | ((count: number, view: ComBuyTips) => void);
}

/** Asks for a quantity, and leaves the purchase to its caller. */
export class ComBuyTips extends CountDialog<Exchange> {
  override $viewName = 'ComBuyTips';

  protected override onCreate(): void {
    const { item, cost, rate = 1, maxNum = 0, buyStep, confirmText = '确定' } = this.data;
    const affordable = cost ? Math.max(1, MoneyMgr.affordable({ ...cost, num: rate })) : Infinity;
    this.ask({ item, button: confirmText, max: maxNum > 0 ? maxNum : affordable, step: buyStep || 1 });
  }

  private get total(): GItem | undefined {
    const { cost, rate = 1 } = this.data;
    return cost && { attr: cost.attr, id: cost.id, num: rate * this.count };
  }

  protected override onCount(): void {
    const { cost, rate = 1 } = this.data;
    if (!cost) return;
    this.showOwned(this.total!);
    this.lbl_owned.color = MoneyMgr.getMoneyNum(cost.attr, cost.id) >= rate ? '#ffffff' : '#f43d29';
  }

  protected override confirm(): void {
    const { total, count } = this;
    const { confirmHandler } = this.data;
    if (total && !MoneyMgr.checkMoneyJSON(total)) {
      const isMoney = total.attr === RoleAttrEnum.Diamond || total.attr === RoleAttrEnum.Gold;
      MsgTips.tipsError(isMoney ? '货币不足' : '道具不足');
      return;
    }
    if (confirmHandler instanceof Handler) {
      const isDone = confirmHandler.run(count, this) === true;
      if (!isDone && !confirmHandler.once) return;
    } else confirmHandler(count, this);
    this.close();
  }
}
