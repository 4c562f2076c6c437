import { HeroData } from '#app/data/HeroData';
import { getHeroPower } from '#app/data/hero/strength';

/** The power of the player's heroes with these ids. Empty slots and heroes who are gone count nothing. */
export const powerOfHeroes = (ids: readonly number[]): number =>
  ids.flatMap(id => HeroData.getHeroById(id) ?? []).reduce((sum, hero) => sum + getHeroPower(hero), 0);
