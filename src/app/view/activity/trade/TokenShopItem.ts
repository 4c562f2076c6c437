import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { openGoodsTips } from '#app/view/shop/goodsLook';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { TipsType } from '#enums/common';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { isSoldOut, showBuyTips, type TokenGoods } from './TokenShop';

export interface TokenShopItem extends Nodes<'activity/a6210/ActShopListItem6210'> {}

const KINDS_WITH_TIPS: readonly number[] = [RoleAttrEnum.Prop, RoleAttrEnum.Equip, RoleAttrEnum.Shenqi];

/** The boss's shop narrows long names. */
const squeezeOf = ({ length }: string): number => (length <= 6 ? 1 : length <= 8 ? 0.9 : 0.8);

/** A cell of the boss's shop and of the drop exchange's. */
export class TokenShopItem extends ItemBox<TokenGoods> {
  protected override onCreate(): void {
    this.img_card.on('click', this, () => this.checkCon() && showBuyTips(this.item));
    this.icon.addClickListener(this, this.onIcon);
  }

  protected override dataChanged(): void {
    const goods = this.item;
    const { item, cost, limit, bought } = goods;
    const name = ItemData.getItemNameByJson(item);
    this.icon.setItemJSON(item);
    this.lbl_name.text = name;
    this.lbl_name.scaleX = goods.shop === 'Act6018' ? 1 : squeezeOf(name);
    this.lbl_limit.visible = limit > 0;
    this.lbl_limit.text = `限购：${bought}/${limit}`;
    this.img_soldOut.visible = isSoldOut(goods);
    this.box_price.visible = !isSoldOut(goods);
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = `x${cost.num}`;
    this.lbl_cost.color = MoneyMgr.checkMoneyJSON(cost) ? '#6c3a2a' : '#e01b06';
  }

  private checkCon(): boolean {
    const goods = this.item;
    return !isSoldOut(goods) && MoneyMgr.checkMoneyJSON(goods.cost, TipsType.TIPS) && (goods.isAllowed?.() ?? true);
  }

  /** The drop exchange shows the tips also of goods that cannot be bought. */
  private onIcon(): void {
    const goods = this.item;
    if (goods.shop === 'Act6210' && !this.checkCon()) return;
    if (KINDS_WITH_TIPS.includes(goods.item.attr)) openGoodsTips(goods.item, goods.shop, goods);
    else showBuyTips(goods);
  }
}
