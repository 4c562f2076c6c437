import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import type { GItem } from '#formats/records';

// What the activities' shops and exchanges share.

const TEXT_SOLD_OUT = 6101006;

/** Shows in red how much of a cost is needed, if the player lacks it. */
export function markLacking(icon: ItemIcon, cost: GItem): void {
  if (MoneyMgr.checkMoneyJSON(cost)) icon.setNumColor('#ffffff');
  else icon.setNumColor('#e01b06', '#ffffff');
}

export const showSoldOut = (): void => MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
