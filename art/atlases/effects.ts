import { centred, type Sprites } from '../draw/sprite';
import { EFFECTS, SHOWS } from '../skeletons/skeleton';
import { LATER_SPRITES, SPRITES, type Sprite } from '../skeletons/sprites';
import { LETTERS } from '../skeletons/titles';

const centredAll = (pieces: Readonly<Record<string, Sprite>>): Sprites =>
  Object.fromEntries(
    Object.entries(pieces).map(([name, { width, height, drawing }]) => [name, centred(width, height, drawing)]),
  );

/** Pictures that several skeletons share. */
export default { [EFFECTS]: () => centredAll(SPRITES), [SHOWS]: () => centredAll({ ...LATER_SPRITES, ...LETTERS }) };
