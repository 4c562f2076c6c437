import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ShengqiTaskRewardItem extends Nodes<'shengqiTask/ShengqiTaskRewardItem'> {}

/** One band of places, what it requires and what it pays. */
export class ShengqiTaskRewardItem extends ItemBox<Cfg<'HalidomRankCfg'>> {
  protected override dataChanged(): void {
    const { minRank, maxRank, des, minimum, reward } = this.item;
    const isSingle = minRank === maxRank;
    this.badge.visible = isSingle;
    this.badge.rank = minRank;
    showMedalTint(this.img_tint, isSingle ? minRank : 0);
    this.lbl_band.visible = !isSingle;
    this.lbl_band.text = des ? L.getLan(des) : `${minRank}~${maxRank}`;
    this.lbl_minimum.text = `${minimum}层`;
    this.rewards.show(reward);
  }
}
