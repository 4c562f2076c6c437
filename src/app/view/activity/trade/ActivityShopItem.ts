import { setEnabled } from '#app/components/base/setEnabled';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { buyShopGoods, isCapped, type ShopGoods } from './shopPurchase';

export interface ActivityShopItem extends Nodes<'activity/activityShop/ActivityShopItem'> {}

const TEXT_LEFT = 6011003;
const TEXT_TITLE = 6011004;
const TEXT_BUY = 1880021;
const ENOUGH = { color: '#ffffff', strokeColor: '#000000' };
const SHORT = { color: '#E14026', strokeColor: '#460c05' };

export class ActivityShopItem extends ItemBox<ShopGoods> {
  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onBuy);
  }

  protected override dataChanged(): void {
    const goods = this.item;
    const { reward, cost } = goods;
    const stock = ActExchangeData.getActShopData(goods.id);
    this.box_goods.visible = stock !== null;
    if (!stock) return;
    const isSoldOut = isCapped(goods) && stock.surplus <= 0;
    this.icon.setItemJSON(reward);
    this.lbl_name.text = ItemData.getItemNameByJson(reward);
    this.lbl_left.visible = isCapped(goods);
    this.lbl_left.text = L.getLan(TEXT_LEFT) + stock.surplus;
    setEnabled(this.btn_buy, !isSoldOut);
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = AUtils.numberFormat(cost.num);
    Object.assign(this.lbl_cost, MoneyMgr.checkMoneyJSON(cost) ? ENOUGH : SHORT);
  }

  private onBuy(): void {
    const goods = this.item;
    const surplus = ActExchangeData.getActShopData(goods.id)?.surplus;
    if (!surplus || !MoneyMgr.checkMoneyJSON(goods.cost, TipsType.TIPS)) return;
    const payable = MoneyMgr.affordable(goods.cost);
    if ((isCapped(goods) ? surplus : payable) < 2) {
      buyShopGoods(goods, 1);
      return;
    }
    R.notifyView(EEvent.SelectNumDialog, {
      title: L.getLan(TEXT_TITLE),
      buttonText: L.getLan(TEXT_BUY),
      showItem: goods.reward,
      costItem: goods.cost,
      selectLimit: isCapped(goods) ? Math.min(goods.exTimes, payable) : payable,
      numInput: true,
      handler: count => buyShopGoods(goods, count),
    });
  }
}
