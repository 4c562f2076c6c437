import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import type { ArenaCrossPreMatchRankItem } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { showAthlete } from './showAthlete';

export interface JJCCrossRankListItemView extends Nodes<'jjc/cross/JJCCrossRankListItem'> {}

export class JJCCrossRankListItemView extends ItemBox<ArenaCrossPreMatchRankItem> {
  protected override dataChanged(): void {
    const { rank, point, vip } = this.item;
    showAthlete(this, this.item);
    showMedalTint(this.img_tint, rank);
    this.badge.rank = rank;
    this.lbl_point.text = point;
    this.lbl_vip.text = `v${vip}`;
  }
}
