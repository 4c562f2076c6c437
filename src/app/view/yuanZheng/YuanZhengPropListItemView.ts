import { HeroChoiceCell, TICK } from '#app/components/extend/HeroChoiceCell';
import type { HeroEntityInfo } from '#formats/messages/expedition';
import type { Nodes } from '#generated/nodes';
import { iconOf, shareOf } from './heroLook';

export interface YuanZhengPropListItemView
  extends Pick<Nodes<'yuanZheng/YuanZhengPropListItem'>, 'img_hp' | 'img_energy'> {}

export interface RunHeroEntry {
  hero: HeroEntityInfo;
  isChosen: boolean;
}

/** A hero of the run with its health and energy, to choose for a prop or a rebirth. */
export class YuanZhengPropListItemView extends HeroChoiceCell<RunHeroEntry> {
  protected override dataChanged(): void {
    const { hero, isChosen } = this.item;
    this.showHero(iconOf(hero), isChosen ? TICK : undefined);
    this.img_hp.scaleX = shareOf(hero.hp);
    this.img_energy.scaleX = shareOf(hero.energy);
  }
}
