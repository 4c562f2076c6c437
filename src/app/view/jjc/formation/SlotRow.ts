import type { BattleHeroItem } from '#app/view/battleSet/comp/BattleHeroItem';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface SlotRow extends Nodes<'jjc/formation/SlotRow'> {}

/** The six slots of one team, side by side. */
export class SlotRow extends AComponent {
  get places(): BattleHeroItem[] {
    const { hero1, hero2, hero3, hero4, hero5, hero6 } = this;
    return [hero1, hero2, hero3, hero4, hero5, hero6];
  }
}
