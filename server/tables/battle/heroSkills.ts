import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { RATE } from '../attributes';
import { activeSkillId, activeSkillLevel, type RosterHero, roster, skillId, starsOf } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { attackEvent, greatEvent } from './events';
import { Buff, Effect, ExtraId, Target } from './skills';
import { describeSkill } from './skillTexts';

type Skill = Seed<'SkillCfg'>;

const ATTACK: Skill = { target: Target.Near, targetvalue: 1, value: 240, effect: Effect.Hurt };
const ENERGY_FOR_ATTACK = 35;
const ENERGY_FOR_HIT = 12;

// --- Active skills -------------------------------------------------------------------------------

const CAMP_WORDS = ['烈焰', '怒潮', '荆棘', '曦光', '暮影', '飞羽'];

/** By job: warrior, guardian, archer, mage, healer. `chance` is that of the camp's buff, in percent. */
const ACTIVES: (Skill & { word: string; value: number; chance: number })[] = [
  { word: '斩击', target: Target.Row, targetvalue: 3, value: 340, effect: Effect.Hurt, chance: 30 },
  { word: '盾击', target: Target.Near, targetvalue: 2, value: 500, effect: Effect.Hurt, chance: 40 },
  { word: '箭雨', target: Target.Any, targetvalue: 3, value: 340, effect: Effect.Hurt, chance: 30 },
  { word: '法咒', target: Target.Any, targetvalue: 6, value: 190, effect: Effect.Hurt, chance: 20 },
  { word: '颂歌', target: Target.Wounded, targetvalue: 4, value: 190, effect: Effect.Heal, chance: 60 },
];
/** Each further level of the skill adds this share of its first value. */
const GROWTH = 0.1;

const CAMP_BUFFS = [Buff.Burning, Buff.Frozen, Buff.Poisoned, Buff.Dazzled, Buff.Silenced, Buff.Petrified];
const MAGE = 4;

/** Buffs that hinder come with the skill's second level, so the first chapters have none. */
function buffOf({ camp, job }: RosterHero, level: number): Buff | undefined {
  if (ACTIVES[job - 1].effect === Effect.Heal) return Buff.Renewed;
  const buff = CAMP_BUFFS[camp - 1];
  if (buff === Buff.Burning || buff === Buff.Poisoned) return buff;
  if (level === 1) return undefined;
  return buff === Buff.Silenced && job === MAGE ? Buff.Changed : buff;
}

function active(hero: RosterHero, level: number): Skill {
  const { word, chance, value, ...aim } = ACTIVES[hero.job - 1];
  const buff = buffOf(hero, level);
  return {
    ...aim,
    id: activeSkillId(hero, level),
    type: BattleSkillType.BigSkill,
    name: CAMP_WORDS[hero.camp - 1] + word,
    level,
    value: Math.round(value * (1 + GROWTH * (level - 1))),
    addbuff: buff ? [{ id: buff, rate: chance }] : [],
    hitenergy: ENERGY_FOR_HIT,
    skilleventid: greatEvent(hero),
  };
}

// --- Passive skills ------------------------------------------------------------------------------

/** A name, and its attributes with their gain in percent for a hero of rarity 5. */
type Passive = [name: string, ...gains: [Key, number][]];

/** A hero has one of each list. */
const FIRST_PASSIVES: Passive[] = [
  ['体魄', [Key.MaxHp, 20]],
  ['锋锐', [Key.ATTACK, 15]],
  ['铁壁', [Key.ARMOR, 25], [Key.MaxHp, 10]],
  ['疾风步', [Key.SPEED, 10], [Key.ATTACK, 10]],
  ['斗志', [Key.ATTACK, 10], [Key.MaxHp, 10]],
  ['轻甲', [Key.SPEED, 5], [Key.MaxHp, 15]],
  ['攻守兼备', [Key.ATTACK, 10], [Key.ARMOR, 15]],
];
const SECOND_PASSIVES: Passive[] = [
  ['鹰眼', [Key.CRIT_CHANCE, 10], [Key.ATTACK, 5]],
  ['致命一击', [Key.CRIT_ADD, 10], [Key.ATTACK, 10]],
  ['招架', [Key.BLOCK, 10], [Key.MaxHp, 10]],
  ['灵光', [Key.SKILL_HURT_ADD, 10], [Key.MaxHp, 10]],
  ['定心', [Key.IMMUNE_CONTROL, 10], [Key.MaxHp, 15]],
  ['穿甲', [Key.ARMOR_BREAK, 10], [Key.ATTACK, 10]],
  ['石肤', [Key.HURT_REDUCE, 5], [Key.ARMOR, 20]],
  ['狂战', [Key.CRIT_CHANCE, 5], [Key.CRIT_ADD, 5], [Key.ATTACK, 10]],
];

function passive({ place, rarity }: RosterHero, list: readonly Passive[]): Skill {
  const [name, ...gains] = list[place % list.length];
  const rateOf = (percent: number) => Math.round((percent * (5 + rarity)) / 10) * 100;
  const parameter = gains.map(([attr, percent]) => [0, attr, RATE, rateOf(percent)]);
  return { type: BattleSkillType.AttrSkill, name, parameter };
}

/** The last skill of a hero, by job. */
const TALENTS: Skill[] = [
  { name: '乘胜追击', extraEffectID: [ExtraId.FollowUp] },
  { name: '不屈意志', extraEffectID: [ExtraId.Undying] },
  { name: '裂伤之箭', addbuff: [{ id: Buff.Bleeding, rate: 35 }] },
  { name: '奥术回响', extraEffectID: [ExtraId.Echo] },
  { name: '薪火重燃', effect: Effect.Rebirth, value: 40 },
];

function skillsOf(hero: RosterHero): Skill[] {
  const { place, job, camp } = hero;
  const inSlot = (slot: number, skill: Skill): Skill => ({
    id: skillId(hero, slot),
    icon: `skill_${place}_${Math.max(1, slot)}.png`,
    level: 1,
    ...skill,
    desc: describeSkill(skill),
  });
  const energy = { ackenergy: ENERGY_FOR_ATTACK, hitenergy: ENERGY_FOR_HIT };
  const attack = { ...ATTACK, ...energy, type: BattleSkillType.CommonAttack, name: '普通攻击' };
  const levels = [...new Set(starsOf(hero).map(activeSkillLevel))];
  return [
    inSlot(0, { ...attack, skilleventid: attackEvent(job, camp) }),
    ...levels.map(level => inSlot(1, active(hero, level))),
    inSlot(2, passive(hero, FIRST_PASSIVES)),
    inSlot(3, passive(hero, SECOND_PASSIVES)),
    inSlot(4, { ...TALENTS[job - 1], type: BattleSkillType.Passive }),
  ];
}

export const heroSkills: Seeds = { SkillCfg: roster.flatMap(skillsOf) };

export default heroSkills;
