import { JJCData } from '#app/data/JJCData';
import { RoleData } from '#app/data/RoleData';
import { JJCModel } from '#app/model/JJCModel';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { ownRankText } from './RankTable';

export interface JJCRankView extends Nodes<'rank/CurRankSkin3'> {}

/** The ladder arena's ranking. */
export class JJCRankView extends AComponent {
  protected override onCreate(): void {
    this.lbl_own.text = ownRankText();
    JJCModel.ArenaGetInfoReq_110002();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_110002];
  }

  override handleMessage(): void {
    const ranks = JJCData.arenaRanks;
    this.list.update(ranks);
    this.lbl_own.text = ownRankText(ranks.find(({ id }) => RoleData.checkIsMy(id))?.rank);
  }
}
