import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GuildMatchRewardItem extends Nodes<'guild/battle/GuildMatchRewardItem'> {}

export class GuildMatchRewardItem extends ItemBox<Cfg<'SociatyBattleCraftCfg'>> {
  protected override dataChanged(): void {
    const { gradType, des, reward } = this.item;
    this.img_league.src = PathMgr.getRes(`guild/battle/league_${gradType}.png`);
    this.lbl_title.text = L.getLan(des);
    this.rewards.show(reward);
  }
}
