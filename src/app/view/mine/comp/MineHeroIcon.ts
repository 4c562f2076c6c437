import { showHero } from '#app/view/jjc/team/showTeam';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface MineHeroIcon extends Nodes<'mine/comp/MineHeroIcon'> {}

/** A guard of a mine, with its health. */
export class MineHeroIcon extends AComponent {
  setHeroCardId(cardId: number, level: number, guiseTemId = 0): void {
    this.setEmpty();
    showHero(this.icon, { cardId, level, guiseTemId });
  }

  /** In percent. */
  setBlood(health: number): void {
    const { bar_hp, box_fallen } = this;
    Object.assign(bar_hp, { visible: true, max: 100, value: health });
    bar_hp.setLabelShow(false);
    box_fallen.visible = health <= 0;
  }

  /** `isSecret` marks a slot that only its owner may see. */
  setEmpty(isSecret = false): void {
    showHero(this.icon);
    this.img_secret.visible = isSecret;
    this.bar_hp.visible = this.box_fallen.visible = false;
  }
}
