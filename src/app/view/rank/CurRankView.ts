import type { Node } from '#engine';
import { RankListType } from '#enums/rank';
import { RANK_LISTS } from './lists';
import { openRows, RankPage } from './RankPage';

/** Who stands where now. Each list is made, and asks the server, when its tab is first chosen. */
export class CurRankView extends RankPage {
  private readonly lists = new Map<number, Node>();

  protected override tabRows() {
    return openRows(RankListType.Current).filter(({ funId }) => RANK_LISTS[funId]);
  }

  protected override showFunction(funId: number): void {
    if (!this.lists.has(funId)) {
      const list = Object.assign(new RANK_LISTS[funId]!(), { top: 0, bottom: 0 });
      this.lists.set(funId, this.box_list.addChild(list));
    }
    for (const [id, list] of this.lists) list.visible = id === funId;
  }
}
