import { expect, test } from 'vitest';
import { rows } from '../../../tests/rows';
import { FetterData } from './FetterData';
import { HeroData } from './HeroData';
import { createHeroInfoInstance } from './hero/HeroInfo';

test('a lent hero can only be replaced by another hero, also of the same kind', () => {
  rows('HeroFetterTypeCfg', { type: 1, fetterHero: [1, 2, 3] });
  rows('HeroBaseCfg', { heroId: 1 }, { heroId: 2 }, { heroId: 3 });
  const cards = [
    { cardId: 13, heroId: 1, star: 3 },
    { cardId: 15, heroId: 1, star: 5 },
    { cardId: 25, heroId: 2, star: 5 },
    { cardId: 35, heroId: 3, star: 5 },
  ];
  rows('HeroCfg', ...cards);
  HeroData.addHero(cards.map(({ cardId }) => ({ ...createHeroInfoInstance(), id: cardId, cardId })));
  FetterData.arrMyAid = [15, 25].map(id => ({ rid: 1, nick: '', nicks: [], heroId: id, cardId: id, lv: 1 }));

  const offered = (mode: number, oldId: number) => FetterData.getMyFreeAid(mode, oldId).map(({ id }) => id);
  expect([offered(0, 0), offered(1, 15), offered(1, 25)]).toEqual([[35], [13, 35], [35]]);
});
