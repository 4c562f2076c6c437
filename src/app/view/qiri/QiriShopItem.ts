import { Offer } from '#app/components/offers/Offer';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ChargeData } from '#app/data/ChargeData';
import { ItemData } from '#app/data/ItemData';
import { QiriData } from '#app/data/QiriData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { QiriModel } from '#app/model/QiriModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showTargetItem } from './showTargetItem';

export interface QiriShopItem extends Nodes<'qiri/QiriShopItem'> {}

export interface ShopEntry {
  id: number;
  /** A pack for real money. */
  isCharge: boolean;
}

const TEXT_CONFIRM = 1040001;
const TEXT_LOCKED = 1260003;
const TEXT_LEFT = 1260004;
const TEXT_BUY = 1260009;
const TEXT_DISCOUNT = 1260022;

export const packOffer = (id: number): Offer =>
  new Offer({ funId: EFuncType.QiriTarget, cfgId: id, price: () => ({ goodsId: C.SevenTargetChargeCfg[id]!.shopId }) });

/** A number is an amount of real money. */
function showPrice(icon: Image, label: Label, price: GItem | number): void {
  icon.visible = typeof price !== 'number';
  if (typeof price !== 'number') icon.src = PathMgr.getPropIcon(ItemData.getIcon(price) ?? '');
  label.text = typeof price === 'number' ? `￥ ${price}` : AUtils.numberFormat(price.num);
}

function buyGoods({ id, name, cost, buyCon, des, proBox }: Cfg<'SevenTargetShopCfg'>): void {
  if (!FuncUtils.checkCondiList(buyCon)) {
    MsgTips.tipsError2Tag(des);
    return;
  }
  if (!MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
  const buy = () => QiriModel.buy(id);
  const content = L.getLanFM(TEXT_CONFIRM, cost.num, ItemData.getItemNameByJson(cost), 1, L.getLan(name));
  if (proBox) askToConfirm(content, buy);
  else buy();
}

/** A row of a day's shop: goods, or a pack for real money. */
export class QiriShopItem extends ItemBox<ShopEntry> {
  private get row(): Cfg<'SevenTargetShopCfg'> | Cfg<'SevenTargetChargeCfg'> {
    const { id, isCharge } = this.item;
    return (isCharge ? C.SevenTargetChargeCfg : C.SevenTargetShopCfg)[id]!;
  }

  protected override onCreate(): void {
    this.icon.addClickListener(this, () => showTargetItem(this.icon.data));
    this.btn_buy.on('click', this, this.onBuy);
    this.dimWhileWaiting(this.btn_buy, ProtoDef.QiriTargetShopBuy);
  }

  protected override dataChanged(): void {
    const { row } = this;
    const isPack = 'shopId' in row;
    const left = QiriData.getLeftNum(row.id, isPack);
    const isLocked = row.day > QiriData.day;
    this.lbl_name.text = L.getLan(row.name);
    this.icon.setItemJSON(isPack ? row.reward[0] : row.content);
    showPrice(this.img_cost, this.lbl_cost, isPack ? ChargeData.getRmb(row.shopId) : row.cost);
    showPrice(this.img_full, this.lbl_full, isPack ? row.showShopId : row.oPrice);
    this.box_discount.visible = Number(row.dis) > 0;
    this.lbl_discount.text = L.getLanFM(TEXT_DISCOUNT, row.dis);
    this.lbl_left.text = L.getLanFM(TEXT_LEFT, left);
    this.img_soldOut.visible = this.img_done.visible = !isLocked && left === 0;
    this.btn_buy.visible = !this.img_soldOut.visible;
    this.btn_buy.text = L.getLan(isLocked ? TEXT_LOCKED : TEXT_BUY);
    this.btn_buy.currentState = isLocked ? ButtonState.GraySmall : ButtonState.YellowSmall;
  }

  private onBuy(): void {
    const { row } = this;
    if (row.day > QiriData.day) return;
    if ('shopId' in row) packOffer(row.id).buy(() => this.dataChanged());
    else buyGoods(row);
  }
}
