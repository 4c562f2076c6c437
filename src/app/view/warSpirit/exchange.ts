import { MsgTips } from '#app/components/pop/MsgTips';
import { askForCount, purchaseText } from '#app/components/pop/purchase';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { C } from '#core/config/C';
import { TipsType } from '#enums/common';
import type { MsgExchangeGoods } from '#formats/messages/warSpirits';

const TEXT_SOLD_OUT = 1040002;

export const isSoldOut = ({ id, surBuyNum }: MsgExchangeGoods): boolean =>
  Boolean(C.WarSpiritExchangeCfg[id]?.limit) && surBuyNum <= 0;

/** The exchange shop's purchase: checks, the count, then a confirmation. */
export function showBuyTips(entry: MsgExchangeGoods): void {
  const row = C.WarSpiritExchangeCfg[entry.id];
  if (isSoldOut(entry)) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
  else if (row && MoneyMgr.checkMoneyJSON(row.cost, TipsType.TIPS)) {
    const { goodId, good: item, cost, numLimit } = row;
    const maxNum = numLimit ? entry.surBuyNum : MoneyMgr.affordable(cost);
    askForCount(
      { item, cost, rate: cost.num, maxNum, confirmText: '购买' },
      count => purchaseText(item, cost, count),
      count => WarSpiritModel.ExchangeGoodsReq_1334001(goodId, count),
    );
  }
}
