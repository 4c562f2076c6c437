import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getStarByCardId } from '#app/data/hero/cards';
import { AComponent } from '#core/component/AComponent';
import { clamp, type Node } from '#engine';
import type { Nodes } from '#generated/nodes';
import { heroOf } from '../modes';

export interface BattleHeroItem extends Nodes<'battleSet/BattleHeroItem'> {}

/** A place in a formation: a hero, or the number of the place. */
export class BattleHeroItem extends AComponent {
  formationType = 0;
  private hid = 0;
  private hero: HeroInfo | null = null;

  setPos(place: number): void {
    this.lbl_pos.text = place;
  }

  setData(id: number): void {
    this.hid = id;
    const hero = heroOf(this.formationType, id);
    this.show(hero);
    this.lbl_help.visible = hero !== undefined && !HeroData.getHeroExist(id);
  }

  setData2Data(hero: HeroInfo | null): void {
    this.hero = hero;
    this.show(hero);
  }
  getData(): HeroInfo | null {
    return this.hero;
  }
  getHid(): number {
    return this.hid;
  }

  show(hero: HeroIconData | null | undefined): void {
    const { icon, img_place, lbl_pos } = this;
    icon.visible = Boolean(hero);
    img_place.visible = lbl_pos.visible = !hero;
    if (hero) icon.setData({ ...hero, star: getStarByCardId(hero.cardId ?? 0) });
    else this.hideBlood();
  }

  /** Shows the hero's health, from 0 to 1, without the energy. */
  showBlood(share: number): void {
    this.box_bars.visible = true;
    this.hideEnergy();
    fill(this.img_hp, share);
  }
  hideBlood(): void {
    this.box_bars.visible = false;
  }
  /** Below the health. */
  showEnergy(share: number): void {
    this.bar_energy.visible = true;
    fill(this.img_energy, share);
  }
  hideEnergy(): void {
    this.bar_energy.visible = false;
  }
}

function fill(bar: Node, share: number): void {
  bar.scaleX = clamp(0, 1, share);
}
