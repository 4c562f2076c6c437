import { ActCardsData } from '#app/data/ActCardsData';
import { ItemBox } from '#core/component/ItemBox';
import { ECardState } from '#enums/activityGames';
import type { Data2 } from '#formats/messages/activityGames';
import type { Nodes } from '#generated/nodes';

export interface ActCell6223 extends Nodes<'activity/lucky6223/ActCell6223'> {}

export class ActCell6223 extends ItemBox<Data2> {
  protected override dataChanged(): void {
    const { value, value2 } = this.item;
    const isFlipped = value === ECardState.Flipped;
    const reward = isFlipped ? ActCardsData.getReward(value2)?.reward[0] : undefined;
    this.img_have.visible = !isFlipped;
    this.itemIcon.visible = reward !== undefined;
    if (reward) this.itemIcon.setItemJSON(reward);
  }
}
