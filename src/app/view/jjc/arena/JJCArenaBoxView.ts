import { ItemData } from '#app/data/ItemData';
import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { showPrizeLight } from '#app/view/charge/prizeLight';
import { AComponent } from '#core/component/AComponent';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaBoxView extends Nodes<'jjc/arena/JJCArenaBox'> {}

/** A week box on the ladder's bar. A tap claims it when it is ready, and else tells what it holds. */
export class JJCArenaBoxView extends AComponent {
  private box?: Cfg<'ArenaBoxCfg'>;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  override getObservers(): string[] {
    return [EEvent.jjc_110005];
  }

  override handleMessage(): void {
    this.show(this.box);
  }

  show(box?: Cfg<'ArenaBoxCfg'>): void {
    this.box = box;
    this.visible = box !== undefined;
    if (!box) return;
    const { icon, lbl_count, box_light } = this.build();
    const state = JJCData.getBoxState(box);
    lbl_count.text = box.count;
    icon.setItemJSON(box.reward[0]);
    icon.setGray(state === 'claimed');
    showPrizeLight(box_light, state === 'ready');
  }

  private onTap(): void {
    const { box } = this;
    if (!box) return;
    if (JJCData.getBoxState(box) === 'ready') JJCModel.ArenaGetPkCountRewardsReq_110005(box.boxId);
    else ItemData.showItemInfo(box.reward[0].attr, box.reward[0].id);
  }
}
