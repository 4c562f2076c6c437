import { GuildBossModel } from '#app/model/GuildBossModel';
import { TextUtils } from '#app/utils/TextUtils';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { rankLine } from '../comp/ranks';
import { GuildView } from '../GuildView';
import { Ink } from '../rows';

export interface GuildExploreRank extends Nodes<'guild/explore/GuildExploreRank'> {}

const TEXT_OWN_POINTS = 5000259;

/** The members' points in the treasure hunt. */
export class GuildExploreRank extends GuildView {
  protected override onCreate(): void {
    GuildBossModel.ReqTreasureRank();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveTreasureRank]: ({ rank, my }) => {
        this.list.array = rank;
        this.lbl_rank.text = rankLine(my?.rank);
        this.lbl_point.text = L.getLanFM(TEXT_OWN_POINTS, TextUtils.setColorString(my?.point ?? 0, Ink.Green));
      },
    };
  }
}
