import { RoleData } from '#app/data/RoleData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface MoonCardRewardItem extends Nodes<'moonCard/MoonCardRewardItem'> {}

const TEXT_LEVEL = 1802010;
const MAX_REWARDS = 3;

export class MoonCardRewardItem extends ItemBox<Cfg<'VIPCfg'>> {
  protected override dataChanged(): void {
    const { level, otherRew } = this.item;
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, level);
    this.img_own.visible = level === RoleData.vipLv;
    this.rewards.show(otherRew.slice(0, MAX_REWARDS));
  }
}
