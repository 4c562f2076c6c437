import { expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { json } from '../../server/game/encodings';
import * as game from '../quietGame';
import { TOUR_TIMEOUT_MS, tour } from './tour';

GameConst.isProto = true;
game.useGame();

test('every feature can be played with protocol buffers', { timeout: TOUR_TIMEOUT_MS }, async () => {
  const encodeJson = vi.spyOn(json, 'encode');
  expect(await tour()).toEqual([]);
  expect(encodeJson).not.toHaveBeenCalled();
});
