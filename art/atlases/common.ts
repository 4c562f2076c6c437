import { centred, type Sprites } from '../draw/sprite';
import { at } from '../draw/svg';
import { back, close } from '../kit/control';
import { kit } from './kit';

/** Sprites that most screens share. Code asks for the last two by name. */
const common = (): Sprites => ({
  ...kit(),
  itab_close: centred(84, 86, at(0, -1, back())),
  itab_close1: centred(56, 60, at(0, -2, close())),
});

export default { a__common: common };
