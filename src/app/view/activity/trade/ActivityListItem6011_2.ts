import { ActExchangeData } from '#app/data/ActExchangeData';
import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { ButtonState } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { limitText } from './limitText';
import { showSoldOut } from './purchase';
import { buyShopGoods, isCapped, type ShopGoods } from './shopPurchase';

export interface ActivityListItem6011_2 extends Nodes<'activity/activityShop/ActivityListItem6011_2'> {}

export class ActivityListItem6011_2 extends ItemBox<ShopGoods> {
  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onBuy);
  }

  protected override dataChanged(): void {
    const goods = this.item;
    const stock = ActExchangeData.getActShopData(goods.id);
    this.box_goods.visible = stock !== null;
    if (!stock) return;
    this.icon.setItemJSON(goods.reward);
    this.lbl_name.text = ItemData.getItemNameByJson(goods.reward);
    this.lbl_des.text = ItemData.getItemDesByJson(goods.reward);
    this.lbl_limit.visible = isCapped(goods);
    this.lbl_limit.text = limitText(stock.surplus);
    this.btn_buy.currentState = stock.surplus === 0 ? ButtonState.GraySmall : ButtonState.YellowSmall;
    this.btn_buy.setItemJSON(goods.cost);
  }

  private onBuy(): void {
    const goods = this.item;
    if (ActExchangeData.getActShopData(goods.id)?.surplus === 0) showSoldOut();
    else buyShopGoods(goods, 1);
  }
}
