import type { HeroSkillIconView } from '#app/components/extend/HeroSkillIconView';
import type { HeroInfo } from '#app/data/HeroData';
import { getSkillCfg } from '#app/data/hero/cards';
import { getHeroEquipIdByPart2, getSpiritSkillId } from '#app/data/hero/worn';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { CASTING_QUALITY } from '#enums/gear';
import type { Cfg } from '#formats/records';

/** Undefined while the part is locked. */
export const castLevel = ({ equipSpirits }: HeroInfo, part: number): number | undefined =>
  equipSpirits.find(({ id }) => id === part)?.num;

/** The worn piece of a part, if it is good enough for casting. */
export function castablePiece(hero: HeroInfo, part: number): Cfg<'EquipCfg'> | undefined {
  const piece = C.EquipCfg[getHeroEquipIdByPart2(hero, part)];
  return piece && piece.quality >= CASTING_QUALITY ? piece : undefined;
}

/** The skill of a part at a casting level. Level 0 is the hero's own. */
export const skillAt = (hero: HeroInfo, part: number, level: number): number =>
  level ? getSpiritSkillId(hero, part, level) : (C.HeroCfg[hero.cardId]?.skill[part - 1]?.skillId ?? 0);

/** With its part given, a tap on the skill opens its tip. The first part's is the active one. */
export function showSkill(cell: HeroSkillIconView, skillId: number, part = 0): { name: string; desc: string } {
  cell.updateCell({ skillId, isOpen: true, openLv: 0, showTips: part > 0, isFirst: part });
  const { name = 0, desc = 0 } = getSkillCfg(skillId) ?? {};
  return { name: L.getLan(name), desc: L.getLan(desc) };
}
