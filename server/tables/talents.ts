import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { RATE } from './attributes';
import { describeSkill } from './battle/skillTexts';
import { idsOf } from './ids';
import type { Seeds } from './seeds';

const id = idsOf('heroStars');

/** Name, attribute, its gain in percent, and the star from which the talent can be chosen. */
const TALENTS: [name: string, attr: Key, percent: number, star: number][] = [
  ['会心', Key.CRIT_CHANCE, 8, 11],
  ['格挡', Key.BLOCK, 8, 11],
  ['破甲', Key.ARMOR_BREAK, 8, 11],
  ['清心', Key.IMMUNE_CONTROL, 10, 11],
  ['重创', Key.CRIT_ADD, 15, 12],
  ['灵能', Key.SKILL_HURT_ADD, 10, 12],
  ['坚韧', Key.HURT_REDUCE, 6, 13],
  ['无双', Key.SKILL_HURT_ADD, 16, 13],
];

export default {
  HeroAddSkillCfg: TALENTS.map(([, , , star], i) => ({ id: i + 1, skillId: id(i), star, des: `英雄${star}星解锁` })),
  SkillCfg: TALENTS.map(([name, attr, percent], i) => {
    const skill = { type: BattleSkillType.AttrSkill, name, parameter: [[0, attr, RATE, percent * 100]] };
    return { ...skill, id: id(i), level: 1, icon: `talent_${i + 1}.png`, desc: describeSkill(skill) };
  }),
} satisfies Seeds;
