import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ShopModel } from '#app/model/ShopModel';
import type { GoodsRecord } from '#app/view/shop/goods';
import { C } from '#core/config/C';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CountDialog, MOST_AT_ONCE } from './CountDialog';

export interface ShopBuyTips extends Nodes<'tips/ShopBuyTips'> {}

/** The quantity picker of the shop window. */
export class ShopBuyTips extends CountDialog<GoodsRecord> {
  override $viewName = 'ShopBuyTips';

  protected override onCreate(): void {
    const { goodsId, goodsNum } = this.data;
    this.ask({ item: C.ShopGoodsCfg[goodsId]!.content, button: '购买', max: Math.min(goodsNum, MOST_AT_ONCE) });
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onShopBuyGoodsReq);
    this.closeWhenOwnDone(ProtoDef.onShopBuyGoodsReq);
  }

  private get total(): GItem {
    const { cost } = C.ShopGoodsCfg[this.data.goodsId]!;
    return { ...cost, num: cost.num * this.count };
  }

  protected override onCount(): void {
    this.showOwned(this.total);
  }

  protected override confirm(): void {
    if (MoneyMgr.checkMoneyJSON(this.total)) ShopModel.ShopBuyGoodsReq(this.data.goodsId, this.count);
    else MsgTips.tipsError(`${ItemData.getItemNameByJson(this.total)}数量不足`);
  }
}
