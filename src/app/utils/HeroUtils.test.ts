import { expect, test } from 'vitest';
import { C } from '#app/config/C';
import { HeroUtils } from './HeroUtils';

const team = (...con: [team: number, num: number][]) => ({ type: 1, con: con.map(([team, num]) => ({ team, num })) });
Object.assign(C, {
  // A hero's card, its hero, camp and job all bear one number.
  HeroCfg: Object.fromEntries([1, 2, 3].map(heroId => [heroId, { heroId }])),
  HeroBaseCfg: Object.fromEntries([1, 2, 3].map(n => [n, { team: n, job: n }])),
  HeroHaroCfg: {
    1: { id: 1, com: 7, ...team([1, 2]) },
    2: { id: 2, com: 7, ...team([1, 3]) },
    3: { id: 3, com: 0, ...team([1, 2], [2, 1]) },
    4: { id: 4, com: 0, type: 2, con: [{ job: 3, num: 2 }] },
  },
});
const heroes = (cards: string) => [...cards].map(cardId => ({ cardId: Number(cardId) }));

test.each<[cards: string, active: number[], closest: object]>([
  ['111', [2], { id: 2, rate: 3 }],
  ['112', [3, 1], { id: 3, rate: 3 }],
  ['33', [4], { id: 4, rate: 2 }],
  ['', [], { id: 1, rate: 0 }],
])('heroes %s have the halos %j', (cards, active, closest) => {
  expect([HeroUtils.getHalos(heroes(cards)), HeroUtils.getHalos2(heroes(cards))]).toEqual([active, closest]);
});
