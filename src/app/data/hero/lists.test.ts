import { expect, test, vi } from 'vitest';
import { TypeSort } from '#enums/ComEnums';
import { rows } from '../../../../tests/rows';
import { HeroData } from '../HeroData';
import { createHeroInfoInstance } from './HeroInfo';
import {
  filterHero,
  getHeroBagData,
  getHeroByHeroId,
  getHeroByHidStar,
  getHeroBySortData,
  getHeroByTeam,
  getHeroByTeamStar,
} from './lists';

test('a hero without a table row is logged and left out of the lists', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  rows('HeroCfg', { cardId: 1, heroId: 1 });
  rows('HeroBaseCfg', { heroId: 1, team: 1, job: 1 });
  HeroData.addHero([1, 2].map(id => ({ ...createHeroInfoInstance(), id, cardId: id })));
  const lists = [getHeroBagData(TypeSort.Team, 0), getHeroBagData(TypeSort.Job, 0), getHeroBySortData([])];
  expect(lists.map(list => list.map(({ id }) => id))).toEqual([[1], [1], [1]]);
  expect(logged).toHaveBeenCalledWith('HeroCfg == null', 2);
});

test('heroes are found by hero, star, camp and job', () => {
  rows(
    'HeroCfg',
    { cardId: 15, heroId: 1, star: 5 },
    { cardId: 16, heroId: 1, star: 6 },
    { cardId: 25, heroId: 2, star: 5 },
  );
  rows('HeroBaseCfg', { heroId: 1, team: 1, job: 1 }, { heroId: 2, team: 3, job: 2 });
  HeroData.clear();
  HeroData.addHero([15, 16, 25].map(cardId => ({ ...createHeroInfoInstance(), id: cardId, cardId })));
  const all = getHeroByTeam();
  const lists = {
    hero: getHeroByHeroId(1),
    'hero and star': getHeroByHidStar(1, 6),
    'camp and star': getHeroByTeamStar(3, 5),
    job: filterHero(all, TypeSort.Job, 2),
    'another kind': filterHero(all, TypeSort.Color, 1),
  };
  expect(Object.entries(lists).map(([by, list]) => [by, ...list.map(({ id }) => id)])).toEqual([
    ['hero', 15, 16],
    ['hero and star', 16],
    ['camp and star', 25],
    ['job', 25],
    ['another kind'],
  ]);
  expect(filterHero(all, TypeSort.Team, 0)).toBe(all);
});
