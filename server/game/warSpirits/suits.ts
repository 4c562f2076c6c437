import type { Hero } from '#formats/messages/heroes';
import type { Cfg, Gain } from '#formats/records';
import { tables } from '../../tables';

const wornRows = (hero: Hero) => hero.warSpirits.flatMap(({ tid }) => tables.WarSpiritEquipCfg.get(tid) ?? []);

/** The suits of which the hero wears `count` pieces, each at the star that so many of them reach. */
function activeSuits(hero: Hero, count: number): Cfg<'WarSpiritSuitCfg'>[] {
  const worn = wornRows(hero).sort((a, b) => b.starLevel - a.starLevel);
  if (worn.length < count) return [];
  return [...tables.WarSpiritSuitCfg.values()].filter(
    ({ suitId, star }) => worn.filter(row => row.suitId === suitId)[count - 1]?.starLevel === star,
  );
}

export const warSpiritGains = (hero: Hero): Gain[] => [
  ...wornRows(hero).map(({ equipAttr }) => equipAttr),
  ...hero.warSpirits.flatMap(({ extraAttr }) =>
    extraAttr.map(({ id, num }) => {
      const { attrType, attrId } = tables.WarSpiritAttrCfg.get(id)!;
      return { type: attrType, attr: attrId, num };
    }),
  ),
  ...activeSuits(hero, 2).map(({ suitAttr2 }) => suitAttr2),
  ...activeSuits(hero, 4).flatMap(({ suitAttr4, suitSkill4 }) => (suitSkill4 ? [] : [suitAttr4])),
];

/** They act in fights only, and add nothing to the hero's power. */
export const suitSkillsOf = (hero: Hero): number[] =>
  activeSuits(hero, 4).flatMap(({ suitSkill4 }) => suitSkill4 || []);
