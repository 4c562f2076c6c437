import { getNameByCardId } from '#app/data/hero/cards';
import { AView } from '#core/base/AView';
import { SRotation } from '#core/script/SRotation';
import type { Nodes } from '#generated/nodes';

export interface HeroChangeSucc extends Nodes<'tips/HeroChangeSucc'> {}

/** The hero that a swap has brought. `heroId` is a card id. */
export class HeroChangeSucc extends AView<{ heroId: number }> {
  override $viewName = 'HeroChangeSucc';

  protected override onCreate(): void {
    const cardId = this.data.heroId;
    this.icon.setHeroCardId(cardId);
    this.lbl_name.text = getNameByCardId(cardId);
    this.img_light.addScript(SRotation);
  }
}
