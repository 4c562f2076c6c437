import { expect, test, vi } from 'vitest';
import { LoadCtrl } from '#client/LoadCtrl';
import { SDKUtils } from '#client/native/SDKUtils';
import { PlayTimeNotice } from '#enums/playTime';
import { command } from '../server/game/commands';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame();

const receive = async (kind: PlayTimeNotice): Promise<void> => {
  command(game.me(), `@playTime ${kind}`);
  await game.pass(1000);
};

test('a reminder to rest lets the player go on, and the real name is asked of the host', async () => {
  const askName = vi.spyOn(SDKUtils, 'showRealName').mockImplementation(() => {});
  await receive(PlayTimeNotice.RealName);
  expect([askName.mock.calls.length, game.topView()]).toEqual([1, undefined]);
  await receive(PlayTimeNotice.Reminder);
  await game.tap('确定');
  expect(game.topView()).toBe(undefined);
});

test('when the allowed time is over, only the way to the start screen is left', async () => {
  await receive(PlayTimeNotice.Logout);
  game.tapAt({ x: 4, y: 4 });
  await game.tap('确定');
  await game.until(() => LoadCtrl.view);
  game.takeErrors(CONNECTION_ENDED);
});
