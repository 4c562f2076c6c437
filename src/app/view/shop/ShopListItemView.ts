import { lookOf } from '#app/components/icon/itemLook';
import { ShopData } from '#app/data/ShopData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton, subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { isMarketList, ShopLimit, ShopSetting } from '#enums/shop';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { checkOnSale, type GoodsRecord } from './goods';
import { colourDiscount, openGoodsTips } from './goodsLook';

export interface ShopListItemView extends Nodes<'shop/ShopListItem'> {}

type Goods = Cfg<'ShopGoodsCfg'>;

const TEXT_DISCOUNT = 1040003;
const LIMIT_NAMES: Record<number, string | undefined> = {
  [ShopLimit.Day]: '今日限购：',
  [ShopLimit.Week]: '本周限购：',
  [ShopLimit.Ever]: '永久限购：',
  [ShopLimit.Round]: '本轮限购：',
  [ShopLimit.Month]: '本月限购：',
};
const PRICE_COLOUR = { enough: '#fffdf5', short: '#ff6a54' };
const PICTURE_Y = { withLimit: 13, alone: 28 };

const ON_PAPER = { text: '#614725', good: '#008409', bad: '#e01b06' };
const IN_SHADE = { text: '#c3cdea', good: '#5dd035', bad: '#ff6a54' };

function limitLine({ limit }: Goods, left: number, { good, bad }: typeof ON_PAPER): string {
  return limit === ShopLimit.None
    ? '不限购'
    : (LIMIT_NAMES[limit] ?? '') + TextUtils.setColorString(left, left ? good : bad);
}

/** One goods of a shop. */
export class ShopListItemView extends AComponent {
  record: GoodsRecord | null = null;
  private readonly turn = new Skeleton(PathMgr.getDragonbone('PropTurnEff'));

  protected override onCreate(): void {
    this.box_turn.addChild(this.turn).onLabel('showInfo', this, this.showPicture);
    this.icon.addClickListener(this, this.openTips);
    this.btn_price.on('click', this, this.onPrice);
    this.dimWhileWaiting(this.btn_price, ProtoDef.onShopBuyGoodsReq);
  }

  /** For the guide. */
  get costImgNode(): Node {
    return this.btn_price;
  }

  setData(record: GoodsRecord): void {
    this.record = record;
    const { goodsId, goodsNum, needPlayEff } = record;
    const goods = C.ShopGoodsCfg[goodsId]!;
    const isLocked = !ShopData.checkUnLock(goodsId);
    const isGift = ports.guide.asks('freeGoods') && goodsId === setting(ShopSetting.GuideGoods);

    // The market's special offers stand in the light, above its other goods.
    const isShaded = isMarketList(goods.type);
    const colours = isShaded ? IN_SHADE : ON_PAPER;
    this.img_shade.visible = isShaded;
    this.lbl_limit.visible = C.ShopTypeCfg[goods.type]?.showLimit === 1;
    this.lbl_limit.color = colours.text;
    this.lbl_limit.text = isLocked
      ? TextUtils.setColorString(L.getLan(goods.des), colours.bad)
      : limitLine(goods, goodsNum, colours);
    this.box_picture.y = this.lbl_limit.visible ? PICTURE_Y.withLimit : PICTURE_Y.alone;
    subjects.set(this.btn_price, goodsId, 'decision');
    this.icon.setItemJSON(goods.content);
    this.icon.setGray(!goodsNum);
    this.img_lock.visible = isLocked;
    this.img_soldOut.visible = this.btn_price.gray = !goodsNum;
    this.showPrice(isGift ? { ...goods.cost, num: 0 } : goods.cost);
    this.showDiscount(Number(goods.dis));
    if (needPlayEff || isGift) this.turnCard(goods.content);
    else this.showPicture();
    // Once: the list may fill its cells again.
    record.needPlayEff = false;
  }

  private showPrice(cost: GItem): void {
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = AUtils.numberFormat(cost.num);
    this.lbl_cost.color = MoneyMgr.checkMoneyJSON(cost) ? PRICE_COLOUR.enough : PRICE_COLOUR.short;
  }

  private showDiscount(tenths: number): void {
    this.img_discount.visible = tenths > 0 && tenths !== 10;
    colourDiscount(this, tenths);
    this.lbl_discount.text = L.getLanFM(TEXT_DISCOUNT, tenths);
  }

  private turnCard(content: GItem): void {
    const { quality, picture } = lookOf(content) ?? {};
    this.turn.setPicture('replace1', PathMgr.getItemFrame(quality ? `item_frame_${quality}` : 'item_frame'));
    this.turn.setPicture('replace', picture ?? null);
    this.box_goods.visible = false;
    this.turn.visible = true;
    this.turn.play('1');
  }

  private showPicture(): void {
    this.box_goods.visible = true;
    this.turn.visible = false;
  }

  private onPrice(): void {
    if (this.record && checkOnSale(this.record)) R.notifyView(EEvent.ShopSelectGoods, this.record);
  }

  private openTips(): void {
    const param = this.record!;
    openGoodsTips(C.ShopGoodsCfg[param.goodsId]!.content, 'Shop', param);
  }
}
