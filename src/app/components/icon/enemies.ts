import { HeroIcon } from '#app/components/extend/HeroIcon';
import { getMonsterPower } from '#app/data/hero/strength';
import { monstersOf } from '#app/data/monsters';
import { AUtils } from '#app/utils/AUtils';
import type { AComponent } from '#core/component/AComponent';
import type { Node } from '#engine';
import type { Cfg } from '#formats/records';

const ICON_SCALE = 0.75;
const ICON_STEP = 106;

/** Shows the monsters of a group as icons, and their power. */
export function showEnemies(view: { box_enemy: Node; lbl_power: { text: string | number } }, group: number): void {
  const monsters = monstersOf(group);
  const power = monsters.reduce((sum, { cardId, lel }) => sum + getMonsterPower(cardId, lel), 0);
  view.lbl_power.text = AUtils.numberFormat(power);
  const icon = ({ cardId, lel }: Cfg<'MonsterCfg'>) => {
    const hero = new HeroIcon();
    hero.setHeroCardId(cardId, lel);
    hero.mouseEnabled = false;
    return hero;
  };
  lineUp(view.box_enemy, monsters.map(icon), 10);
}

/** Puts icons side by side into the middle of a box. */
export function lineUp(box: Node, icons: readonly AComponent[], overlap: number): void {
  const left = (box.width - (ICON_STEP * icons.length - overlap)) / 2;
  for (const [i, icon] of icons.entries()) {
    box.addChild(icon).setScale(ICON_SCALE);
    icon.x = left + i * ICON_STEP;
  }
}
