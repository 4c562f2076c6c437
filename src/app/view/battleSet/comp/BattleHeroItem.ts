import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getStarByCardId } from '#app/data/hero/cards';
import { AComponent } from '#core/component/AComponent';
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
    const { icon, img_place, lbl_pos, box_bars } = this;
    icon.visible = Boolean(hero);
    img_place.visible = lbl_pos.visible = !hero;
    if (hero) icon.setData({ ...hero, star: getStarByCardId(hero.cardId ?? 0) });
    else box_bars.visible = false;
  }

  /** Shows the hero's health, from 0 to 1. */
  showBlood(share: number): void {
    const { box_bars, bar_energy, img_hp } = this;
    box_bars.visible = true;
    bar_energy.visible = false;
    img_hp.scaleX = Math.max(0, Math.min(1, share));
  }
}
