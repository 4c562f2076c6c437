import type { HeroInfo } from '#app/data/HeroData';
import { HeroAttrKey } from '#app/data/hero/attributes';
import { getHeroAttr, getHeroPower } from '#app/data/hero/strength';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';

const { hp, def, atk, sd } = HeroAttrKey;

/** Opens the popup that also shows other players' heroes. */
export function showHeroInfo(hero: HeroInfo | null | undefined): void {
  if (!hero) return;
  const { id, cardId, level, heroId, guiseTemId, crisAttrId, churingaId } = hero;
  const attributes = getHeroAttr(hero) ?? {};
  const shown = {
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
  R.notifyView(EEvent.HeroInfoView, shown);
}
