import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { CountDialog } from '#app/view/tips/CountDialog';
import { C } from '#core/config/C';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';

/** Asks how many units of a goods of the carnival pass to buy. `max` is what its limit allows. */
export class CrazyShopBuyTips extends CountDialog<{ actId: number; goodsId: number; max: number }> {
  private get row() {
    return C.BusActMonthShopCfg[this.data.goodsId]!;
  }

  private get total(): GItem {
    return { ...this.row.cost, num: this.row.cost.num * this.count };
  }

  protected override onCreate(): void {
    const { content, cost } = this.row;
    this.ask({ item: content, button: '购买', max: Math.min(this.data.max, MoneyMgr.affordable(cost)) });
    this.dimWhileWaiting(this.dialog.btn_sure, ProtoDef.onBuyMonthGood);
    this.closeWhenOwnDone(ProtoDef.onBuyMonthGood);
  }

  protected override onCount(): void {
    this.showOwned(this.total);
  }

  protected confirm(): void {
    const { actId, goodsId } = this.data;
    if (this.count <= 0) MsgTips.tipsError('至少选择1件');
    else if (MoneyMgr.checkMoneyJSON(this.total)) CrazyMoonModel.buyGood(actId, goodsId, this.count);
    else MsgTips.tipsError(`${ItemData.getItemNameByJson(this.total)}数量不足`);
  }
}
