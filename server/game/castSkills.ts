import { CASTING_QUALITY, CASTING_STAR } from '#enums/gear';
import type { Hero } from '#formats/messages/heroes';
import type { Cfg } from '#formats/records';
import { tables } from '../tables';

export const wornOn = (hero: Hero, part: number): Cfg<'EquipCfg'> | undefined =>
  hero.equipId.map(id => tables.EquipCfg.get(id)).find(piece => piece?.equipPart === part);

export const castingStep = (part: number, level: number): Cfg<'EquipSpiritCfg'> | undefined =>
  [...tables.EquipSpiritCfg.values()].find(row => row.type === part && row.level === level);

/** The hero's casting skills, when it can be cast. */
export function castingOf(hero: Hero): Cfg<'EquipSpiritSkillCfg'> | undefined {
  const { heroId = 0, star = 0 } = tables.HeroCfg.get(hero.cardId) ?? {};
  const row = tables.EquipSpiritSkillCfg.get(heroId);
  return row?.open === 1 && star >= CASTING_STAR ? row : undefined;
}

/** The skills that count for a hero. One who can be cast has all of them, with cast skills in place of its own. */
export function skillIdsOf(hero: Hero): number[] {
  const own = tables.HeroCfg.get(hero.cardId)?.skill ?? [];
  const casting = castingOf(hero);
  if (!casting) return own.filter(({ open }) => open <= hero.level).map(({ skillId }) => skillId);
  const lists = [casting.skill1, casting.skill2, casting.skill3, casting.skill4];
  return own.map(({ skillId }, i) => {
    const piece = wornOn(hero, i + 1);
    const cast = hero.equipSpirits.find(({ id }) => id === i + 1)?.num ?? 0;
    const level = piece && piece.quality >= CASTING_QUALITY ? Math.min(cast, piece.starLevel) : 0;
    return level > 0 ? lists[i][level - 1] : skillId;
  });
}
