import type { HeroInfo } from '#app/data/HeroData';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { getHeroAttr, getHeroPower } from '#app/data/hero/strength';

const { hp, def, atk, sd } = HeroAttrKey;

/** Converts an own hero to the format of the other-player hero popup. */
export function toShownHero(hero: HeroInfo) {
  const { id, cardId, level, heroId, guiseTemId, crisAttrId, churingaId } = hero;
  const attributes = getHeroAttr(hero) ?? {};
  return {
    heroEntityInfo: { pos: 0, cardId, level, heroId, guiseTemId },
    heroInfo: {
      rid: id,
      pos: 0,
      properties: [hp, def, atk, sd].map(attr => ({ attr, value: attributes[attr] ?? 0 })),
      power: getHeroPower(hero),
      equips: hero.equipId,
      crisAttrId,
      churingaId,
      epigraphs: hero.epigraphId,
      equipSpirits: hero.equipSpirits,
      warSpirits: hero.warSpirits,
    },
  };
}
