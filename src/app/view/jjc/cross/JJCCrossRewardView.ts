import { CrossRewardList, JJCCrossData } from '#app/data/JJCCrossData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossRewardView extends Nodes<'jjc/cross/JJCCrossReward'> {}

const TABS = [
  { list: CrossRewardList.Melee, title: 1091013 },
  { list: CrossRewardList.Diamond, title: 1091014 },
  { list: CrossRewardList.King, title: 1091015 },
];

/** What each stage of the tournament pays. */
export class JJCCrossRewardView extends AView {
  protected override onCreate(): void {
    this.list_tab.array = TABS.map(({ title }) => ({ text: L.getLan(title) }));
    this.list_tab.selectHandler = index => this.showTab(index);
    this.list_tab.selectedIndex = 0;
  }

  private showTab(index: number): void {
    this.list.array = JJCCrossData.getRewardConfg()[TABS[index].list];
  }
}
