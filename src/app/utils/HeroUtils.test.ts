import { expect, test } from 'vitest';
import { rows } from '../../../tests/rows';
import { HeroUtils } from './HeroUtils';

test('halos ask for numbers of heroes of a camp or a job', () => {
  rows('HeroCfg', ...[1, 2, 3].map(id => ({ cardId: id, heroId: id })));
  rows('HeroBaseCfg', { heroId: 1, team: 1, job: 1 }, { heroId: 2, team: 1, job: 2 }, { heroId: 3, team: 2, job: 2 });
  rows(
    'HeroHaroCfg',
    { id: 1, com: 7, con: [{ team: 1, num: 1 }] },
    { id: 2, com: 7, con: [{ team: 1, num: 2 }] },
    { id: 3, com: 7, con: [{ team: 1, num: 4 }] },
    { id: 4, con: [{ job: 2, num: 2 }] },
    {
      id: 5,
      con: [
        { team: 1, num: 1 },
        { team: 3, num: 1 },
      ],
    },
  );
  const heroes = [1, 2, 3].map(cardId => ({ cardId }));
  expect([HeroUtils.getHalos(heroes), HeroUtils.getHalos2(heroes)]).toEqual([[4, 2], { id: 2, rate: 2 }]);
});
