import { BattleSkillType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { gold, prop } from '../give';
import { finishing, guideRows, point, talk, toCity } from '../guideRows';
import { Item } from '../items';
import type { Seed, Seeds } from '../seeds';
import { upTo } from '../upTo';
import { beastEvent } from './events';
import { Effect, Target } from './skills';
import { describeSkill } from './skillTexts';

interface Beast {
  name: string;
  /** Its model file. */
  model: string;
  /** The player level that unlocks it. */
  level: number;
  skill: Seed<'SkillCfg'>;
}

export enum Totem {
  Hart = 1,
  Quillback,
  Owl,
}

/** In the order of `Totem`. */
const BEASTS: Beast[] = [
  {
    name: '星角鹿',
    model: 'hart',
    level: 25,
    skill: { name: '月下清泉', target: Target.Wounded, targetvalue: 6, value: 120, effect: Effect.Heal },
  },
  {
    name: '墨背兽',
    model: 'quillback',
    level: 35,
    skill: { name: '万羽齐发', target: Target.Row, targetvalue: 3, value: 320, effect: Effect.Hurt },
  },
  {
    name: '夜读鸮',
    model: 'owl',
    level: 45,
    skill: { name: '墨雨倾城', target: Target.Any, targetvalue: 6, value: 230, effect: Effect.Hurt },
  },
];

/** The highest level of the active talent. */
const TOP = 100;
const TOP_PASSIVE = 30;

/** A totem's passive talents, by their order. */
export enum Talent {
  Healing = 1,
  Energy,
  Shield,
  Attack,
}

const PASSIVES: { name: string; value(level: number): number; text(value: number): string }[] = [
  { name: '守护', value: level => 10 + level, text: value => `每回合为生命最低的己方英雄恢复攻击力${value}%的生命` },
  { name: '激励', value: level => level, text: value => `每回合额外获得${value}点能量` },
  { name: '坚韧', value: level => level / 2, text: value => `全体己方英雄受到的攻击伤害降低${value}%` },
  { name: '狂野', value: level => level, text: value => `图腾的攻击力提升${value}%` },
];

export const talentValue = (talent: Talent, level: number): number => PASSIVES[talent - 1].value(level);

const skillId = (totem: number, level: number): number => 80_000 + totem * 100 + level;
/** The level-0 row has the totem's own id. */
const rowId = (totem: number, level: number): number => (level ? totem * 100 + level : totem);

const each = <T>(make: (beast: Beast, totem: number) => T[]): T[] => BEASTS.flatMap((beast, i) => make(beast, i + 1));

const totems: Seeds = {
  ModeCfg: each(({ model }, totem) => [{ id: 900 + totem, res: model, trialRes: model, zoom: 10_000, wide: 5000 }]),
  SkillCfg: each(({ skill }, totem) =>
    upTo(TOP).map(level => {
      const value = Number(skill.value) + 2 * (level - 1);
      const skilleventid = beastEvent(totem);
      return {
        ...skill,
        id: skillId(totem, level),
        type: BattleSkillType.Beast,
        value,
        desc: describeSkill({ ...skill, value }),
        icon: `icon_skill_${totem}.png`,
        level,
        skilleventid,
      };
    }),
  ),
  TotemUpCfg: each(({ name, level: lvCon }, totem) =>
    [0, ...upTo(TOP)].map(level => ({
      id: rowId(totem, level),
      totem,
      name,
      model: 900 + totem,
      pic: `totem_${totem}.png`,
      level,
      cost: level < TOP ? [gold(3000 * (level + 1)), prop(Item.TotemBlood, 4 + level)] : [],
      skill: skillId(totem, Math.max(1, level)),
      isShow: 1,
      lvCon,
      des: `角色达到${lvCon}级后苏醒`,
    })),
  ),
  TotemHaroCfg: each((_, totem) =>
    PASSIVES.flatMap(({ name, value, text }, i) =>
      upTo(TOP_PASSIVE).map(level => ({
        id: totem * 1000 + (i + 1) * 100 + level,
        totem,
        pos: i + 1,
        level,
        name,
        icon: `icon_skill_${totem}_${i + 1}.png`,
        cost: level < TOP_PASSIVE ? [gold(8000 * level), prop(Item.TotemHeart, Math.ceil(level / 3))] : [],
        des: text(value(level)),
      })),
    ),
  ),
};

const guide = guideRows('Totem', { sort: 225, start: BEASTS[0].level, funType: EFuncType.Totem }, [
  toCity,
  talk(5, '林子里的图腾苏醒了！它会站在队伍身后，和英雄们一起战斗。'),
  // For a player who can't raise the totem this is the last step.
  finishing(point(10)),
  talk(15, '用图腾残片提升它的天赋吧。每升一阶，还能解锁一个被动天赋。'),
  point(20),
]);

export default [totems, guide];
