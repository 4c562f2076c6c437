import { RankData } from '#app/data/RankData';
import { RoleData } from '#app/data/RoleData';
import { RankModel } from '#app/model/RankModel';
import { AComponent } from '#core/component/AComponent';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { RankListType } from '#enums/rank';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface CommonHistoryRankView extends Nodes<'rank/HistoryRankSkin'> {}

type Row = Cfg<'ListRewardCfg'>;

/** Claimable milestones come first, claimed ones last. */
function orderOf({ type, value }: Row): number {
  const { complete, status } = RankData.getStauts(type, value);
  if (!complete) return 1;
  return status ? 2 : 0;
}

/** The milestones of one function. */
export class CommonHistoryRankView extends AComponent {
  private rows: Row[] = [];

  /** Shows what is known at once, and asks for news. */
  setType(funId: number): void {
    const all = rowsOf(C.ListRewardCfg).filter(row => row.funId === funId);
    this.rows = all.filter(({ listType, showLv }) => listType === RankListType.Milestone && showLv <= RoleData.level);
    this.list.array = this.sorted;
    RankModel.getHisRank([...new Set(all.map(({ type }) => type))]);
  }

  private get sorted(): Row[] {
    return [...this.rows].sort((a, b) => orderOf(a) - orderOf(b));
  }

  override getObservers(): NotificationName[] {
    return [EEvent.updateRankInfo, EEvent.updateRankRewInfo];
  }

  override handleMessage(): void {
    this.list.update(this.sorted);
  }
}
