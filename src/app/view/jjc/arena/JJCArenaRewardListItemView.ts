import { hasMedal, showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import { LAST_RANK } from '#enums/ladder';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaRewardListItemView extends Nodes<'jjc/arena/JJCArenaRewardListItem'> {}

const MAX_REWARDS = 3;

/** A band of ranks and its rewards. */
export class JJCArenaRewardListItemView extends ItemBox<Cfg<'PvpRewardCfg'>> {
  protected override dataChanged(): void {
    const { rankingMin, rankingMax, reward } = this.item;
    showMedalTint(this.img_tint, rankingMin);
    this.badge.rank = rankingMin;
    this.badge.visible = hasMedal(rankingMin);
    this.lbl_band.visible = !hasMedal(rankingMin);
    this.lbl_band.text = rankingMax === LAST_RANK ? rankingMin : `${rankingMin} - ${rankingMax}`;
    this.rewards.show(reward.slice(0, MAX_REWARDS));
  }
}
