import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopData } from '#app/data/ShopData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ShopModel } from '#app/model/ShopModel';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { MsgGoods } from '#formats/messages/shop';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShopSelectGoods]: GoodsRecord;
  }
}

/** What a goods cell shows, and hands on to the tips and the quantity picker. */
export interface GoodsRecord {
  goodsId: number;
  /** Buys left. */
  goodsNum: number;
  needPlayEff?: boolean;
  /** Set by the cells of other shop windows, such as the temple's. */
  funcType?: number;
  goodsCode?: number;
}

const TEXT_SOLD_OUT = 1040002;

export const recordsOf = (goods: readonly MsgGoods[], needPlayEff: boolean): GoodsRecord[] =>
  goods.map(({ id, surBuyNum }) => ({ goodsId: id, goodsNum: Number(surBuyNum) || 0, needPlayEff }));

/** Shows a message when no purchase is left. */
export function checkInStock({ goodsNum }: Partial<GoodsRecord>): boolean {
  if (!Number(goodsNum)) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
  return Boolean(Number(goodsNum));
}

/** Shows a message when the goods is sold out or locked. */
export function checkOnSale(record: GoodsRecord): boolean {
  if (!checkInStock(record)) return false;
  const isUnlocked = ShopData.checkUnLock(record.goodsId);
  if (!isUnlocked) MsgTips.tipsError2Tag(C.ShopGoodsCfg[record.goodsId]!.des);
  return isUnlocked;
}

/** Asks for the quantity if the player could take two, else buys one. */
export function startPurchase(record: GoodsRecord): void {
  if (record.funcType) return;
  const { cost } = C.ShopGoodsCfg[record.goodsId]!;
  if (record.goodsNum > 1 && MoneyMgr.checkMoneyJSON({ ...cost, num: 2 * cost.num }))
    R.notifyView(EEvent.ShopBuyTips, record);
  else ShopModel.ShopBuyGoodsReq(record.goodsId, 1);
}
