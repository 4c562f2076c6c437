import { expect, test } from 'vitest';
import { canTap } from './buttons';
import { entrances, open } from './lostAnswers/entrances';
import { prepare } from './lostAnswers/prepare';
import { TestSocket } from './quiet/TestSocket';
import * as game from './quietGame';

game.useGame();

const CLAIM = '领取';

/** Taps the first two claim buttons in sight before anything is answered. Returns how many requests each has sent. */
async function claimTwo(): Promise<number[]> {
  const counts: number[] = [];
  game.delay('all', 2000);
  for (const button of game.findAll(CLAIM).filter(canTap).slice(0, 2)) {
    const before = TestSocket.sent.length;
    game.tapAt(game.middleOf(button));
    await game.pass(300);
    counts.push(TestSocket.sent.length - before);
  }
  game.delay('all', 0);
  await game.pass(2000);
  return counts;
}

test('on a slow line, each reward of a list that is tapped is claimed, not only the first', async () => {
  await prepare();
  const lists: string[] = [];
  const onlyFirst: string[] = [];
  for (const entrance of entrances().filter(({ isJump }) => isJump)) {
    await open(entrance);
    const [first, second] = await claimTwo();
    if (first && second !== undefined) (second ? lists : onlyFirst).push(entrance.name);
  }
  expect(onlyFirst).toEqual([]);
  expect(lists.length).toBeGreaterThan(4);
});
