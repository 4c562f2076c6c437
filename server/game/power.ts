import { tables } from '../tables';
import { setting } from './setting';

/** The attributes that grow by level: their columns, and the settings that slow them down. */
const GROWING = [
  [101, 'hp', 210_001],
  [105, 'sd', 210_004],
  [106, 'atk', 210_002],
  [107, 'def', 210_003],
] as const;

/** Skills of this type strengthen their owner. */
const PASSIVE = 3;
/** A gain in ten-thousandths; others are plain values. */
const RATE = 2;

/** What a card is strong by at a level: its growth and its own skills. */
export function attributesOf(cardId: number, level: number): Map<number, number> {
  const card = tables.HeroCfg.get(cardId);
  const band = [...tables.HeroConCfg.values()].find(
    ({ minStar, maxStar, minLel, maxLel }) =>
      card && card.star >= minStar && card.star <= maxStar && level >= minLel && level <= maxLel,
  );
  const values = new Map<number, number>();
  if (!card || !band) return values;
  const rates = new Map<number, number>();
  for (const [attr, column, slowness] of GROWING)
    values.set(attr, Math.ceil((card[column] * (1 + (level - 1) / setting(slowness)) * band[column]) / 100));
  for (const [attr, type, num] of passives(card.skill, level)) {
    const sums = type === RATE && values.has(attr) ? rates : values;
    sums.set(attr, (sums.get(attr) ?? 0) + num);
  }

  for (const [attr, value] of values) values.set(attr, Math.ceil((value * (10_000 + (rates.get(attr) ?? 0))) / 10_000));
  return values;
}

/** How strong a card is at a level, in one number. */
export function powerOfCard(cardId: number, level: number): number {
  const weights = tables.GlobalCfg.get(210_010)?.mapValue ?? {};
  let power = 0;
  for (const [attr, value] of attributesOf(cardId, level)) power += (value * (weights[attr] ?? 0)) / 100;
  return Math.ceil(power);
}

/** What the open skills add: attribute, type, number. */
function passives(skills: readonly { skillId: number; open: number }[], level: number): [number, number, number][] {
  const open = skills.filter(skill => skill.open <= level).map(({ skillId }) => tables.SkillCfg.get(skillId));
  return open.flatMap(skill =>
    skill?.type === PASSIVE
      ? (skill.parameter as number[][]).map(([, ...gain]) => gain as [number, number, number])
      : [],
  );
}
