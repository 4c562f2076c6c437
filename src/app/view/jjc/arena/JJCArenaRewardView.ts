import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { RankRewardType } from '#enums/ladder';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaRewardView extends Nodes<'jjc/arena/JJCArenaReward'> {}

const TEXT_UNRANKED = 1091084;
const TABS = [
  { type: RankRewardType.Daily, title: 1091082 },
  { type: RankRewardType.Season, title: 1091083 },
];

/** What each rank is paid, daily and at the season's end. */
export class JJCArenaRewardView extends AView {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.onRefresh();
    this.list_tab.array = TABS.map(({ title }) => ({ text: L.getLan(title) }));
    this.list_tab.selectHandler = index => this.showTab(index);
    this.list_tab.selectedIndex = 0;
  }

  override onRefresh(): void {
    this.lbl_myRank.text = this.ladder.data.arenaData?.rank || L.getLan(TEXT_UNRANKED);
  }

  protected override reactions(): Reactions {
    return { [this.ladder.events.info]: () => this.onRefresh() };
  }

  private showTab(index: number): void {
    const { type } = TABS[index];
    this.list.array = this.ladder.data.getRewardConfig(type);
    this.box_myRank.visible = type === RankRewardType.Daily;
    this.lbl_note.text = L.getLan(this.ladder.rewardNotes[index]);
  }
}
