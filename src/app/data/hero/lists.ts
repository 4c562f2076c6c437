import { ArraySort, SortTools } from '#app/utils/SortTools';
import { TypeSort } from '#enums/ComEnums';
import { getAllHeroes, HeroData } from '../HeroData';
import type { HeroInfo } from './HeroInfo';

// Lists of the player's heroes. They hold the records themselves, in no order unless a name says so.

/** A list, or records by their id. */
type Heroes = Readonly<Record<number, HeroInfo>>;

/** 0 stands for all. */
const fits = (wanted: number, value: number): boolean => !wanted || wanted === value;

export const getHeroByCardId = (cardId: number, from = getAllHeroes()): HeroInfo[] =>
  from.filter(hero => hero.cardId === cardId);
/** The same hero at any star. */
export const getHeroByHeroId = (heroId: number, from = getAllHeroes()): HeroInfo[] =>
  from.filter(hero => hero.heroId === heroId);
export const getHeroByStar = (star: number, from = getAllHeroes()): HeroInfo[] =>
  from.filter(hero => hero.star === star);
export const getHeroByHidStar = (heroId: number, star: number, from?: HeroInfo[]): HeroInfo[] =>
  getHeroByHeroId(heroId, getHeroByStar(star, from));
export const getHeroByTeamStar = (team: number, star: number, from?: HeroInfo[]): HeroInfo[] =>
  getHeroByStar(star, from).filter(hero => hero.team === team);

/** Of a camp; on request only those who have a job, who are no mere material. */
export const getHeroByTeam = (team = 0, withJob = false, from: Heroes = getAllHeroes()): HeroInfo[] =>
  Object.values(from).filter(hero => fits(team, hero.team) && (!withJob || hero.job !== 0));

export const getHeros2Job = (job = 0, withJob = false, from: Heroes = getAllHeroes()): HeroInfo[] =>
  Object.values(from).filter(hero => fits(job, hero.job) && (!withJob || hero.job !== 0));

export const getHeros = (teams: readonly number[], stars: readonly number[], withJob = false): HeroInfo[] =>
  getHeroByTeam(0, withJob).filter(hero => teams.includes(hero.team) && stars.includes(hero.star));

/** Those of a list who belong to a camp or have a job; 0 stands for all. */
export function filterHero<Hero extends Pick<HeroInfo, 'team' | 'job'>>(
  heroes: Hero[],
  sortType: TypeSort,
  index: number,
): Hero[] {
  if (!index) return heroes;
  if (sortType === TypeSort.Team) return heroes.filter(({ team }) => team === index);
  return sortType === TypeSort.Job ? heroes.filter(({ job }) => job === index) : [];
}

export interface HeroFilter {
  type: TypeSort;
  index: number;
}

/** Each filter takes from what the one before left. One of another kind leaves all, or nothing where it is the first. */
export function getHeroBySortData(filters: readonly HeroFilter[]): HeroInfo[] {
  let found: HeroInfo[] | null = null;
  for (const { type, index } of filters) {
    const from: HeroInfo[] = found ?? getAllHeroes();
    if (type === TypeSort.Team) found = getHeroByTeam(index, true, from);
    else if (type === TypeSort.Star) found = from.filter(hero => fits(index, hero.star));
    else found ??= [];
  }
  return found ?? getAllHeroes();
}

/** In the star filter of swap and rollback, this index stands for all stars. */
export const HIGH_STAR_BASE = 9;

export const passesHighStarFilter = (card: { star: number; team: number }, filters: readonly HeroFilter[]): boolean =>
  filters.every(({ type, index }) =>
    type === TypeSort.Star ? index === HIGH_STAR_BASE || index === card.star : fits(index, card.team),
  );

/** What each choice of `bagComboList` orders by. */
const ORDERS = [
  ['level', 'star', 'cardId'],
  ['star', 'level', 'cardId'],
] as const;

/** The player's list of a camp or of a job: the strongest first. */
export function getHeroBagData(sortType: TypeSort, index: number): HeroInfo[] {
  const heroes = sortType === TypeSort.Team ? getHeroByTeam(index) : getHeros2Job(index);
  const { LOWER } = ArraySort;
  return SortTools.MoreKeysSorter(heroes, ORDERS[HeroData.bagComboSelected], [LOWER, LOWER, LOWER]);
}

/** The head of that list, found without sorting all of it: red points ask for it after every push. */
export function getFirstBagHeroes(sortType: TypeSort, index: number, count: number): HeroInfo[] {
  const [first, second, third] = ORDERS[HeroData.bagComboSelected];
  const lead = (a: HeroInfo, b: HeroInfo) => a[first] - b[first] || a[second] - b[second] || a[third] - b[third];
  const head: HeroInfo[] = [];
  for (const hero of sortType === TypeSort.Team ? getHeroByTeam(index) : getHeros2Job(index)) {
    let place = head.length;
    while (place > 0 && lead(hero, head[place - 1]) > 0) place--;
    if (place < count) head.splice(place, 0, hero);
    if (head.length > count) head.pop();
  }
  return head;
}
