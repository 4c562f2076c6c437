import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritPrayLogView extends Nodes<'warSpirit/pray/WarSpiritPrayLogView'> {}

/** The player's own prizes of the prayer, and the rare ones of the whole server. */
export class WarSpiritPrayLogView extends AView {
  protected override onCreate(): void {
    this.handleMessage();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.WarSpiritPrayLogUpdate, EEvent.WarSpiritPrayUpdate];
  }
  override handleMessage(): void {
    const { prayData } = HeroWarSpiritData;
    // Until the server has told them, an empty list would say that there are no records.
    if (!prayData) return;
    this.list_own.update(prayData.luckDrawList.map(rewId => ({ name: '', rewId })));
    this.list_server.update(prayData.msgWinningRecord);
  }
}
