import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface HeroResTipsItem2 extends Nodes<'hero/HeroResTipsItem2'> {}

export interface CardAtLevel {
  cardId: number;
  level?: number;
}

/** A hero's card in a popup's list. */
export class HeroResTipsItem2 extends ItemBox<CardAtLevel> {
  protected override dataChanged(): void {
    this.icon.setHeroCardId(this.item.cardId, this.item.level);
  }
}
