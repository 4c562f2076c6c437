import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActRankRewardItem6230 extends Nodes<'activity/act6230/ActRankRewardItem6230'> {}

/** A range of ranks, its rewards, and the count that they need. */
export class ActRankRewardItem6230 extends ItemBox<Cfg<'BusActCumulativeRankCfg'>> {
  protected override dataChanged(): void {
    const { count, des, times, reward } = this.item;
    const isOnePlace = count.min === count.max;
    this.badge.visible = isOnePlace;
    this.badge.rank = count.min;
    this.lbl_rank.visible = !isOnePlace;
    this.lbl_rank.text = des ? L.getLan(des) : `${count.min}~${count.max}`;
    this.lbl_count.text = times;
    this.m_ListReward.show(reward);
  }
}
