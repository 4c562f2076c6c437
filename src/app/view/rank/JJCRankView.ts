import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCRankView extends Nodes<'rank/CurRankSkin3'> {}

/** The ladder arena's ranking. */
export class JJCRankView extends AComponent {
  protected override onCreate(): void {
    JJCModel.ArenaGetInfoReq_110002();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_110002];
  }

  override handleMessage(): void {
    this.list.update(JJCData.arenaRanks);
  }
}
