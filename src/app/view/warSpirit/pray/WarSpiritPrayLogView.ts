import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritPrayLogView extends Nodes<'warSpirit/pray/WarSpiritPrayLogView'> {}

/** The player's own prizes of the prayer, and the rare ones of the whole server. */
export class WarSpiritPrayLogView extends AView {
  protected override onCreate(): void {
    this.list_own.array = HeroWarSpiritData.prayData?.luckDrawList.map(rewId => ({ name: '', rewId })) ?? [];
    this.handleMessage();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.WarSpiritPrayLogUpdate];
  }
  override handleMessage(): void {
    this.list_server.update(HeroWarSpiritData.prayData?.msgWinningRecord ?? []);
  }
}
