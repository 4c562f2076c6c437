import { DungeonData } from '#app/data/DungeonData';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { RetainHero } from '#formats/messages/temple';
import type { Nodes } from '#generated/nodes';
import { showStrength } from './templeUi';

export interface DungeonBigItem extends Nodes<'dungeon/DungeonBigItem'> {}

/** A hero of the party, with its life and energy. */
export class DungeonBigItem extends AComponent {
  private shownHp = 0;

  setData(unit: RetainHero, isSelected: boolean): void {
    this.icon.setHeroCardId(unit.cardId, unit.level);
    this.icon.setGray(DungeonData.checkHeroDie(unit));
    showStrength(this, unit);
    this.setSelect(isSelected);
    if (unit.curHp > this.shownHp) this.playHeal();
    this.shownHp = unit.curHp;
  }

  setSelect(isSelected: boolean): void {
    this.img_select.visible = isSelected;
  }

  private playHeal(): void {
    const heal = this.box_heal.addChild(new Skeleton(PathMgr.getDragonbone('HuiXue')));
    heal.on('stopped', this, () => heal.destroy());
    heal.play('1');
  }
}
