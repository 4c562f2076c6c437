import { ActCardsData } from '#app/data/ActCardsData';
import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { BIG_PRIZE } from '#enums/activityGames';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { HiddenReward } from './ActRuleListItem6223';

export interface ActRule6223 extends Nodes<'activity/lucky6223/ActRule6223'> {}

const nameOf = (item: GItem): string => `${ItemData.getItemNameByJson(item)}x${item.num}`;

/** The big prize first, then the others; equal ones share a line. */
function hiddenRewards(): HiddenReward[] {
  const lines = new Map<string, HiddenReward>();
  for (const tid of ActCardsData.IData_6223?.rewardTids ?? []) {
    const row = ActCardsData.getReward(tid);
    if (!row || row.type === BIG_PRIZE) continue;
    const [item] = row.reward;
    const key = `${item.attr}:${item.id}:${item.num}`;
    lines.set(key, { name: nameOf(item), count: (lines.get(key)?.count ?? 0) + 1, isBig: false });
  }
  const big = ActCardsData.isSearching ? ActCardsData.getReward(ActCardsData.bigPrize)?.reward[0] : undefined;
  return [...(big ? [{ name: nameOf(big), count: 1, isBig: true }] : []), ...lines.values()];
}

/** What still lies under the cards, and the rules. */
export class ActRule6223 extends AView {
  protected override onCreate(): void {
    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.Act6223] ?? {};
    this.showRewards();
    if (desBar && desCon) this.lbl_rules.text = L.getLan(desCon);
  }

  protected override reactions(): Reactions {
    return { [EEvent.Activity_1361002]: () => this.showRewards() };
  }

  /** Before the first info, the list must not say that it is empty. */
  private showRewards(): void {
    if (ActCardsData.IData_6223) this.list.update(hiddenRewards());
  }
}
