import { C } from '#app/config/C';
import type { Hero } from '#formats/messages/heroes';
import { getHeroIdByCardId, getHeroJobByCardId, getHeroTeamByCardId, getStarByCardId } from './cards';

/** One hero of a player. Whatever is worn is 0 where nothing is. */
export interface HeroInfo extends Hero {
  // What follows from the card.
  star: number;
  team: number;
  job: number;
  heroId: number;
}

/** Somebody else's hero, or none yet. */
export const createHeroInfoInstance = (): HeroInfo => ({
  id: 0,
  cardId: 0,
  level: 0,
  lock: false,
  crisId: 0,
  equipId: [],
  churingaId: 0,
  crisAttrId: 0,
  skillIds: [],
  power: 0,
  guiseId: 0,
  guiseTemId: 0,
  guiseShow: false,
  epigraphId: [],
  equipSpirits: [],
  warSpirits: [],
  star: 0,
  team: 0,
  job: 0,
  heroId: 0,
});

/** Its lists stay those of the other. */
export const cloneHeroInfo = (hero: HeroInfo): HeroInfo => ({ ...hero });

const number = (value: unknown): number => Number(value ?? 0);

/** Long numbers may travel as texts, and empty lists not at all. */
export function normalise(hero: Hero): Hero {
  hero.id = number(hero.id);
  hero.guiseId = number(hero.guiseId);
  hero.guiseTemId = number(hero.guiseTemId);
  hero.equipId ??= [];
  hero.skillIds ??= [];
  hero.epigraphId ??= [];
  hero.equipSpirits ??= [];
  hero.warSpirits ??= [];
  for (const cast of hero.equipSpirits) cast.num = number(cast.num);
  for (const spirit of hero.warSpirits) {
    spirit.id = number(spirit.id);
    spirit.extraAttr ??= [];
  }
  // The crystal can be told by the attributes that it gives.
  if (hero.crisAttrId) hero.crisId ??= C.AttrCrisCfg[hero.crisAttrId]?.crisId ?? 0;
  return hero;
}

/** Reads again from the card what follows from it. */
export function readCard(hero: HeroInfo): HeroInfo {
  const { cardId } = hero;
  hero.star = getStarByCardId(cardId);
  hero.team = getHeroTeamByCardId(cardId);
  hero.job = getHeroJobByCardId(cardId);
  hero.heroId = getHeroIdByCardId(cardId);
  return hero;
}
