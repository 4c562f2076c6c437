import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AUtils } from '#app/utils/AUtils';
import type { ComBuyTips } from '#app/view/tips/ComBuyTips';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { MsgExchangeGoods } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';

const TEXT_CONFIRM = 1040001;
const TEXT_SOLD_OUT = 1040002;

export const isSoldOut = ({ id, surBuyNum }: MsgExchangeGoods): boolean =>
  Boolean(C.WarSpiritExchangeCfg[id]?.limit) && surBuyNum <= 0;

/** The exchange shop's purchase: checks, the count, then a confirmation. */
export function showBuyTips(entry: MsgExchangeGoods): void {
  const row = C.WarSpiritExchangeCfg[entry.id];
  if (isSoldOut(entry)) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
  else if (row && MoneyMgr.checkMoneyJSON(row.cost, TipsType.TIPS)) {
    const { good: item, cost, numLimit } = row;
    const maxNum = numLimit ? entry.surBuyNum : Math.floor(ItemData.getItemNum(cost.attr, cost.id) / cost.num);
    const confirmHandler = new Handler(
      null,
      (count: number, dialog: ComBuyTips) => exConfirm(row, count, dialog),
      [],
      false,
    );
    R.notifyView(EEvent.ComBuyTips, { item, cost, rate: cost.num, maxNum, confirmText: '购买', confirmHandler });
  }
}

/** The count dialog stays open until the player confirms. */
function exConfirm({ goodId, good, cost }: Cfg<'WarSpiritExchangeCfg'>, count: number, dialog: ComBuyTips): void {
  const { numberFormat } = AUtils;
  const goods = `${ItemData.getItemNameByJson(good)}x${numberFormat(good.num)}`;
  const price = numberFormat(cost.num * count);
  askToConfirm(L.getLanFM(TEXT_CONFIRM, price, ItemData.getItemNameByJson(cost), numberFormat(count), goods), () => {
    ViewMgr.history(dialog);
    WarSpiritModel.ExchangeGoodsReq_1334001(goodId, count);
  });
}
