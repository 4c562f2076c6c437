import { FetterData } from '#app/data/FetterData';
import { GuildSkillData } from '#app/data/GuildSkillData';
import { ShengWuData } from '#app/data/ShengWuData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { EFuncType } from '#enums/EFuncType';
import type { Gain } from '#formats/records';
import { getTotalAttr } from '../warSpiritPieces';
import { attrArrayToMap, type Split } from './attributes';
import { getHeroSkill, getHeroSkillByCardId, rowOf } from './cards';
import type { HeroInfo } from './HeroInfo';
import { checkOpenSpirit, getEquipSpiritLv2, getSpiritSkillId, getSuitNum } from './worn';

// What each source adds to a hero's attributes; nothing where it adds nothing. Sources of features that are not
// there yet add nothing either.

/** Skills of this type strengthen their owner. */
const PASSIVE = 3;

function gainsOfSkill(skillId: number): Gain[] {
  const skill = rowOf('SkillCfg', skillId);
  if (skill?.type !== PASSIVE) return [];
  return skill.parameter.map(([, attr, type, num]) => ({ type, attr, num }));
}

/** By a hero's skills, or by those of a card alone: all of them, but on the first level only what opens there. */
export function getHeroSkillAttrAddition(hero: HeroInfo | null, cardId = 0, level = 0): Split | null {
  const reached = hero ? hero.level : level === 1 ? 1 : Number.POSITIVE_INFINITY;
  const open = getHeroSkillByCardId(hero?.cardId ?? cardId).filter(slot => slot.open <= reached);
  return attrArrayToMap(open.flatMap(({ skillId }) => gainsOfSkill(skillId)));
}

export const isCastingOpen = (hero: HeroInfo): boolean =>
  FuncUtils.FuncBtnShow(EFuncType.EquipSpirit, false, hero) && checkOpenSpirit(hero.star, hero.heroId);

/** By all skills, where cast gear has put stronger ones in their place. */
export function getEquipSpiritAttrAddition(hero: HeroInfo): Split | null {
  const skills = getHeroSkill(hero).map(({ skillId }, i) => {
    const level = getEquipSpiritLv2(hero, i + 1);
    return level > 0 ? getSpiritSkillId(hero, i + 1, level) : skillId;
  });
  return attrArrayToMap(skills.flatMap(gainsOfSkill));
}

/** By the parts themselves, once they were cast. */
function getCastPartAttrAddition({ equipSpirits }: HeroInfo): Split | null {
  return attrArrayToMap(equipSpirits.flatMap(({ id }) => ConfigUtils.getEquipSpiritMap(id, 0)?.attribute ?? []));
}

export function getEquipAttrAddition(hero: HeroInfo): Split | null {
  const suits = new Set<number>();
  const gains = hero.equipId.flatMap(id => {
    const piece = rowOf('EquipCfg', id);
    if (!piece) return [];
    const { equipAttr, specialType, specialAttr, suitId } = piece;
    const own = specialType && specialType === hero.job ? [...equipAttr, ...specialAttr] : equipAttr;
    const worn = suitId && !suits.has(suitId) ? getSuitNum(hero, id) : 0;
    if (worn < 2) return own;
    suits.add(suitId);
    const suit = rowOf('EquipSuitCfg', suitId);
    return [...own, ...(suit?.suitAttr.slice(0, Math.min(worn, suit.suitType) - 1) ?? [])];
  });
  return attrArrayToMap(gains);
}

export function getShenqiAttrAddition({ churingaId, team }: HeroInfo): Split | null {
  const artifact = churingaId ? rowOf('ChuringaCfg', churingaId) : undefined;
  if (!artifact) return null;
  const { churAttr, spechurType, spechurAttr } = artifact;
  return attrArrayToMap(spechurType && spechurType === team ? [...churAttr, ...spechurAttr] : churAttr);
}

export function getCrystalAttrAddition({ crisId, crisAttrId }: HeroInfo): Split | null {
  if (!crisId || !crisAttrId || !rowOf('CrisCfg', crisId)) return null;
  return attrArrayToMap(rowOf('AttrCrisCfg', crisAttrId)?.crisAttr ?? []);
}

export const getSociatySkillAttrAddition = ({ job }: HeroInfo): Split | null =>
  attrArrayToMap(GuildSkillData.getSkillAttrByJob(job));

export function getSkinAttrAddition({ guiseId, guiseTemId }: HeroInfo): Split | null {
  return guiseId && guiseTemId ? attrArrayToMap(rowOf('HeroSkinCfg', guiseTemId)?.guiseAttr ?? []) : null;
}

/** An inscription's skill counts from this star plus the number of its slot. */
const MING_STARS = 10;

export function getMingAttrAddition({ epigraphId, star }: HeroInfo): Split | null {
  const gains = epigraphId.flatMap(id => {
    const ming = rowOf('MingCfg', id);
    if (!ming) return [];
    const isAwake = ming.mingSkill && star >= ming.type + MING_STARS;
    return isAwake ? [...ming.mingAttr, ...gainsOfSkill(ming.mingSkill)] : ming.mingAttr;
  });
  return attrArrayToMap(gains);
}

export function getFetterAttrAddition({ heroId }: HeroInfo): Split | null {
  if (!FuncUtils.FuncBtnShow(EFuncType.HeroFetter)) return null;
  const types = FetterData.getFetterTypeList(heroId);
  const active = types.flatMap(type => FetterData.getFetter(type).activityFetters);
  return attrArrayToMap(active.flatMap(id => rowOf('HeroFetterCfg', id)?.attr ?? []));
}

export function getShengWuAttrAddition({ team }: HeroInfo): Split | null {
  if (!FuncUtils.FuncBtnShow(EFuncType.ShengWu)) return null;
  return attrArrayToMap(ShengWuData.getTotalAttr(team));
}

export function getWarSpiritAttrAddition({ warSpirits }: HeroInfo): Split | null {
  if (!warSpirits.length || !FuncUtils.FuncBtnShow(EFuncType.WarSpirit)) return null;
  return attrArrayToMap(getTotalAttr(warSpirits));
}

/** All that strengthens a hero, in the order in which it counts. */
export function* sourcesOf(hero: HeroInfo, withoutGuild: boolean): Generator<Split | null> {
  const cast = isCastingOpen(hero);
  const skills = cast ? getEquipSpiritAttrAddition(hero) : getHeroSkillAttrAddition(hero);
  yield skills;
  if (cast && skills) yield getCastPartAttrAddition(hero);
  yield getEquipAttrAddition(hero);
  yield getShenqiAttrAddition(hero);
  yield getCrystalAttrAddition(hero);
  if (!withoutGuild) yield getSociatySkillAttrAddition(hero);
  yield getSkinAttrAddition(hero);
  yield getMingAttrAddition(hero);
  yield getFetterAttrAddition(hero);
  yield getShengWuAttrAddition(hero);
  yield getWarSpiritAttrAddition(hero);
}
