import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import type { ComBuyTips } from '#app/view/tips/ComBuyTips';
import { L } from '#core/config/L';
import type { ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import { askToConfirm } from './askToConfirm';

const TEXT_CONFIRM = 1040001;

/** What the player confirms. `format` writes the numbers. */
export function purchaseText(item: GItem, cost: GItem, count: number, format = AUtils.numberFormat): string {
  const unit = `${ItemData.getItemNameByJson(item)}x${format(item.num)}`;
  return L.getLanFM(TEXT_CONFIRM, format(cost.num * count), ItemData.getItemNameByJson(cost), format(count), unit);
}

/** Asks for a count, then for a confirmation. The count's window stays open until that is given. */
export function askForCount(
  offer: Omit<ViewData<ComBuyTips>, 'confirmHandler'>,
  question: (count: number) => string,
  send: (count: number) => void,
): void {
  const exConfirm = (count: number, tips: ComBuyTips) => {
    askToConfirm(question(count), () => {
      tips.close();
      send(count);
    });
    return false;
  };
  R.notifyView(EEvent.ComBuyTips, { ...offer, confirmHandler: ATools.handler2(null, exConfirm) });
}
