import { type Colour, dark, light, mix } from '../draw/colour';
import { at, type Svg } from '../draw/svg';
import { glow, peak, ridge, sky } from './sky';

/** Mountains under an evening sky in tones of one colour, for banners and small backgrounds. */
export const eveningMountains = (width: number, height: number, colour: Colour, seed = 1): Svg =>
  [
    sky(width, height, ['#12163e', [0.45, mix('#232b6c', colour, 0.45)], [0.75, light(colour, 0.2)], colour]),
    glow(width / 2, height * 0.6, height * 0.4, light(colour, 0.6), 0.7),
    at(0, height * 0.8, peak(width * 0.45, height * 0.4, dark(colour, 0.45), seed, light(colour, 0.7))),
    at(width * 0.55, height * 0.8, peak(width * 0.45, height * 0.33, dark(colour, 0.4), seed + 2, light(colour, 0.7))),
    ridge(width, height * 0.76, height * 0.05, seed, dark(colour, 0.65), height),
  ].join('');
