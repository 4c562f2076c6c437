import { centred, type Sprites } from '../draw/sprite';
import { EFFECTS } from '../skeletons/skeleton';
import { SPRITES } from '../skeletons/sprites';
import { LETTERS } from '../skeletons/titles';

/** Sprites that several skeletons share. */
const effects = (): Sprites =>
  Object.fromEntries(
    Object.entries({ ...SPRITES, ...LETTERS }).map(([name, { width, height, drawing }]) => [
      name,
      centred(width, height, drawing),
    ]),
  );

export default { [EFFECTS]: effects };
