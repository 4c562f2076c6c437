import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { Setting } from '#enums/settings';
import type { Cfg, Gain } from '#formats/records';

/** Values by attribute id (`BattleAttrType`). Rates are in ten-thousandths. */
export type Attributes = Record<number, number>;

type Table = 'HeroCfg' | 'HeroConCfg' | 'SkillCfg' | 'GlobalCfg';
/** The tables that the formulas read. They are an argument because monsters are seeded before the tables exist. */
export type AttributeTables = { readonly [T in Table]: ReadonlyMap<number | string, Cfg<T>> };

/** The attributes that grow by level: their columns, and the settings that slow the growth down. */
const GROWING = [
  [Key.MaxHp, 'hp', Setting.HealthGrowthLevels],
  [Key.SPEED, 'sd', Setting.SpeedGrowthLevels],
  [Key.ATTACK, 'atk', Setting.AttackGrowthLevels],
  [Key.ARMOR, 'def', Setting.DefenceGrowthLevels],
] as const;

/** The types of a `Gain`: a plain value, or a rate in ten-thousandths. */
export const FLAT = 1;
export const RATE = 2;
export const WHOLE = 10_000;

export const flat = (attr: Key, num: number): Gain => ({ type: FLAT, attr, num });
export const rate = (attr: Key, num: number): Gain => ({ type: RATE, attr, num });

/**
 * A card's growth plus its sources. Rates add up within a source and multiply across sources. The client calculates
 * the same, so the order of the operations matters for the rounding.
 */
export function sumAttributes(
  tables: AttributeTables,
  cardId: number,
  level: number,
  sources: readonly (readonly Gain[])[],
): Attributes {
  const card = tables.HeroCfg.get(cardId);
  const band = card && bandOf(tables, card.star, level);
  if (!band) return {};
  const values: Attributes = {};
  const factors: Attributes = {};
  for (const [attr, column, setting] of GROWING) {
    const slowness = tables.GlobalCfg.get(setting)?.intValue || 1;
    values[attr] = Math.ceil((card[column] * (1 + (level - 1) / slowness) * band[column]) / 100);
    factors[attr] = 1;
  }
  for (const gains of sources) {
    const rates: Attributes = {};
    for (const { attr, type, num } of gains) {
      const sums = type === RATE && attr in factors ? rates : values;
      sums[attr] = (sums[attr] ?? 0) + num;
    }
    for (const [attr] of GROWING) factors[attr] = (factors[attr] * (WHOLE + (rates[attr] ?? 0))) / WHOLE;
  }
  for (const [attr] of GROWING) values[attr] = Math.ceil((values[attr] * (WHOLE * factors[attr])) / WHOLE);
  return values;
}

/** Called for thousands of heroes, so it makes no list of the rows. */
function bandOf({ HeroConCfg }: AttributeTables, star: number, level: number): Cfg<'HeroConCfg'> | undefined {
  for (const band of HeroConCfg.values())
    if (star >= band.minStar && star <= band.maxStar && level >= band.minLel && level <= band.maxLel) return band;
  return undefined;
}

/** What a skill adds to its owner's attributes. */
export function gainsOfSkill(tables: AttributeTables, skillId: number): Gain[] {
  const skill = tables.SkillCfg.get(skillId);
  if (skill?.type !== BattleSkillType.AttrSkill) return [];
  return skill.parameter.map(([, attr, type, num]) => ({ attr, type, num }));
}

/** What the skills add that a card has opened at a level. */
export function skillGains(tables: AttributeTables, cardId: number, level: number): Gain[] {
  const open = tables.HeroCfg.get(cardId)?.skill.filter(skill => skill.open <= level) ?? [];
  return open.flatMap(({ skillId }) => gainsOfSkill(tables, skillId));
}

/** Above level 1 a monster has all its passive skills, as in the power that the client shows for it. */
export const monsterAttributes = (tables: AttributeTables, cardId: number, level: number): Attributes =>
  sumAttributes(tables, cardId, level, [skillGains(tables, cardId, level === 1 ? 1 : Number.POSITIVE_INFINITY)]);

export function powerOfAttributes(tables: AttributeTables, attributes: Attributes): number {
  const weights = tables.GlobalCfg.get(Setting.PowerWeights)?.mapValue ?? {};
  let power = 0;
  for (const [attr, value] of Object.entries(attributes)) power += (value * (weights[attr] ?? 0)) / 100;
  return Math.ceil(power);
}
