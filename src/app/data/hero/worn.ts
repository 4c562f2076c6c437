import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { EFuncType } from '#enums/EFuncType';
import { CASTING_QUALITY, CASTING_STAR } from '#enums/gear';
import type { Data } from '#formats/messages/shared';
import type { Need } from '#formats/records';
import { HeroData } from '../HeroData';
import { getEquipPart } from '../item/kinds';
import { getHeroSkillByCardId, rowOf } from './cards';
import type { HeroInfo } from './HeroInfo';

// What a hero wears, and how far it was cast. Gear of four parts stands beside the four skills: a cast piece puts
// a stronger skill in the place of the hero's own.

/** The worn piece of a part, 0 for none. */
export const getHeroEquipIdByPart3 = (equipIds: readonly number[], part: number): number =>
  equipIds.find(id => getEquipPart(id) === part) ?? 0;
export const getHeroEquipIdByPart2 = (hero: HeroInfo, part: number): number =>
  getHeroEquipIdByPart3(hero.equipId, part);
export function getHeroEquipIdByPart(id: number, part: number): number {
  const hero = HeroData.getHeroById(id);
  return hero ? getHeroEquipIdByPart2(hero, part) : 0;
}

/** How many worn pieces belong to the suit of one of them. */
export function getSuitNum(hero: HeroInfo | undefined, equipId: number): number {
  const suit = C.EquipCfg[equipId]?.suitId;
  if (!hero || !suit) {
    sayError('no suit', equipId);
    return 0;
  }
  return hero.equipId.filter(id => id === equipId || C.EquipCfg[id]?.suitId === suit).length;
}

// --- Casting ---------------------------------------------------------------------------------

/** Whether the gear of a hero with so many stars can be cast. */
export function checkOpenSpirit(star: number, heroId: number): boolean {
  const needed = C.FunctionOpenCfg[EFuncType.EquipSpirit]?.con[0]?.cardStar || CASTING_STAR;
  return star >= needed && C.EquipSpiritSkillCfg[heroId]?.open === 1;
}

/** The heroes that the unlock of a part consumes. The row holds this rule in place of goods. */
export const materialRule = (part: number): Need | undefined =>
  (ConfigUtils.getEquipSpiritMap(part, 0)?.cost as unknown as Need[] | undefined)?.[0];

/** How far the casting of a part counts for a piece: no further than its stars. */
export function getEquipSpiritLv(equipId: number, casts: readonly Data[], part: number): number {
  const piece = equipId ? rowOf('EquipCfg', equipId) : undefined;
  if (!piece || piece.quality < CASTING_QUALITY) return 0;
  return Math.min(casts.find(({ id }) => id === part)?.num ?? 0, piece.starLevel);
}
export const getEquipSpiritLv2 = (hero: HeroInfo, part: number): number =>
  getEquipSpiritLv(getHeroEquipIdByPart2(hero, part), hero.equipSpirits, part);

const COLUMNS = ['skill1', 'skill2', 'skill3', 'skill4'] as const;

/** The skills of a part, from the first casting on. */
export const getSpiritSkill = (heroId: number, part: number): readonly number[] | undefined =>
  rowOf('EquipSpiritSkillCfg', heroId)?.[COLUMNS[part - 1]];
export const getSpiritSkillId2 = (heroId: number, part: number, level: number): number =>
  level > 0 && COLUMNS[part - 1] ? (getSpiritSkill(heroId, part)?.[level - 1] ?? 0) : 0;
export const getSpiritSkillId = (hero: HeroInfo, part: number, level: number): number =>
  getSpiritSkillId2(hero.heroId, part, level);

/** The skills that a card has with such gear: cast ones in the place of its own. */
export function getHeroSkill2(cardId: number, equipIds: readonly number[], casts: readonly Data[]): number[] {
  const heroId = C.HeroCfg[cardId]?.heroId ?? 0;
  return getHeroSkillByCardId(cardId).map(({ skillId }, i) => {
    const level = getEquipSpiritLv(getHeroEquipIdByPart3(equipIds, i + 1), casts, i + 1);
    return level > 0 ? getSpiritSkillId2(heroId, i + 1, level) : skillId;
  });
}
