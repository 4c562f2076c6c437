import { ActCardsData } from '#app/data/ActCardsData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { ECardState } from '#enums/activityGames';
import type { Data2 } from '#formats/messages/activityGames';
import type { Nodes } from '#generated/nodes';

export interface ActCell6223 extends Nodes<'activity/lucky6223/ActCell6223'> {}

const COLUMNS = 6;

export class ActCell6223 extends ItemBox<Data2> {
  protected override dataChanged(): void {
    const { value, value2 } = this.item;
    const isFlipped = value === ECardState.Flipped;
    const reward = isFlipped ? ActCardsData.getReward(value2)?.reward[0] : undefined;
    this.img_have.visible = !isFlipped;
    // The backs alternate like a chessboard.
    const place = this.index + Math.floor(this.index / COLUMNS);
    this.img_have.src = PathMgr.getRes(`activity/lucky6223/cardBack${1 + (place % 2)}.png`);
    this.itemIcon.visible = reward !== undefined;
    if (reward) this.itemIcon.setItemJSON(reward);
  }
}
