import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { RankRewardType } from '#enums/ladder';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamReward extends Nodes<'jjc/team/JJCTeamReward'> {}

const TABS = [
  { type: RankRewardType.Daily, title: 1091082, note: 1091104 },
  { type: RankRewardType.Season, title: 1091083, note: 1091103 },
];

/** What each member of a team is paid for its rank, daily and at the season's end. */
export class JJCTeamReward extends AView {
  protected override onCreate(): void {
    this.list_tab.array = TABS.map(({ title }) => ({ text: L.getLan(title) }));
    this.list_tab.selectHandler = index => this.showTab(index);
    this.list_tab.selectedIndex = 0;
  }

  private showTab(index: number): void {
    const { type, note } = TABS[index];
    this.lbl_note.text = L.getLan(note);
    this.list.array = rowsOf(C.TeamPvpRewardCfg)
      .filter(({ rewardType }) => rewardType === type)
      .sort((a, b) => a.rankingMin - b.rankingMin);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_1171026];
  }

  override handleMessage(): void {
    if (this.visible) this.close();
  }
}
