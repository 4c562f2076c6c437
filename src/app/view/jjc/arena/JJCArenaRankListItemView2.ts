import { showMedalTint } from '#app/components/ranking/RankBadge';
import { ItemBox } from '#core/component/ItemBox';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';
import { showPlayer } from './showPlayer';

export interface JJCArenaRankListItemView2 extends Nodes<'jjc/arena/v2/JJCArenaRankListItem2'> {}

export class JJCArenaRankListItemView2 extends ItemBox<ArenaOpponentInfo> {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.head.on('click', this, () => this.ladder.showLineUp(this.item));
  }

  protected override dataChanged(): void {
    const player = this.item;
    showPlayer(this, player);
    showMedalTint(this.img_tint, player.rank);
    this.badge.rank = player.rank;
    this.lbl_point.text = player.point;
  }
}
