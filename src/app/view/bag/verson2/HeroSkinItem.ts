import { ItemBox } from '#core/component/ItemBox';
import type { GuiseData } from '#formats/messages/skins';
import type { Nodes } from '#generated/nodes';

export interface HeroSkinItem extends Nodes<'bag/verson2/HeroSkinItem'> {}

/** A skin that the player owns. */
export class HeroSkinItem extends ItemBox<GuiseData> {
  protected override dataChanged(): void {
    const { guiseId, heroId } = this.item;
    this.card.updateCell({ skinId: guiseId });
    this.img_use.visible = heroId !== 0;
  }
}
