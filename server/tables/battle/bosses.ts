import { BOSS_CAMPS, BOSSES, type Boss } from '#formats/bosses';
import { activeSkillId, activeSkillLevel, heroes, type RosterHero, roster, skillId } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { bossAttackEvent, bossSkillEvent } from './events';
import { heroSkills } from './heroSkills';
import { formOf } from './monsters';

/** Name, the name of its great skill, and the hero whose strength and skills it has. */
const CREATURES: Record<Boss, [name: string, skill: string, like: string]> = {
  colossus_moss: ['苔岩巨像', '山崩', '古橡'],
  colossus_lava: ['熔岩巨像', '熔岩重拳', '炉心'],
  colossus_void: ['暗晶巨像', '晶簇爆裂', '墨隐'],
  demon: ['赤角魔王', '魔焰天降', '月镰'],
  boar_brown: ['荆背野猪', '獠牙冲撞', '古橡'],
  boar_frost: ['霜背野猪', '寒冰冲撞', '深锚'],
  toad_green: ['菇背巨蛙', '毒菇连弹', '古橡'],
  toad_violet: ['毒沼巨蛙', '毒雾弥漫', '墨隐'],
  treant_green: ['古藤树人', '根须突刺', '古橡'],
  treant_red: ['赤枫树人', '落叶烈焰', '炉心'],
  yeti_snow: ['雪原巨猿', '雪崩', '深锚'],
  yeti_ash: ['灰烬巨猿', '烈焰捶击', '炉心'],
  wyvern_green: ['沼泽飞龙', '怒潮俯冲', '断浪'],
  wyvern_black: ['夜翼飞龙', '暗影俯冲', '月镰'],
};

/** Above the model ids of heroes, skins and totems. */
const FIRST_MODEL = 1000;
/** Keeps attackers that far away, in ten thousandths. */
const BREADTH = 9000;

const likeOf = (boss: Boss): RosterHero => roster.find(({ name }) => name === CREATURES[boss][2])!;
/** Between the ids of material heroes and those of the roster. */
const idOf = (boss: Boss): number => BOSS_CAMPS[boss] * 10_000 + 701 + BOSSES.indexOf(boss);
export const modelOf = (boss: Boss): number => FIRST_MODEL + BOSSES.indexOf(boss);
/** The card that is as strong as a hero's. */
const cardIdOf = (boss: Boss, star: number): number => idOf(boss) * 100 + star;

/** Its cards, from the lowest star to the highest. */
function cards(boss: Boss): Seed<'HeroCfg'>[] {
  const like = likeOf(boss);
  return heroes
    .HeroCfg!.filter(({ heroId }) => heroId === like.id)
    .map(({ star, hp, atk, def, sd, skill }) => ({
      cardId: cardIdOf(boss, Number(star)),
      heroId: idOf(boss),
      star,
      icon: `hero_${boss}.png`,
      trialIcon: `hero_${boss}.png`,
      model: modelOf(boss),
      hp,
      atk,
      def,
      sd,
      norSkill: idOf(boss) * 10,
      skill: [{ skillId: idOf(boss) * 10 + activeSkillLevel(Number(star)), open: 1 }, ...skill!.slice(1)],
    }));
}

/** The hero's attack and great skill, with events of its own: a giant stays where it stands. */
function skills(boss: Boss): Seed<'SkillCfg'>[] {
  const like = likeOf(boss);
  const rowOf = (id: number) => heroSkills.SkillCfg!.find(skill => skill.id === id)!;
  return [
    { ...rowOf(skillId(like, 0)), id: idOf(boss) * 10, skilleventid: bossAttackEvent(BOSS_CAMPS[boss]) },
    ...[1, 2, 3].map(level => ({
      ...rowOf(activeSkillId(like, level)),
      id: idOf(boss) * 10 + level,
      name: CREATURES[boss][1],
      skilleventid: bossSkillEvent(boss),
    })),
  ];
}

/** The layout whose second place is that of a giant. */
const GIANT_LAYOUT = 5;

/** A group of one boss, of about that power. */
export function loneBoss(group: number, boss: Boss, power: number): Seeds {
  const { cardId, lel } = formOf(likeOf(boss).id, power);
  const monster = { id: group * 10 + 2, cardId: cardIdOf(boss, cardId % 100), lel };
  return { MonsterCfg: [monster], MonsterGroupCfg: [{ id: group, m2: monster.id, type: GIANT_LAYOUT }] };
}

/** A boss of that level between two weaker young of its kind. */
export function bossWithYoung(group: number, boss: Boss, level: number): Seeds {
  const star = heroes.HeroStarCfg!.find(row => Number(row.star) >= 5 && Number(row.maxLel) >= level)!.star;
  const cardId = cardIdOf(boss, Number(star));
  const parent = { id: group * 10 + 1, cardId, lel: level };
  const young = { id: group * 10 + 2, cardId, lel: Math.ceil(level / 2) };
  return {
    MonsterCfg: [parent, young],
    MonsterGroupCfg: [{ id: group, m1: young.id, m2: parent.id, m3: young.id, type: GIANT_LAYOUT }],
  };
}

export default {
  HeroBaseCfg: BOSSES.map(boss => ({
    heroId: idOf(boss),
    name: CREATURES[boss][0],
    team: BOSS_CAMPS[boss],
    job: likeOf(boss).job,
  })),
  HeroCfg: BOSSES.flatMap(cards),
  SkillCfg: BOSSES.flatMap(skills),
  ModeCfg: BOSSES.map(boss => ({ id: modelOf(boss), res: boss, trialRes: boss, zoom: 10_000, wide: BREADTH })),
} satisfies Seeds;
