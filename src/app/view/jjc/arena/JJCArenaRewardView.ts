import { L } from '#app/config/L';
import { JJCData } from '#app/data/JJCData';
import { AView } from '#core/base/AView';
import { RankRewardType } from '#enums/ladder';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaRewardView extends Nodes<'jjc/arena/JJCArenaReward'> {}

const TEXT_UNRANKED = 1091084;
const TABS = [
  { type: RankRewardType.Daily, title: 1091082, note: 1091104 },
  { type: RankRewardType.Season, title: 1091083, note: 1091103 },
];

/** What each rank is paid, daily and at the season's end. */
export class JJCArenaRewardView extends AView {
  protected override onCreate(): void {
    this.lbl_myRank.text = JJCData.arenaData?.rank || L.getLan(TEXT_UNRANKED);
    this.list_tab.array = TABS.map(({ title }) => ({ text: L.getLan(title) }));
    this.list_tab.selectHandler = index => this.showTab(index);
    this.list_tab.selectQuietly(0);
    this.showTab(0);
  }

  private showTab(index: number): void {
    const { type, note } = TABS[index];
    this.list.array = JJCData.getRewardConfig(type);
    this.box_myRank.visible = type === RankRewardType.Daily;
    this.lbl_note.text = L.getLan(note);
  }
}
