import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossRankView extends Nodes<'jjc/cross/JJCCrossRank'> {}

const TEXT_UNRANKED = 1091020;
const TEXT_RANK = 1091022;

/** The melee's ranking. */
export class JJCCrossRankView extends AView {
  protected override onCreate(): void {
    this.showOwnPoints();
    JJCCrossModel.ArenaCrossPreMatchGetRankReq_261006();
  }

  protected override reactions(): Reactions {
    return { [EEvent.jjc_261005]: () => this.showOwnPoints(), [EEvent.jjc_261006]: this.showRanking.bind(this) };
  }

  private showOwnPoints(): void {
    this.lbl_myPoint.text = JJCCrossData.meleeData?.point ?? 0;
  }

  private showRanking({ items, rank }: Reply<ProtoDef.onArenaCrossPreMatchGetRankReq_261006>): void {
    this.lbl_myRank.text = rank ? L.getLanFM(TEXT_RANK, rank) : L.getLan(TEXT_UNRANKED);
    this.list.array = items;
  }
}
