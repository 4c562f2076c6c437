import { DungeonData } from '#app/data/DungeonData';
import { RoleData } from '#app/data/RoleData';
import { DungeonModel } from '#app/model/DungeonModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { levelKindOf } from './templeUi';

export interface DungeonRankView extends Nodes<'dungeon/DungeonRankView'> {}

/** The highest levels reached in this cycle, and the player's own place. */
export class DungeonRankView extends AView {
  protected override onCreate(): void {
    DungeonModel.ReqDungeonRank();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.DungeonRank_Update]: ranks => {
        const own = ranks.find(({ rid }) => rid === RoleData.rid);
        const place = own
          ? TextUtils.setColorString(own.rank, '#008409')
          : TextUtils.setColorString('未上榜', '#F43D26');
        const kind = levelKindOf(DungeonData.getCurLvCfg()?.id ?? 0);
        this.list.array = ranks;
        this.lbl_rank.text = `我的排名:${place}`;
        this.lbl_level.text = `${kind}:${TextUtils.setColorString(own?.maxLevel ?? 0, '#D86601')}`;
      },
    };
  }
}
