import { DungeonData } from '#app/data/DungeonData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface DungeonRewardView extends Nodes<'dungeon/DungeonRewardView'> {}

/** The rewards for fights that were not skipped. */
export class DungeonRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = DungeonData.getTargets();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.DungeonReward_Update];
  }

  override handleMessage(): void {
    this.list.redraw();
  }
}
