import { TowerData } from '#app/data/TowerData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface TowerReward extends Nodes<'tower/TowerReward'> {}

const TEXT_FLOOR_GOAL = 1080005;

/** What the chest of a floor holds. */
export class TowerReward extends AView<number> {
  protected override onCreate(): void {
    const floor = this.data;
    this.lbl_goal.text = L.getLanFM(TEXT_FLOOR_GOAL, floor);
    this.rewards.show(TowerData.getAchData(floor)?.rew ?? []);
    this.btn_sure.on('click', this, this.close);
  }
}
