import { ItemBox } from '#core/component/ItemBox';
import { EFuncType } from '#enums/EFuncType';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { Nodes } from '#generated/nodes';
import { challenge, showFightCost } from './challenge';
import { LADDER_ARENA } from './Ladder';
import { showPlayer } from './showPlayer';

export interface JJCArenaMatchListItemView2 extends Nodes<'jjc/arena/v2/JJCArenaMatchListItem2'> {}

export class JJCArenaMatchListItemView2 extends ItemBox<ArenaOpponentInfo> {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.head.on('click', this, () => this.ladder.showLineUp(this.item));
    this.btn_fight.on('click', this, () => challenge(this.ladder, this.item.id, EFuncType.JJC));
  }

  protected override dataChanged(): void {
    showPlayer(this, this.item);
    showFightCost(this.ladder, this.btn_fight);
    this.lbl_point.text = this.item.point;
  }
}
