import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface HeroItem extends Nodes<'bag/HeroItem'> {}

/** A hero beside the gear that it wears. */
export class HeroItem extends AComponent {
  setData(hero: HeroIconData): void {
    this.icon.setData(hero);
  }
  setHeroCardId(cardId: number, level = 0): void {
    this.icon.setHeroCardId(cardId, level);
  }
}
