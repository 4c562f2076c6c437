import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showBand } from '../comp/ranks';

export interface GuildKillRankItem extends Nodes<'guild/risk/GuildKillRankItem'> {}

export class GuildKillRankItem extends ItemBox<Cfg<'SociatyRewardCfg'>> {
  protected override dataChanged(): void {
    const { minRanking, maxRanking, killerReward } = this.item;
    showBand(this, minRanking, maxRanking, killerReward);
  }
}
