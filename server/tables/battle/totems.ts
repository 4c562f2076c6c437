import { BattleSkillType } from '#enums/battle';
import { gold, prop } from '../give';
import { Item } from '../items';
import type { Seed, Seeds } from '../seeds';
import { beastEvent } from './events';
import { Effect, Target } from './skills';

interface Beast {
  name: string;
  /** The file of its figure. */
  model: string;
  /** The player's level that wakes it. */
  level: number;
  skill: Seed<'SkillCfg'>;
  tells: (value: number) => string;
}

const BEASTS: Beast[] = [
  {
    name: '星角鹿',
    model: 'hart',
    level: 25,
    skill: { name: '月下清泉', target: Target.Wounded, targetvalue: 6, value: 120, effect: Effect.Heal },
    tells: value => `治疗全体队友，恢复相当于攻击力${value}%的生命`,
  },
  {
    name: '墨背兽',
    model: 'quillback',
    level: 35,
    skill: { name: '万羽齐发', target: Target.Row, targetvalue: 3, value: 320, effect: Effect.Hurt },
    tells: value => `跃入敌阵，对前排敌人造成攻击力${value}%的伤害`,
  },
  {
    name: '夜读鸮',
    model: 'owl',
    level: 45,
    skill: { name: '墨雨倾城', target: Target.Any, targetvalue: 6, value: 230, effect: Effect.Hurt },
    tells: value => `召来墨雨，对全体敌人造成攻击力${value}%的伤害`,
  },
];

/** The highest level of the active talent. */
const TOP = 7;
const TOP_PASSIVE = 30;
const PASSIVES = [
  ['守护', '每回合为受伤最重的队友恢复生命'],
  ['激励', '每回合获得更多怒气'],
  ['坚韧', '全体队友受到的伤害降低'],
  ['狂野', '图腾技能更加强大'],
];

const skillId = (totem: number, level: number): number => 80_000 + totem * 100 + level;
/** The row of the sleeping totem bears the totem's own number. */
const rowId = (totem: number, level: number): number => (level ? totem * 100 + level : totem);

const levels = (most: number): number[] => Array.from({ length: most }, (_, i) => i + 1);
const each = <T>(make: (beast: Beast, totem: number) => T[]): T[] => BEASTS.flatMap((beast, i) => make(beast, i + 1));

export const totems: Seeds = {
  ModeCfg: each(({ model }, totem) => [{ id: 900 + totem, res: model, trialRes: model, zoom: 10_000, wide: 5000 }]),
  SkillCfg: each(({ skill, tells }, totem) =>
    levels(TOP).map(level => {
      const value = Number(skill.value) + 15 * (level - 1);
      const skilleventid = beastEvent(totem);
      return {
        ...skill,
        id: skillId(totem, level),
        type: BattleSkillType.Beast,
        value,
        desc: tells(value),
        icon: `skill_${totem}_1.png`,
        level,
        skilleventid,
      };
    }),
  ),
  TotemUpCfg: each(({ name, level: lvCon }, totem) =>
    [0, ...levels(TOP)].map(level => ({
      id: rowId(totem, level),
      totem,
      name,
      model: 900 + totem,
      pic: `totem_${totem}.png`,
      level,
      cost: level < TOP ? [gold(20_000 * (level + 1)), prop(Item.TotemHeart, 5 * (level + 1))] : [],
      skill: skillId(totem, Math.max(1, level)),
      isShow: 1,
      lvCon,
      des: `角色达到${lvCon}级后苏醒`,
    })),
  ),
  TotemHaroCfg: each((_, totem) =>
    PASSIVES.flatMap(([name, des], i) =>
      levels(TOP_PASSIVE).map(level => ({
        id: totem * 1000 + (i + 1) * 100 + level,
        totem,
        pos: i + 1,
        level,
        name,
        icon: `skill_${totem}_${i + 1}.png`,
        cost: level < TOP_PASSIVE ? [gold(2000 * level), prop(Item.TotemBlood, 5 * level)] : [],
        des: `${des}，效果${level}级`,
      })),
    ),
  ),
};

export default totems;
