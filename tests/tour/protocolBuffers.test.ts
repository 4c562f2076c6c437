import { expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { json } from '../../server/game/encodings';
import * as game from '../quietGame';
import { tour } from './tour';

GameConst.isProto = true;
game.useGame();

test('every feature can be played with protocol buffers', async () => {
  const encodeJson = vi.spyOn(json, 'encode');
  expect(await tour()).toEqual([]);
  expect(encodeJson).not.toHaveBeenCalled();
});
