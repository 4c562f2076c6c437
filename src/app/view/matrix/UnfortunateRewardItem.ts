import { hasMedal } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface UnfortunateRewardItem extends Nodes<'matrix/UnfortunateRewardItem'> {}

/** A band of ranks with its rewards. The first three bands have a medal. */
export class UnfortunateRewardItem extends ItemBox<Cfg<'BadluckrewardCfg'>> {
  protected override dataChanged(): void {
    const { minRank, maxRank, content } = this.item;
    this.badge.visible = hasMedal(this.index + 1);
    this.badge.rank = this.index + 1;
    this.lbl_ranks.text = `${minRank}-${maxRank}`;
    this.rewards.show(content);
  }
}
