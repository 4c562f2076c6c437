import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { LAST_BAND_RANK } from '#enums/guildModes';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showBand } from '../comp/ranks';

export interface GuildExploreRewardItem extends Nodes<'guild/explore/GuildExploreRewardItem'> {}

const TEXT_AFTER_RANK = 5000260;

export class GuildExploreRewardItem extends ItemBox<Cfg<'SociatyTreasureRankCfg'>> {
  protected override dataChanged(): void {
    // In this table `maxRanking` is the better rank.
    const { maxRanking: best, minRanking: worst, killerReward } = this.item;
    showBand(this, best, worst, killerReward);
    if (worst > LAST_BAND_RANK) this.lbl_band.text = L.getLanFM(TEXT_AFTER_RANK, best - 1);
  }
}
