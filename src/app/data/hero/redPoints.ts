import { FetterData } from '#app/data/FetterData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { setting } from '#core/config/setting';
import { ESelectMaterial } from '#enums/ComEnums';
import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { CASTING_QUALITY, CRYSTAL_LEVEL, EQUIP_PARTS, MING_TYPES, TOP_CASTING } from '#enums/gear';
import { Setting } from '#enums/settings';
import type { Need } from '#formats/records';
import { HeroSkinData } from '../HeroSkinData';
import { ItemData } from '../ItemData';
import { checkPup, getHeroMaxLevelByCardId, rowOf } from './cards';
import { isCastingOpen } from './gains';
import type { HeroInfo } from './HeroInfo';
import {
  defendersFirst,
  GetCanSelectMaterialList,
  getComposeHaveCardNum,
  getComposeTeamList,
  getHeroMaterial,
  getUpstarHaveCardNum,
  needsOf,
  type Recipe,
} from './materials';
import { getHeroEquipIdByPart2, materialRule } from './worn';

// Whether something waits for the player: at a hero, or where heroes are made.

/** From this star on a hero is raised by star-up; below it, the next star is composed. */
const RISING = 6;

const amount = (needs: readonly Need[]): number => needs.reduce((sum, { num }) => sum + num, 0);

/** The next level can be paid for. */
export function checkUpgradeRed({ level, cardId }: HeroInfo): boolean {
  if (checkPup(cardId) || level >= getHeroMaxLevelByCardId(cardId)) return false;
  const next = rowOf('HeroUpCfg', level + 1);
  return next !== undefined && MoneyMgr.checkJsonList(next.cost.slice(0, 2));
}

export const checkCrystalRed = ({ crisId, level }: HeroInfo): boolean => !crisId && level >= CRYSTAL_LEVEL;

export const checkShenqiRed = ({ churingaId }: HeroInfo): boolean =>
  churingaId ? ItemData.checkBatterShenqi(churingaId) : ItemData.getShenqi().length > 0;

export function checkEmptyEquipRed(hero: HeroInfo): boolean {
  return EQUIP_PARTS.some(part => {
    const worn = getHeroEquipIdByPart2(hero, part);
    return worn ? ItemData.checkBatterEquip(worn, hero.job) : ItemData.checkEquipByPart(part);
  });
}

/** The hero can rise by a star, or be made into the card of the next one. */
export function checkUpStarShowRed(hero: HeroInfo): boolean {
  const { cardId, id, level } = hero;
  const card = rowOf('HeroCfg', cardId);
  if (!card?.nestCardId) return false;
  // Else the hero's page has no tab for it.
  if (!FuncUtils.FuncBtnShow(card.star < RISING ? EFuncType.HeroHeCheng : EFuncType.HeroUpStar)) return false;
  if (card.star < RISING) {
    const recipe = C.HeroComCfg[card.nestCardId];
    if (!recipe?.isShow) return false;
    return getComposeHaveCardNum(defendersFirst(), card.nestCardId) >= amount(needsOf(recipe));
  }
  const step = rowOf('HeroUpStarCfg', card.star);
  if (!step || level < step.level || !MoneyMgr.checkJsonList(step.cost.slice(0, 1))) return false;
  return getUpstarHaveCardNum(cardId, id) >= amount(step.needCard);
}

export function checkSkinShowRed({ cardId, heroId }: HeroInfo): boolean {
  if (!FuncUtils.FuncBtnShow(EFuncType.HeroSkin) || !HeroSkinData.checkHaveSkin(cardId)) return false;
  if (!HeroSkinData.getSkinIdListByHeroId(heroId).length) return false;
  return HeroSkinData.getSkinList(cardId, true, false)?.some(({ isNew }) => isNew) ?? false;
}

export function checkMingShowRed({ star, epigraphId }: HeroInfo): boolean {
  if (!FuncUtils.FuncBtnShow(EFuncType.HeroMing) || star < setting(Setting.InscriptionStar)) return false;
  return MING_TYPES.some(slot => {
    const worn = epigraphId.find(id => rowOf('MingCfg', id)?.type === slot);
    if (worn) return ItemData.checkMingUpgrade(worn, star) || ItemData.checkMingChange(worn, star);
    return ItemData.getMing(slot).some(({ temId }) => (C.MingCfg[temId]?.heroLv ?? 0) <= star);
  });
}

export function checkFetterShowRed({ heroId }: HeroInfo): boolean {
  if (!FuncUtils.FuncBtnShow(EFuncType.HeroFetter)) return false;
  const types = FetterData.getFetterTypeList(heroId);
  return types.some(type => FetterData.checkFetterIconShowRed(type));
}

/** A worn piece can be cast for the first time, or further. */
export function checkSpiritShowRed(hero: HeroInfo): boolean {
  return isCastingOpen(hero) && EQUIP_PARTS.some(part => canCast(hero, part));
}

/** The part can be unlocked or raised now. */
export function canCast(hero: HeroInfo, part: number): boolean {
  const piece = C.EquipCfg[getHeroEquipIdByPart2(hero, part)];
  if (!piece || piece.quality < CASTING_QUALITY) return false;
  const cast = hero.equipSpirits.find(({ id }) => id === part)?.num;
  if (cast === undefined) {
    const need = materialRule(part);
    if (!need) return false;
    const found = GetCanSelectMaterialList(getHeroMaterial(hero, need), [], [], hero.id);
    return found.filter(({ state }) => state === ESelectMaterial.STATE_CAN_SELECT).length >= need.num;
  }
  if (cast >= TOP_CASTING || piece.starLevel <= cast) return false;
  const next = ConfigUtils.getEquipSpiritMap(part, cast + 1);
  return next !== undefined && MoneyMgr.checkJsonList(next.cost);
}

const CHECKS = [
  checkUpgradeRed,
  checkCrystalRed,
  checkShenqiRed,
  checkEmptyEquipRed,
  checkUpStarShowRed,
  checkSkinShowRed,
  checkMingShowRed,
  checkFetterShowRed,
  checkSpiritShowRed,
];

/** Whether a hero has any red point. */
export const checkHeroRed = (hero: HeroInfo): boolean =>
  rowOf('HeroCfg', hero.cardId) !== undefined && !checkPup(hero.cardId) && CHECKS.some(check => check(hero));

// --- Where heroes are made -------------------------------------------------------------------

/** One of the recipes can be made now. */
export function checkComposeSortListRed(team: number, recipes: readonly Recipe[] = getComposeTeamList(team)): boolean {
  const heroes = defendersFirst();
  return recipes.some(({ cardId }) => {
    const recipe = C.HeroComCfg[cardId];
    return recipe !== undefined && getComposeHaveCardNum(heroes, cardId) >= amount(needsOf(recipe));
  });
}

export const checkComposeBuildingShowRed = (): boolean =>
  FuncUtils.FuncOpen(EFuncType.FZ_HeCheng) && CAMPS.some(team => checkComposeSortListRed(team));

export const updateComposeShowRed = (): void => RedPointMgr.updateRedPoint(EFuncType.FZ_HeCheng);
