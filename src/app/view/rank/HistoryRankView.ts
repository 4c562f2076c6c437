import { RankData } from '#app/data/RankData';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { RankListType } from '#enums/rank';
import { CommonHistoryRankView } from './CommonHistoryRankView';
import { openRows, RankPage } from './RankPage';

/** The milestones: one tab for each function that has some. */
export class HistoryRankView extends RankPage {
  private milestones?: CommonHistoryRankView;

  protected override tabRows() {
    const rows = openRows(RankListType.Milestone);
    return rows.filter(row => row === rows.find(({ funId }) => funId === row.funId));
  }

  protected override isRed(funId: number): boolean {
    return rowsOf(C.ListRewardCfg).some(row => row.funId === funId && RankData.red.includes(row.type));
  }

  protected override showFunction(funId: number): void {
    this.milestones ??= this.box_list.addChild(Object.assign(new CommonHistoryRankView(), { top: 0, bottom: 0 }));
    this.milestones.setType(funId);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.updateRankRed];
  }

  override handleMessage(): void {
    this.showTabs();
  }
}
