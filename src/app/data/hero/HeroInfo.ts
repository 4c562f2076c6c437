import { C } from '#core/config/C';
import type { Hero } from '#formats/messages/heroes';
import { getHeroIdByCardId, getHeroJobByCardId, getHeroTeamByCardId, getStarByCardId } from './cards';

/** One hero of a player. Empty gear slots hold 0. */
export interface HeroInfo extends Hero {
  // What follows from the card.
  star: number;
  team: number;
  job: number;
  heroId: number;
}

/** An empty record, for another player's hero or a preview. */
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

/** A shallow copy: the lists are shared. */
export const cloneHeroInfo = (hero: HeroInfo): HeroInfo => ({ ...hero });

/** A server may leave out the crystal's id, which follows from its attributes. */
export function addCrystalId(hero: Hero): Hero {
  if (hero.crisAttrId) hero.crisId ||= C.AttrCrisCfg[hero.crisAttrId]?.crisId ?? 0;
  return hero;
}

/** Updates the fields that derive from the card. */
export function readCard(hero: HeroInfo): HeroInfo {
  const { cardId } = hero;
  hero.star = getStarByCardId(cardId);
  hero.team = getHeroTeamByCardId(cardId);
  hero.job = getHeroJobByCardId(cardId);
  hero.heroId = getHeroIdByCardId(cardId);
  return hero;
}
