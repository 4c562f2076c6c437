import { DungeonData } from '#app/data/DungeonData';
import type { HeroInfo } from '#app/data/HeroData';
import { ItemBox } from '#core/component/ItemBox';
import type { RetainHero } from '#formats/messages/temple';
import type { Nodes } from '#generated/nodes';
import { showStrength } from './templeUi';

export interface DungeonHeroItem extends Nodes<'dungeon/DungeonHeroItem'> {}

/** One of the player's heroes, or a monster with its life and energy. */
export interface DungeonHeroEntry {
  data?: HeroInfo;
  select?: boolean;
  monster?: RetainHero;
}

export class DungeonHeroItem extends ItemBox<DungeonHeroEntry> {
  protected override dataChanged(): void {
    const { data, select = false, monster } = this.item;
    if (data) this.icon.setData(data);
    if (monster) this.icon.setHeroCardId(monster.cardId, monster.level);
    this.icon.setGray(monster !== undefined && DungeonData.checkHeroDie(monster));
    this.box_select.visible = select;
    showStrength(this, monster);
  }
}
