import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { EAttrUnitType } from '#enums/common';
import { Setting } from '#enums/settings';
import type { Gain } from '#formats/records';
import { HeroData } from '../HeroData';
import {
  type Attributes,
  attrAdd,
  attrAdd2,
  CORE,
  GainType,
  getHeroAttrMap,
  HeroAttrKey,
  type Split,
  WHOLE,
  weights,
} from './attributes';
import { getHeroMaxLevelByCardId, rowOf } from './cards';
import { getHeroSkillAttrAddition, sourcesOf } from './gains';
import type { HeroInfo } from './HeroInfo';

// How strong a hero is. The order of each calculation is the server's, down to its rounding.

/** The columns of what grows with the level, and the settings that slow the growth down. */
const GROWTH = [
  [HeroAttrKey.hp, 'hp', Setting.HealthGrowthLevels],
  [HeroAttrKey.atk, 'atk', Setting.AttackGrowthLevels],
  [HeroAttrKey.def, 'def', Setting.DefenceGrowthLevels],
  [HeroAttrKey.sd, 'sd', Setting.SpeedGrowthLevels],
] as const;

/** A card's base attributes at a level. */
export function getBaseAttr(cardId: number, level: number): Attributes | null {
  const card = rowOf('HeroCfg', cardId);
  if (!card) return null;
  const { star } = card;
  const band = rowsOf(C.HeroConCfg).find(
    row => row.minStar <= star && star <= row.maxStar && row.minLel <= level && level <= row.maxLel,
  );
  if (!band) {
    sayError('HeroConCfg has no row for star and level', star, level);
    return null;
  }
  const grown = GROWTH.map(([attr, column, levels]) => {
    const slow = setting(levels) || 1;
    return [attr, Math.ceil((card[column] * (1 + (level - 1) / slow) * band[column]) / 100)];
  });
  return Object.fromEntries(grown);
}

function sumUp(base: Attributes, sources: Iterable<Split | null>): Attributes {
  const sum = getHeroAttrMap();
  const factors = getHeroAttrMap();
  for (const source of sources) {
    if (!source) continue;
    attrAdd(sum, source.attrFixMap);
    attrAdd2(factors, source.attrRateMap);
  }
  for (const attr of CORE) {
    const value = (sum[attr] ?? 0) + base[attr];
    const factor = factors[attr] ?? 0;
    sum[attr] = factor > 0 ? Math.ceil((value * (WHOLE * factor)) / WHOLE) : value;
  }
  return sum;
}

export function getHeroAttr(hero: HeroInfo | undefined, withoutGuild = false): Attributes | null {
  if (!hero) {
    sayError('heroInfo == null');
    return null;
  }
  const base = getBaseAttr(hero.cardId, hero.level);
  return base && sumUp(base, sourcesOf(hero, withoutGuild));
}

/** Of a card without upgrades: for albums, previews and monsters. Level 0 is the highest of its star. */
export function getTujianAttr(cardId: number, level = 0): Attributes | null {
  if (!cardId) {
    sayError('cardId == 0');
    return null;
  }
  const reached = level || getHeroMaxLevelByCardId(cardId);
  const base = getBaseAttr(cardId, reached);
  return base && sumUp(base, [getHeroSkillAttrAddition(null, cardId, reached)]);
}

// --- Power -----------------------------------------------------------------------------------

export function getPower(attributes: Attributes | null): number {
  const weight = weights();
  let power = 0;
  for (const [attr, value] of Object.entries(attributes ?? {})) {
    const share = weight[Number(attr)];
    if (share) power += (value * share) / 100;
  }
  return Math.ceil(power);
}

export const getHeroPower = (hero: HeroInfo | undefined, withoutGuild = false): number =>
  getPower(getHeroAttr(hero, withoutGuild));
export const getHeroPowerById = (heroId: number): number => getHeroPower(HeroData.getHeroById(heroId));
export const getTujianPower = (cardId: number, level = 0): number => getPower(getTujianAttr(cardId, level));
export const getMonsterPower = getTujianPower;

// --- In words --------------------------------------------------------------------------------

/** The id of a text. */
export const getAttrName = (attr: number): number => rowOf('RoleAttributeCfg', attr)?.name ?? 0;

/** A value as it is shown: "+15.0%", "35". */
export function getAttrStr(type: number, attr: number, value: number, plus = true, decimals = 1): string {
  const isShare = type === GainType.Rate || C.RoleAttributeCfg[attr]?.unitType === EAttrUnitType.Percentage;
  const text = isShare ? `${(0.01 * value).toFixed(decimals)}%` : String(value);
  return plus && value > 0 ? `+${text}` : text;
}

export const getStrByAttrJson = ({ type, attr, num }: Gain): string =>
  L.getLan(getAttrName(attr)) + getAttrStr(type, attr, num);
