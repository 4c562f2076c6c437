import type { Colour } from '../draw/colour';
import { at, type Svg } from '../draw/svg';
import { wisp } from '../warSpirit/wisp';

const soul =
  (colour: Colour) =>
  (size: number): Svg =>
    at(0, size * 0.09, wisp(colour), size / 116);

// Currencies. Centred.
export const spiritFlame = soul('#ff8a2a');
/** Left by dismissed heroes. */
export const heroSoul = soul('#9a55ea');
/** Left by resolved war spirits. */
export const spiritSoul = soul('#35c8c8');
