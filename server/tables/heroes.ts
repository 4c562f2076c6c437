import { diamonds, gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';
import { stars } from './stars';

/**
 * Name, camp, job and rarity. Their place in this list, from 1, names their pictures and their figure. A new hero comes
 * last: the ids count up along the list, and saved games hold them.
 */
const HEROES: [name: string, camp: number, job: number, rarity: number][] = [
  ['烬羽', 1, 1, 5],
  ['潮音', 2, 4, 5],
  ['石楠', 3, 3, 5],
  ['曦冠', 4, 5, 5],
  ['墨隐', 5, 1, 5],
  ['铁翎', 6, 2, 4],
  ['赤獠', 1, 2, 4],
  ['浅汐', 2, 5, 4],
  ['狐灯', 3, 3, 4],
  ['星杖翁', 5, 4, 4],
  ['紫菀', 5, 5, 3],
  ['霜鬃', 6, 1, 3],
  ['鹿鸣', 3, 4, 3],
  ['磐心', 6, 2, 3],
  ['绯面', 1, 3, 3],
  ['金穗', 4, 5, 2],
  ['枯诵', 5, 4, 2],
  ['凌峰', 6, 1, 2],
  ['晨盾', 4, 2, 1],
  ['渡船人', 2, 3, 1],
  ['炉心', 1, 2, 5],
  ['深锚', 2, 2, 5],
  ['夜枭', 3, 4, 5],
  ['晴翼', 4, 1, 5],
  ['月镰', 5, 1, 5],
  ['落墨', 6, 4, 5],
  ['琴歌', 1, 5, 4],
  ['潜流', 2, 3, 4],
  ['沙誓', 4, 1, 3],
  ['巨苔', 3, 1, 3],
  ['焚语', 1, 4, 5],
  ['古橡', 3, 2, 5],
  ['昼王', 4, 4, 5],
  ['听风', 6, 3, 5],
  ['裂浪', 2, 1, 5],
  ['骨闸', 5, 2, 4],
  ['霜谣', 6, 5, 4],
  ['逐日', 4, 3, 4],
  ['雪绒', 3, 5, 3],
  ['影尾', 5, 3, 3],
];

/** The highest star, by rarity. */
const TOP_STAR = [0, 1, 2, 5, 9, 15];

/** Health, attack, defence and speed of each job, at one star. */
const JOBS = [
  [0, 0, 0, 0],
  [1000, 120, 70, 100],
  [1300, 80, 110, 85],
  [850, 135, 55, 115],
  [800, 145, 50, 95],
  [950, 100, 65, 105],
];

export interface RosterHero {
  id: number;
  place: number;
  name: string;
  camp: number;
  job: number;
  rarity: number;
}

export const roster: RosterHero[] = [];
for (const [index, [name, camp, job, rarity]] of HEROES.entries()) {
  const serial = 1 + roster.filter(other => other.camp === camp && other.job === job).length;
  roster.push({ id: camp * 10_000 + job * 1000 + 600 + serial, place: index + 1, name, camp, job, rarity });
}

const cardId = (hero: RosterHero, star: number): number => hero.id * 100 + star;
export const starsOf = ({ rarity }: RosterHero): number[] =>
  Array.from({ length: TOP_STAR[rarity] - rarity + 1 }, (_, i) => rarity + i);

/** Slot 0 is the plain attack, 1 the active skill, 2 to 4 are passive. The rows are in battle/heroSkills.ts. */
export const skillId = (hero: RosterHero, slot: number): number => hero.id * 10 + slot;
export const activeSkillLevel = (star: number): number => (star >= 10 ? 3 : star >= 6 ? 2 : 1);
export const activeSkillId = (hero: RosterHero, level: number): number => skillId(hero, level === 1 ? 1 : 3 + level);

/** The cards that the growth popup shows for the card at place `i`: one, two, six or nine, which include it. */
function growthPaths(path: number[], i: number): Pick<Seed<'HeroCfg'>, 'upPath1' | 'upPath2' | 'upPath3'> {
  if (path.length < 6) {
    const first = Math.max(0, Math.min(i, path.length - 2));
    return { upPath1: [path[first]], upPath2: path.slice(first + 1, first + 2), upPath3: [] };
  }
  const middleEnd = path.length < 9 ? 2 : 5;
  const lastStart = Math.max(middleEnd, i - 3);
  return { upPath1: [path[0]], upPath2: path.slice(1, middleEnd), upPath3: path.slice(lastStart, lastStart + 4) };
}

function cards(hero: RosterHero): Seed<'HeroCfg'>[] {
  const all = starsOf(hero);
  const path = all.map(star => cardId(hero, star));
  return all.map((star, i) => {
    const [hp, atk, def, sd] = JOBS[hero.job].map(value => Math.round(value * (1 + 0.35 * star)));
    return {
      cardId: path[i],
      heroId: hero.id,
      star,
      icon: `hero${hero.place}.png`,
      trialIcon: `hero${hero.place}.png`,
      model: hero.place,
      hp,
      atk,
      def,
      sd,
      norSkill: skillId(hero, 0),
      skill: [
        { skillId: activeSkillId(hero, activeSkillLevel(star)), open: 1 },
        ...[2, 3, 4].map(slot => ({ skillId: skillId(hero, slot), open: (slot - 1) * 20 + 1 })),
      ],
      isShow: 1,
      reward: i ? diamonds(0) : diamonds(hero.rarity * 20),
      ...growthPaths(path, i),
      nestCardId: path[i + 1] ?? 0,
      order: hero.place,
      maxLvDes: 'hero_need_star.png',
    };
  });
}

const LEVELS = 300;
/** Levels between two breakthroughs. A breakthrough may unlock a skill. */
const STEP = 20;
/** Players reach it after a week. Above it the prices rise faster, so that their earnings keep their worth. */
const STEEP_LEVEL = 140;
/** What a level weighs in its price. `rise` is added for each level above the steep one. */
const weigh = (level: number, rise: number): number =>
  Math.round(level * (1 + rise * Math.max(0, level - STEEP_LEVEL)));
const levels = Array.from({ length: LEVELS }, (_, i): Seed<'HeroUpCfg'> => {
  const level = i + 1;
  const step = Math.floor(i / STEP);
  const breaks = i > 0 && i % STEP === 0;
  const weight = weigh(level, breaks ? 0.1 : 0.2);
  const cost = breaks
    ? [gold(weight * 2000), prop(Item.BreakStone, weight * 5)]
    : [gold(weight * 200), prop(Item.Spirit, weight * 100)];
  // Heroes come at level 1, so nobody pays for it. A resolve returns a share of all costs up to the hero's level.
  return { level, cost: i ? cost : [], show: breaks ? 1 : 0, showMaxLel: (step + 1) * STEP, advancenum: step };
});

const TOP_LEVEL = [0, 30, 40, 60, 80, 100, 140, 150, 165, 185, 205, 225, 245, 265, 285, 300];

const allCards = roster.flatMap(cards);

export const heroes: Seeds = {
  ...stars(allCards, heroId => roster.find(({ id }) => id === heroId)!.camp),
  // Hero slot purchases in order: the slots gained and the price in diamonds.
  BagExCfg: [
    { id: 1, min: 1, max: 20, num: 5, price: 50 },
    { id: 2, min: 21, max: 40, num: 5, price: 100 },
  ],
  HeroBaseCfg: roster.map(({ id, name, camp, job }) => ({ heroId: id, name, team: camp, job })),
  HeroCfg: allCards,
  ModeCfg: roster.map(({ place }) => ({
    id: place,
    res: `h${String(place).padStart(2, '0')}`,
    trialRes: `h${String(place).padStart(2, '0')}`,
    zoom: 10_000,
    wide: 1000,
    waist: 6000,
  })),
  HeroStarCfg: TOP_LEVEL.slice(1).map((maxLel, i) => ({
    star: i + 1,
    maxLel,
    frags: [10, 10, 20, 30, 50][i] ?? 50,
    qua: i < 5 ? i + 1 : i < 9 ? 6 : 7,
    showStar: i + 1,
  })),
  HeroUpCfg: levels,
  HeroConCfg: TOP_LEVEL.slice(1).map((maxLel, i) => {
    const share = 100 + i * 15;
    return { id: i + 1, minStar: i + 1, maxStar: i + 1, minLel: 1, maxLel, hp: share, atk: share, def: share, sd: 100 };
  }),
};

export default heroes;
