import type { HeroInfo } from '#app/data/HeroData';
import { HeroAttrKey } from '#app/data/hero/attributes';
import {
  findSkillDiff,
  getHeroMaxLevelByCardId,
  getHeroSkillByCardId,
  getMaxLevel,
  getStarByCardId,
} from '#app/data/hero/cards';
import { getHeroAttr } from '#app/data/hero/strength';
import { C } from '#core/config/C';

/** The data of the growth result window. */
export interface Growth {
  /** Broken through a level, or risen by a star. */
  type: GrowthType;
  cardId_old: number;
  cardId_new: number;
  /** The highest level that can be reached. */
  lv_old: number;
  lv_new: number;
  hp_old: number;
  hp_new: number;
  atk_old: number;
  atk_new: number;
  skill_type: SkillGain;
  /** The opened skill, or the one that has given way to a better one. */
  skillId_old: number;
  skillId_new: number;
  heroInfo: HeroInfo;
}

export enum GrowthType {
  Break = 0,
  Star = 1,
}

export enum SkillGain {
  None = 0,
  Open = 1,
  Better = 2,
  /** A place for a talent. */
  Place = 3,
}

const { hp, atk } = HeroAttrKey;

/** A hero on another level. */
export const onLevel = (hero: HeroInfo, level: number): HeroInfo => ({ ...hero, level });

/** What windows compare of a hero before and after. */
export function strengthOf(hero: HeroInfo): { level: number; health: number; attack: number } {
  const attributes = getHeroAttr(hero);
  return { level: getMaxLevel(hero), health: attributes?.[hp] ?? 0, attack: attributes?.[atk] ?? 0 };
}

/** The skill that opens on a level of a hero; 0 for none. */
export const skillOfLevel = ({ cardId }: HeroInfo, level: number): number =>
  getHeroSkillByCardId(cardId).find(({ open }) => open === level)?.skillId ?? 0;

/** Whether a level is only reached by breaking through. */
export const isBreak = (level: number): boolean => C.HeroUpCfg[level]?.show === 1;

/** A hero has just broken through to its level. */
export function breakThrough(heroInfo: HeroInfo): Growth {
  const [old, now] = [onLevel(heroInfo, heroInfo.level - 1), heroInfo].map(strengthOf);
  const skillId = skillOfLevel(heroInfo, heroInfo.level);
  return {
    type: GrowthType.Break,
    cardId_old: heroInfo.cardId,
    cardId_new: 0,
    lv_old: old.level,
    hp_old: old.health,
    atk_old: old.attack,
    lv_new: now.level,
    hp_new: now.health,
    atk_new: now.attack,
    skill_type: skillId ? SkillGain.Open : SkillGain.None,
    skillId_old: skillId,
    skillId_new: 0,
    heroInfo,
  };
}

/** A hero has just risen from another card. */
export function starUp(heroInfo: HeroInfo, cardId_old: number): Growth {
  const oldStar = getStarByCardId(cardId_old);
  const [old, now] = [{ ...heroInfo, cardId: cardId_old, star: oldStar }, heroInfo].map(strengthOf);
  const { result: isBetter, skillId_old, skillId_new } = findSkillDiff(cardId_old, heroInfo.cardId);
  const skillGain = isBetter ? SkillGain.Better : SkillGain.None;
  return {
    type: GrowthType.Star,
    cardId_old,
    cardId_new: heroInfo.cardId,
    lv_old: getHeroMaxLevelByCardId(cardId_old),
    hp_old: old.health,
    atk_old: old.attack,
    lv_new: getHeroMaxLevelByCardId(heroInfo.cardId),
    hp_new: now.health,
    atk_new: now.attack,
    skill_type: C.HeroUpStarCfg[oldStar]?.skillSlot === 1 ? SkillGain.Place : skillGain,
    skillId_old,
    skillId_new,
    heroInfo,
  };
}
