import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg, TableName } from '#formats/records';
import { getJobName } from '../item/kinds';

// What the tables say of a hero's card, whoever owns it. Where a row is missing the answer is 0, nothing or an
// empty text.

/** A table row that must exist; a missing one is logged. */
export function rowOf<T extends TableName>(table: T, id: number): Cfg<T> | undefined {
  const row = C[table][id];
  if (!row) sayError(`${table} == null`, id);
  return row as Cfg<T> | undefined;
}

const cardOf = (cardId: number): Cfg<'HeroCfg'> | undefined => (cardId ? rowOf('HeroCfg', cardId) : undefined);
const baseOf = (cardId: number): Cfg<'HeroBaseCfg'> | undefined => {
  const card = cardOf(cardId);
  return card && rowOf('HeroBaseCfg', card.heroId);
};

export const getStarByCardId = (cardId: number): number => C.HeroCfg[cardId]?.star ?? 0;
export const getHeroIdByCardId = (cardId: number): number => cardOf(cardId)?.heroId ?? 0;
export const getHeroTeamByCardId = (cardId: number): number => baseOf(cardId)?.team ?? 0;
export const getHeroJobByCardId = (cardId: number): number => baseOf(cardId)?.job ?? 0;

/** The highest level that a card's star allows. */
export function getHeroMaxLevelByCardId(cardId: number): number {
  const card = cardOf(cardId);
  return (card && rowOf('HeroStarCfg', card.star)?.maxLel) || 0;
}

/** The highest level that a hero can reach now: a break-through may stand before that of its star. */
export function getMaxLevel({ level, cardId }: { level: number; cardId: number }): number {
  const top = getHeroMaxLevelByCardId(cardId);
  return Math.min(C.HeroUpCfg[level]?.showMaxLel ?? top, top);
}

/** Whether a card is only upgrade material. */
export const checkPup = (cardId: number): boolean => cardOf(cardId)?.isPup === 1;

// --- Names and pictures ----------------------------------------------------------------------

/** The id of a text. */
export const getHeroNameByHeroId = (heroId: number): number => rowOf('HeroBaseCfg', heroId)?.name ?? 0;

export function getNameByCardId(cardId: number): string {
  const name = baseOf(cardId)?.name;
  return name ? L.getLan(name) : '';
}

export const getJobStr = getJobName;

/** The file of a card's picture. */
export function getHeroIconPath(card: Cfg<'HeroCfg'> | undefined): string {
  if (card) return GameConst.IsTrial ? card.trialIcon : card.icon;
  sayError('heroCfg == null');
  return 'hero0.png';
}

/** The picture of a skin, by its address. */
export function getSkinByGuiseTemId(skinId: number): string | undefined {
  const skin = rowOf('HeroSkinCfg', skinId);
  return skin && PathMgr.getPropIcon(skin.skinIcon);
}

export const getModelByCardId = (cardId: number): number => cardOf(cardId)?.model ?? 0;

const SKIN_HEAD = 2;
/** The model of a player's head picture, which belongs to a card or a skin. Other ids are cards. */
export function getModelId(headId: number): number {
  const head = C.CharIconCfg[headId];
  if (!head) return getModelByCardId(headId);
  return head.type === SKIN_HEAD ? (rowOf('HeroSkinCfg', head.mateId)?.model ?? 0) : getModelByCardId(head.mateId);
}

// --- Skills ----------------------------------------------------------------------------------

/** A place for a skill, and the level that opens it. */
export type SkillSlot = Cfg<'HeroCfg'>['skill'][number];

export const getHeroSkillByCardId = (cardId: number): SkillSlot[] => cardOf(cardId)?.skill ?? [];
export const getHeroSkill = ({ cardId }: { cardId: number }): SkillSlot[] => getHeroSkillByCardId(cardId);

/** The place of a skill on a card, from 1. Only the first is active. */
export const getSkillPlace = (cardId: number, skillId: number): number =>
  getHeroSkillByCardId(cardId).findIndex(slot => slot.skillId === skillId) + 1;

export const getSkillCfg = (skillId: number): Cfg<'SkillCfg'> | undefined => rowOf('SkillCfg', skillId);

function skillText(skillId: number, column: 'name' | 'desc'): string {
  const text = getSkillCfg(skillId)?.[column];
  return text ? L.getLan(text) : '';
}
export const getSkillName = (skillId: number): string => skillText(skillId, 'name');
export const getSkillDesc = (skillId: number): string => skillText(skillId, 'desc');

export function getSkillIconPath(skillId: number): string {
  const skill = getSkillCfg(skillId);
  return skill ? PathMgr.getSkillIcon(skill.icon) : '';
}

/** The first skill that a new card has in a better form. */
export function findSkillDiff(
  oldCard: number,
  newCard: number,
): { result: boolean; skillId_old: number; skillId_new: number } {
  for (const { skillId, open } of getHeroSkillByCardId(newCard)) {
    const old = getHeroSkillByCardId(oldCard).find(
      slot => slot.open === open && (getSkillCfg(skillId)?.level ?? 0) > (getSkillCfg(slot.skillId)?.level ?? 0),
    );
    if (old) return { result: true, skillId_old: old.skillId, skillId_new: skillId };
  }
  return { result: false, skillId_old: 0, skillId_new: 0 };
}

// --- Monsters --------------------------------------------------------------------------------

const PLACES = ['m1', 'm2', 'm3', 'm4', 'm5', 'm6'] as const;

/** The card by which a group of monsters is shown: that of one place, or of the first that is taken for -1. */
export function getHeroCfgByGroupId(groupId: number, place = 3): Cfg<'HeroCfg'> | undefined {
  const group = rowOf('MonsterGroupCfg', groupId);
  if (!group) return undefined;
  const places = place === -1 ? PLACES : [PLACES[place - 1]];
  const monster = places.map(column => C.MonsterCfg[group[column]]).find(Boolean);
  return monster && rowOf('HeroCfg', monster.cardId);
}
