import { showPrizeLight } from '#app/components/icon/prizeLight';
import { ItemData } from '#app/data/ItemData';
import type { WeekBox } from '#app/data/LadderData';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaBoxView extends Nodes<'jjc/arena/JJCArenaBox'> {}

/** A week box on the ladder's bar. A tap claims it when it is ready, and else shows its contents. */
export class JJCArenaBoxView extends AComponent {
  protected readonly ladder = LADDER_ARENA;
  private box?: WeekBox;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  override getObservers(): NotificationName[] {
    return [this.ladder.events.boxes];
  }

  override handleMessage(): void {
    this.show(this.box);
  }

  show(box?: WeekBox): void {
    this.box = box;
    this.visible = box !== undefined;
    if (!box) return;
    const { icon, lbl_count, box_light } = this;
    const state = this.ladder.data.getBoxState(box);
    lbl_count.text = box.count;
    icon.setItemJSON(box.reward[0]);
    icon.setGray(state === 'claimed');
    showPrizeLight(box_light, state === 'ready');
  }

  private onTap(): void {
    const { box } = this;
    if (!box) return;
    if (this.ladder.data.getBoxState(box) === 'ready') this.ladder.claimBox(box.boxId);
    else ItemData.showItemInfo(box.reward[0].attr, box.reward[0].id);
  }
}
