import { BattleAttrType as Attr } from '#enums/battle';
import type { SkillGain } from '#formats/records';
import { gold, prop } from './give';
import { Item } from './items';
import type { Seeds } from './seeds';

const value = (attr: number, upNum: number): SkillGain => ({ type: 1, attr, upNum });
/** In ten-thousandths. */
const share = (attr: number, upNum: number): SkillGain => ({ type: 2, attr, upNum });

/** By job, from 1: the start of its skills' names, and its own fourth skill. */
const JOBS = [
  { name: '战士', special: ['狂怒', value(Attr.CRIT_CHANCE, 50)] },
  { name: '守卫', special: ['坚壁', value(Attr.BLOCK, 60)] },
  { name: '游侠', special: ['鹰眼', value(Attr.ARMOR_BREAK, 80)] },
  { name: '法师', special: ['奥能', value(Attr.SKILL_HURT_ADD, 100)] },
  { name: '祭司', special: ['静心', value(Attr.IMMUNE_CONTROL, 60)] },
] as const;

/** By place in the chain, from 1. */
const CHAIN = [
  { levelMax: 20, unlockLv: 0 },
  { levelMax: 20, unlockLv: 5 },
  { levelMax: 10, unlockLv: 5 },
  { levelMax: 10, unlockLv: 5 },
  { levelMax: 10, unlockLv: 5 },
  { levelMax: 10, unlockLv: 10 },
];

const skillsOf = ({ special }: (typeof JOBS)[number]): [name: string, gains: SkillGain[]][] => [
  ['体魄', [share(Attr.MaxHp, 50)]],
  ['锋芒', [share(Attr.ATTACK, 40)]],
  ['疾行', [value(Attr.SPEED, 2), value(Attr.ARMOR, 15)]],
  [special[0], [special[1]]],
  ['荣光', [value(Attr.MaxHp, 1200), value(Attr.ATTACK, 120)]],
  ['不屈', [value(Attr.HURT_REDUCE, 50)]],
];

const guildSkills: Seeds = {
  SociatySkillCfg: JOBS.flatMap((job, j) =>
    skillsOf(job).map(([name, skillAttr], i) => ({
      skillId: (j + 1) * 100 + i + 1,
      skillName: `${job.name}·${name}`,
      icon: `skill_${j + 1}_${i + 1}.png`,
      skillType: j + 1,
      skillSort: i + 1,
      skillAttr,
      ...CHAIN[i],
    })),
  ),
  SociatySkillCostCfg: CHAIN.flatMap(({ levelMax }, i) =>
    Array.from({ length: levelMax }, (_, l) => ({
      id: (i + 1) * 100 + l + 1,
      skillSort: i + 1,
      skillLv: l + 1,
      cost: [gold(2000 * (i + 1) * (l + 1)), prop(Item.GuildCoin, 10 * (i + 1) + 5 * l)],
    })),
  ),
};

export default guildSkills;
