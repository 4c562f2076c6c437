import { centred, type Sprites, sprite } from '../draw/sprite';
import { at } from '../draw/svg';
import { back, close, radio, toggle } from '../kit/control';
import { kit } from './kit';

/** What every screen of the game takes from one place. The game's code names the last ones. */
export const common = (): Sprites => ({
  ...kit(),
  radio: sprite(36, 36, radio(false)),
  radio_on: sprite(36, 36, radio(true)),
  toggle: sprite(82, 38, toggle(false)),
  toggle_on: sprite(82, 38, toggle(true)),
  itab_close: centred(84, 86, at(0, -1, back())),
  itab_close1: centred(56, 60, at(0, -2, close())),
});

export default { a__common: common };
