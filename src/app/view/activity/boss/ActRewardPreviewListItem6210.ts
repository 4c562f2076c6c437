import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActRewardPreviewListItem6210 extends Nodes<'activity/a6210/ActRewardPreviewListItem6210'> {}

export class ActRewardPreviewListItem6210 extends ItemBox<Cfg<'BusActBossDamageCfg'>> {
  protected override dataChanged(): void {
    this.lbl_damage.text = L.getLan(this.item.damageDes);
    this.rewards.show(this.item.reward);
  }
}
