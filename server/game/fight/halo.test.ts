import { expect, test } from 'vitest';
import { BattleAttrType as Key } from '#enums/battle';
import { tables } from '../../tables';
import { haloOf } from './halo';

/** Camps without a health bonus of their own. */
const CAMPS = [1, 3, 4, 5, 6];

function healthOf(groups: number[]): number {
  const cards = groups.flatMap((count, i) => {
    const card = [...tables.HeroCfg.values()].find(({ heroId }) => tables.HeroBaseCfg.get(heroId)?.team === CAMPS[i])!;
    return Array<number>(count).fill(card.cardId);
  });
  return haloOf(cards)(Key.MaxHp);
}

test('the more heroes of one camp, the stronger the halo, whatever the others are', () => {
  const formations = [[2, 1, 1, 1, 1], [2, 2, 1, 1], [3, 1, 1, 1], [3, 2, 1], [3, 3], [4, 1, 1], [4, 2], [5, 1], [6]];
  const gains = formations.map(healthOf);
  expect(gains).toEqual([...new Set(gains)].sort((a, b) => a - b));
});
