import { sayError } from '#core/common/log';
import { settingMap } from '#core/config/setting';
import { Setting } from '#enums/settings';
import type { Gain } from '#formats/records';

/** Hero attributes. Only the first four grow with the level and take rates. */
export enum HeroAttrKey {
  hp = 101,
  sd = 105,
  atk = 106,
  def = 107,
  accurate = 108,
  block = 109,
  crit_rate = 110,
  critical_damage = 111,
  increase_skill_injury_rate = 112,
  exemption_rate = 113,
  armor_break = 114,
  reduce_injury = 115,
  holy_harm = 116,
  skill_add = 117,
  job_add_200 = 200,
  job_add_201 = 201,
  job_add_202 = 202,
  job_add_203 = 203,
  job_add_204 = 204,
}

export const CORE = [HeroAttrKey.hp, HeroAttrKey.atk, HeroAttrKey.def, HeroAttrKey.sd] as const;
const isCore = (attr: number): boolean => (CORE as readonly number[]).includes(attr);

/** Values by attribute. Ids ascend, as the sums have to. */
export type Attributes = Record<number, number>;

/** What one source gives: plain values, and rates in ten-thousandths. */
export interface Split {
  attrFixMap: Attributes;
  attrRateMap: Attributes;
}

export enum GainType {
  Fixed = 1,
  Rate = 2,
}

export const WHOLE = 10_000;

/** Each attribute's weight in the power, in hundredths. Other attributes do not count. */
export const weights = (): Attributes => settingMap(Setting.PowerWeights);

export const getHeroAttrMap = (): Attributes => Object.fromEntries(Object.keys(weights()).map(attr => [attr, 0]));

/** The sums of a source; nothing where it gives nothing. */
export function attrArrayToMap(gains: readonly Gain[]): Split | null {
  if (!gains.length) return null;
  const split = { attrFixMap: getHeroAttrMap(), attrRateMap: getHeroAttrMap() };
  for (const { type, attr, num } of gains) {
    // Rates of other attributes are values by themselves.
    const map = !isCore(attr) || type === GainType.Fixed ? split.attrFixMap : split.attrRateMap;
    if (isCore(attr) && !(type in GainType)) sayError('illegal type of an attribute', attr, type);
    else if (attr in map) map[attr] += num;
  }
  return split;
}

export function attrAdd(sum: Attributes, more: Attributes): Attributes {
  for (const attr in sum) sum[attr] += more[attr] ?? 0;
  return sum;
}

/** Rates add up within a source and multiply between sources. A factor of 0 means no rate yet. */
export function attrAdd2(factors: Attributes, rates: Attributes): Attributes {
  for (const attr in factors) {
    const rate = rates[attr] ?? 0;
    if (factors[attr]) factors[attr] = (factors[attr] * (WHOLE + rate)) / WHOLE;
    else if (rate) factors[attr] = (WHOLE + rate) / WHOLE;
  }
  return factors;
}
