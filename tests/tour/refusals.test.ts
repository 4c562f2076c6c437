import { expect, test, vi } from 'vitest';
import { Refusal } from '../../server/tables/errors';
import * as game from '../quietGame';
import { tour } from './tour';

game.useGame();

/** The login and the heartbeat have their own ways of failing. */
const SESSION = /^(connect|onLogin|onEnter|onHeartbeat|onTryLine|onRole)/;

test('refused requests leave no screen locked', async () => {
  let isRefusing = false;
  vi.spyOn(game.server.game.faults, 'take').mockImplementation(name =>
    isRefusing && !SESSION.test(name) ? { refuse: Refusal.Failed } : {},
  );
  const disturb = async (random: () => number) => {
    isRefusing = random() < 0.3;
  };
  expect(await tour({ disturb })).toEqual([]);
});
