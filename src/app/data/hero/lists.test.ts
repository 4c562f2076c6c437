import { expect, test, vi } from 'vitest';
import { TypeSort } from '#enums/ComEnums';
import { rows } from '../../../../tests/rows';
import { HeroData } from '../HeroData';
import { createHeroInfoInstance } from './HeroInfo';
import { getHeroBagData, getHeroBySortData } from './lists';

test('a hero without a table row is logged and left out of the lists', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  rows('HeroCfg', { cardId: 1, heroId: 1 });
  rows('HeroBaseCfg', { heroId: 1, team: 1, job: 1 });
  HeroData.addHero([1, 2].map(id => ({ ...createHeroInfoInstance(), id, cardId: id })));
  const lists = [getHeroBagData(TypeSort.Team, 0), getHeroBagData(TypeSort.Job, 0), getHeroBySortData([])];
  expect(lists.map(list => list.map(({ id }) => id))).toEqual([[1], [1], [1]]);
  expect(logged).toHaveBeenCalledWith('HeroCfg == null', 2);
});
