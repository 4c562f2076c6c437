import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { CASTING_STAR, EQUIP_PARTS, TOP_CASTING } from '#enums/gear';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';
import { flat, rate } from './attributes';
import { heroSkills } from './battle/heroSkills';
import { Buff } from './battle/skills';
import { describeSkill } from './battle/skillTexts';
import { gold, prop } from './give';
import { activeSkillId, activeSkillLevel, type RosterHero, roster, skillId, starsOf } from './heroes';
import { Item } from './items';
import { numbered } from './lines';
import { materialCardId } from './materialHeroes';
import { amend, type Seed } from './seeds';
import { NeedType } from './stars';
import { upTo } from './upTo';

type Skill = Seed<'SkillCfg'>;

const LEVELS = upTo(TOP_CASTING);
const PART_GAINS = [Key.ATTACK, Key.MaxHp, Key.SPEED, Key.ARMOR];
/** Each part is unlocked by one hero of so many stars. A rollback returns a material hero for each. */
const UNLOCK_STAR = 5;

const steps = EQUIP_PARTS.flatMap((part): Seed<'EquipSpiritCfg'>[] => [
  {
    id: 10 * part,
    type: part,
    skill: part,
    level: 0,
    // The unlock row holds a material rule in place of goods.
    cost: [{ type: part <= 2 ? NeedType.Star : NeedType.Camp, value: UNLOCK_STAR, num: 1 }] as unknown as GItem[],
    attribute: [rate(PART_GAINS[part - 1], 500), flat(Key.MaxHp, 2000)],
  },
  ...LEVELS.map(level => ({
    id: 10 * part + level,
    type: part,
    skill: part,
    level,
    cost: [prop(Item.CastingSoul, 20 * level), gold(200_000 * level)],
  })),
]);

/** What a casting level changes in a skill. */
function strengthen({ type, value = 0, effect, parameter = [], addbuff = [] }: Skill, level: number): Skill {
  if (type === BattleSkillType.AttrSkill) {
    return { parameter: parameter.map(([zero, attr, kind, num]) => [zero, attr, kind, num + 200 * level]) };
  }
  if (effect) return { value: Math.round(Number(value) * (1 + 0.08 * level)) };
  return { addbuff: [{ id: Buff.Bleeding, rate: (addbuff[0]?.rate ?? 0) + 6 * level }] };
}

const castSkillId = (hero: RosterHero, part: number, level: number): number => hero.id * 1000 + 10 * part + level;

function castSkills(hero: RosterHero, part: number): Skill[] {
  const baseId = part === 1 ? activeSkillId(hero, activeSkillLevel(CASTING_STAR)) : skillId(hero, part);
  const base = heroSkills.SkillCfg!.find(({ id }) => id === baseId)!;
  return LEVELS.map(level => {
    const skill = { ...base, ...strengthen(base, level) };
    return {
      ...skill,
      id: castSkillId(hero, part, level),
      level: Number(base.level) + level,
      desc: describeSkill(skill),
    };
  });
}

const castable = roster.filter(hero => starsOf(hero).includes(CASTING_STAR));

const skillLists = castable.map((hero): Seed<'EquipSpiritSkillCfg'> => {
  const [skill1, skill2, skill3, skill4] = EQUIP_PARTS.map(part => LEVELS.map(level => castSkillId(hero, part, level)));
  return { heroId: hero.id, skill1, skill2, skill3, skill4, open: 1 };
});

export default [
  {
    EquipSpiritCfg: steps,
    EquipSpiritSkillCfg: skillLists,
    GlobalCfg: [
      {
        id: Setting.CastingCards,
        mapValue: Object.fromEntries(CAMPS.map(camp => [camp, materialCardId(camp, UNLOCK_STAR)])),
      },
    ],
    SkillCfg: castable.flatMap(hero => EQUIP_PARTS.flatMap(part => castSkills(hero, part))),
  },
  amend({
    FunctionOpenCfg: [
      {
        functionId: EFuncType.EquipSpirit,
        desBar: '铸魂说明',
        desCon: numbered(
          '十星英雄穿戴红色及以上的装备后，可以消耗其他英雄解锁该部位的铸魂，获得额外属性。',
          '铸魂每升一级，都会强化该部位对应的技能。',
          '生效的等级不超过装备的星级。',
          '重置会返还升级消耗的铸灵之魂，部位保持解锁。',
        ),
      },
    ],
  }),
];
