import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { RankModel } from '#app/model/RankModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { RankFuncType } from '#enums/rank';
import type { Nodes } from '#generated/nodes';

export interface HistoryRoleRank extends Nodes<'rank/HistoryRoleRankView'> {}

const TEXT_FIRST_TEAMS = 1002019;

/** The first players who reached a milestone. */
export class HistoryRoleRank extends AView<{ type: number; subtype: number }> {
  protected override onCreate(): void {
    const { type, subtype } = this.data;
    if (type === RankFuncType.EMengDiGong) this.popUp.title = L.getLan(TEXT_FIRST_TEAMS);
    RankModel.getHisRankRoles(type, subtype);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.updateRankRole]: ({ ranks }) =>
        (this.list.array = ranks.flatMap(({ role, time }, i): RankingEntry[] =>
          role ? [{ ...role, rank: i + 1, score: '', detail: TimeUtils.dateFormat('yyyy-MM-dd hh:mm:ss', time) }] : [],
        )),
    };
  }
}
