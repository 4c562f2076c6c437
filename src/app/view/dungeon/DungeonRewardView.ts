import { DungeonData } from '#app/data/DungeonData';
import { AView } from '#core/base/AView';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface DungeonRewardView extends Nodes<'dungeon/DungeonRewardView'> {}

/** The rewards for fights that were not skipped. */
export class DungeonRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = DungeonData.getTargets();
  }

  override getObservers(): string[] {
    return [EEvent.DungeonReward_Update];
  }

  override handleMessage(): void {
    this.list.redraw();
  }
}
