import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showBand } from '../comp/ranks';

export interface GuildTaskRewardItem extends Nodes<'guild/task/GuildTaskRewardItem'> {}

export class GuildTaskRewardItem extends ItemBox<Cfg<'MissionRewardCfg'>> {
  protected override dataChanged(): void {
    const { minRanking, maxRanking, killerReward } = this.item;
    showBand(this, minRanking, maxRanking, killerReward);
  }
}
