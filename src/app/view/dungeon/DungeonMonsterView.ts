import { DungeonData } from '#app/data/DungeonData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { DungeonHeroItem } from './DungeonHeroItem';

export interface DungeonMonsterView extends Nodes<'dungeon/DungeonMonsterView'> {}

/** The monsters of the current level. */
export class DungeonMonsterView extends AView {
  protected override onCreate(): void {
    for (const monster of DungeonData.getOnStageMonsters().filter(({ cardId }) => C.HeroCfg[cardId])) {
      const cell = this.box_monsters.addChild(new DungeonHeroItem());
      cell.setScale(0.8);
      cell.updateCell({ monster });
      cell.on('click', this, () => R.notifyView(EEvent.HeroPreviewWindowView, { cardId: monster.cardId }));
    }
  }
}
