import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { L } from '#core/config/L';
import { TipsType } from '#enums/common';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';

export interface SimpleBuyTips extends Nodes<'tips/SimpleBuyTips'> {}

const TEXT_BUY = 1140019;

/** Goods without an item row, such as hero slots: posted with `EEvent.SimpleBuyTips`. */
interface SimpleGoods {
  title: string;
  /** For one unit. `priceHandler` replaces it where the price depends on the count. */
  price: number;
  priceHandler?: (count: number) => number;
  needAttr: RoleAttrEnum;
  maxNum: number;
  /** They are sold in lots of so many. */
  buyStep: number;
  isShowNumInput?: boolean;
  confirmHandler: (count: number) => void;
}

/** Purchase dialog for things without an item row, such as hero slots. */
export class SimpleBuyTips extends CountDialog<SimpleGoods> {
  override $viewName = 'SimpleBuyTips';

  protected override onCreate(): void {
    const { title, maxNum: max, buyStep, isShowNumInput: typed = false } = this.data;
    this.ask({ title, button: L.getLan(TEXT_BUY), max, min: buyStep, step: buyStep, typed });
  }

  /** Negative where so many are not for sale. */
  private get price(): number {
    const { price, priceHandler } = this.data;
    return priceHandler ? priceHandler(this.count) : this.count * price;
  }

  protected override onCount(): void {
    this.showCost({ attr: this.data.needAttr, id: 0, num: Math.max(0, this.price) });
  }

  protected override confirm(): void {
    const { needAttr, confirmHandler } = this.data;
    const { price } = this;
    if (price < 0) {
      MsgTips.tipsError2Tag(4000108);
      return;
    }
    if (!MoneyMgr.checkMoneyJSON({ attr: needAttr, id: 0, num: price }, TipsType.TIPS)) return;
    confirmHandler(this.count);
    this.close();
  }
}
