import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaRecordView extends Nodes<'jjc/arena/JJCArenaRecord'> {}

/** The player's recent fights, the newest first. */
export class JJCArenaRecordView extends AView {
  protected override onCreate(): void {
    JJCModel.ArenaGetFightReportReq_110007();
  }

  /** It hears nothing while a battle or the ticket dialog hides it. */
  override onRefresh(): void {
    JJCModel.ArenaGetFightReportReq_110007();
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.jjc_110012, { show: false });
  }

  override getObservers(): string[] {
    return [EEvent.jjc_110007, EEvent.ItemBuyTipsSucc, EEvent.jjc_110001, EEvent.jjc_110012];
  }

  override handleMessage(name: string): void {
    if (!this.visible) return;
    if (name === EEvent.jjc_110001 || name === EEvent.jjc_110012) JJCModel.ArenaGetFightReportReq_110007();
    else if (JJCData.arenaRecords) this.list.update([...JJCData.arenaRecords].sort((a, b) => b.time - a.time));
  }
}
