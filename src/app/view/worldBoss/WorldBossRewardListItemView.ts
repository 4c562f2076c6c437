import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WorldBossRewardListItemView extends Nodes<'worldBoss/WorldBossRewardListItem'> {}

const MAX_REWARDS = 3;

export class WorldBossRewardListItemView extends ItemBox<{ row: Cfg<'BossRewardCfg'>; bossId: number }> {
  protected override dataChanged(): void {
    const { row, bossId } = this.item;
    const { rankingMin, rankingMax } = row;
    const isOnePlace = rankingMin === rankingMax;
    const rewards = [row.reward1, row.reward2, row.reward3][(C.BossCfg[bossId]?.difficulty ?? 0) - 1] ?? [];
    this.badge.visible = isOnePlace;
    this.badge.rank = rankingMin;
    showMedalTint(this.img_tint, isOnePlace ? rankingMin : 0);
    this.lbl_places.text = isOnePlace ? '' : `${rankingMin} - ${rankingMax}`;
    this.rewards.show(rewards.slice(0, MAX_REWARDS));
  }
}
