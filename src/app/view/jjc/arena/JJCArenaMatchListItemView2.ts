import { ItemBox } from '#core/component/ItemBox';
import { EFuncType } from '#enums/EFuncType';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';
import type { Nodes } from '#generated/nodes';
import { challenge, showFightCost } from './challenge';
import { showPlayer } from './showPlayer';

export interface JJCArenaMatchListItemView2 extends Nodes<'jjc/arena/v2/JJCArenaMatchListItem2'> {}

export class JJCArenaMatchListItemView2 extends ItemBox<ArenaOpponentInfo> {
  protected override onCreate(): void {
    this.btn_fight.on('click', this, () => challenge(this.itemData!.id, EFuncType.JJC));
  }

  protected override dataChanged(): void {
    showPlayer(this, this.itemData!);
    showFightCost(this.btn_fight);
    this.lbl_point.text = this.itemData!.point;
  }
}
