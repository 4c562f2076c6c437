import { HitAcionType as Hurt, ModelAttackAni, BattleSkillMoveType as Move } from '#enums/battle';
import { BOSS_CAMPS, BOSSES, type Boss } from '#formats/bosses';
import { activeSkillId, activeSkillLevel, heroes, type RosterHero, roster, skillId } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { effect, skillEffect } from './effects';
import { cast, type Event, GREAT_STRIKE } from './events';
import { heroSkills } from './heroSkills';
import { formOf, powerOf } from './monsters';

interface Creature {
  name: string;
  /** The name of its great skill. */
  skill: string;
  /** The hero whose strength and passive skills it has. */
  like: string;
  /** The hero whose skill shows the same sign. */
  sign: string;
}

const CREATURES: Record<Boss, Creature> = {
  colossus_moss: { name: '苔岩巨像', skill: '山崩', like: '古橡', sign: '磐心' },
  colossus_lava: { name: '熔岩巨像', skill: '熔岩重拳', like: '炉心', sign: '炉心' },
  colossus_void: { name: '暗晶巨像', skill: '晶簇爆裂', like: '墨隐', sign: '磐心' },
  demon: { name: '赤角魔王', skill: '魔焰天降', like: '月镰', sign: '骨闸' },
  boar_brown: { name: '荆背野猪', skill: '獠牙冲撞', like: '古橡', sign: '赤獠' },
  boar_frost: { name: '霜背野猪', skill: '寒冰冲撞', like: '深锚', sign: '赤獠' },
  toad_green: { name: '菇背巨蛙', skill: '毒菇连弹', like: '古橡', sign: '巨苔' },
  toad_violet: { name: '毒沼巨蛙', skill: '毒雾弥漫', like: '墨隐', sign: '巨苔' },
  treant_green: { name: '古藤树人', skill: '根须突刺', like: '古橡', sign: '古橡' },
  treant_red: { name: '赤枫树人', skill: '落叶烈焰', like: '炉心', sign: '古橡' },
  yeti_snow: { name: '雪原巨猿', skill: '雪崩', like: '深锚', sign: '霜鬃' },
  yeti_ash: { name: '灰烬巨猿', skill: '烈焰捶击', like: '炉心', sign: '炉心' },
  wyvern_green: { name: '沼泽飞龙', skill: '怒潮俯冲', like: '裂浪', sign: '潮音' },
  wyvern_black: { name: '夜翼飞龙', skill: '暗影俯冲', like: '月镰', sign: '骨闸' },
};

/** Above the model ids of heroes, skins and totems. */
const FIRST_MODEL = 1000;
/** Keeps attackers that far away, in ten thousandths. */
const BREADTH = 1500;
/** Where blades strike it, as a share of its height in ten thousandths. */
const WAIST = 2800;

const heroNamed = (name: string): RosterHero => roster.find(hero => hero.name === name)!;
const likeOf = (boss: Boss): RosterHero => heroNamed(CREATURES[boss].like);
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

const attackEvent = (camp: number): number => 4000 + camp;
const skillEvent = (boss: Boss): number => 4100 + BOSSES.indexOf(boss);

/** Milliseconds until its attack lands (`art/models/beasts/bosses.ts`). */
const STRIKE = 300;
/** It strikes the ground, which breaks below its target. */
const quake = (camp: number): Event => ({
  position: Move.Situ,
  ackaction: ModelAttackAni.Attack,
  ballistickey: STRIKE,
  explosioneffectid: effect('burst', camp),
  hitkey: [STRIKE],
  hiteffectid: effect('hit', camp),
  hutaction: Hurt.AnimaBack,
});

const rage = (boss: Boss): Event =>
  cast(GREAT_STRIKE, {
    actactionkey: 0,
    acteffectid: [effect('cast', BOSS_CAMPS[boss]), skillEffect(heroNamed(CREATURES[boss].sign).place)],
    hiteffectid: effect('hit', BOSS_CAMPS[boss]),
    hutaction: Hurt.AnimaBack,
  });

/** The hero's attack and great skill, with events of its own: a giant stays where it stands. */
function skills(boss: Boss): Seed<'SkillCfg'>[] {
  const like = likeOf(boss);
  const rowOf = (id: number) => heroSkills.SkillCfg!.find(skill => skill.id === id)!;
  return [
    { ...rowOf(skillId(like, 0)), id: idOf(boss) * 10, skilleventid: attackEvent(BOSS_CAMPS[boss]) },
    ...[1, 2, 3].map(level => ({
      ...rowOf(activeSkillId(like, level)),
      id: idOf(boss) * 10 + level,
      name: CREATURES[boss].skill,
      skilleventid: skillEvent(boss),
    })),
  ];
}

/** The layout whose second place is that of a giant. */
const GIANT_LAYOUT = 5;

/** The monster of that id as a boss of about that power. */
function bossRow(id: number, boss: Boss, power: number) {
  const { cardId, lel } = formOf(likeOf(boss).id, power);
  return { id, cardId: cardIdOf(boss, cardId % 100), lel };
}

/** A group of one boss, of about that power. */
export function loneBoss(group: number, boss: Boss, power: number): Seeds {
  const monster = bossRow(group * 10 + 2, boss, power);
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

/** Groups of heroes, with an equally strong boss in the second place of each. */
export function ledByBosses({ MonsterCfg, MonsterGroupCfg }: Seeds, bossOf: (group: number) => Boss): Seeds {
  const leaders = new Map(MonsterGroupCfg!.map(({ id, m2 }) => [m2, bossOf(Number(id))]));
  return {
    MonsterGroupCfg,
    MonsterCfg: MonsterCfg!.map(monster => {
      const boss = leaders.get(Number(monster.id));
      return boss ? bossRow(Number(monster.id), boss, powerOf(Number(monster.cardId), Number(monster.lel))) : monster;
    }),
  };
}

export default {
  HeroBaseCfg: BOSSES.map(boss => ({
    heroId: idOf(boss),
    name: CREATURES[boss].name,
    team: BOSS_CAMPS[boss],
    job: likeOf(boss).job,
  })),
  HeroCfg: BOSSES.flatMap(cards),
  SkillCfg: BOSSES.flatMap(skills),
  SkilleventCfg: [
    ...[...new Set(Object.values(BOSS_CAMPS))].map(camp => ({ skilleventid: attackEvent(camp), ...quake(camp) })),
    ...BOSSES.map(boss => ({ skilleventid: skillEvent(boss), ...rage(boss) })),
  ],
  ModeCfg: BOSSES.map(boss => ({
    id: modelOf(boss),
    res: boss,
    trialRes: boss,
    zoom: 10_000,
    wide: BREADTH,
    waist: WAIST,
  })),
} satisfies Seeds;
