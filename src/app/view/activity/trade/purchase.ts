import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import type { ComBuyTips } from '#app/view/tips/ComBuyTips';
import { L } from '#core/config/L';
import type { ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';

// The steps of a purchase that the activities' shops and exchanges share.

const TEXT_CONFIRM = 1040001;
const TEXT_SOLD_OUT = 6101006;

/** How many times the player can pay a cost. */
export const affordable = ({ attr, id, num }: GItem): number => Math.floor(MoneyMgr.getMoneyNum(attr, id) / num);

/** Shows in red how much of a cost is needed, if the player lacks it. */
export function markLacking(icon: ItemIcon, cost: GItem): void {
  if (MoneyMgr.checkMoneyJSON(cost)) icon.setNumColor('#ffffff');
  else icon.setNumColor('#e01b06', '#ffffff');
}

export const showSoldOut = (): void => MsgTips.tipsError2Tag(TEXT_SOLD_OUT);

/** `format` writes the numbers. */
export function purchaseText(item: GItem, cost: GItem, count: number, format: (n: number) => string = String): string {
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
      ViewMgr.history(tips);
      send(count);
    });
    return false;
  };
  R.notifyView(EEvent.ComBuyTips, { ...offer, confirmHandler: new Handler(null, exConfirm, [], false) });
}
