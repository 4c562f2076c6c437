import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaRecordView extends Nodes<'jjc/arena/JJCArenaRecord'> {}

/** The player's recent fights, the newest first. */
export class JJCArenaRecordView extends AView {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.ladder.askRecords();
  }

  /** It gets no notifications while a battle or the ticket dialog hides it. */
  override onRefresh(): void {
    this.ladder.askRecords();
  }

  protected override doDestroy(): void {
    R.notifyView(this.ladder.events.attacked, { show: false });
  }

  override getObservers(): NotificationName[] {
    return [this.ladder.events.records, EEvent.ItemBuyTipsSucc, this.ladder.events.info, this.ladder.events.attacked];
  }

  override handleMessage(name: string): void {
    if (!this.visible) return;
    if (name === this.ladder.events.info || name === this.ladder.events.attacked) this.ladder.askRecords();
    else if (this.ladder.data.arenaRecords)
      this.list.update([...this.ladder.data.arenaRecords].sort((a, b) => b.time - a.time));
  }
}
