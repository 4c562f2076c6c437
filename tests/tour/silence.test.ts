import { expect, test } from 'vitest';
import * as game from '../quietGame';
import { tour } from './tour';

game.useGame();

test('unanswered and late requests leave no screen locked', async () => {
  const disturb = async (random: () => number) => {
    const roll = random();
    game.delay('all', roll < 0.15 ? Infinity : roll < 0.35 ? 2000 : 0);
  };
  expect(await tour({ disturb })).toEqual([]);
});
