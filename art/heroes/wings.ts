import { type Colour, dark, light } from '../draw/colour';
import { shape } from '../draw/ink';
import { at, type Svg } from '../draw/svg';

const FEATHERS = [
  [96, 62, 0.34],
  [118, 40, 0.18],
  [130, 18, 0],
  [126, -4, 0],
] as const;
/** A pair of feathered wings, spread to both sides of 0,0. Drawn behind the shoulders. */
export function wings(colour: Colour): Svg {
  const pale = light(colour, 0.82);
  const one = FEATHERS.map(([length, degrees, shade]) => {
    const d =
      `M0 -10C${length * 0.3} -24 ${length * 0.8} -22 ${length} -4` + `C${length * 0.8} 12 ${length * 0.3} 14 0 10Z`;
    return at(0, 0, shape(d, dark(pale, shade), 2.8, 80), 1, -degrees);
  }).reverse();
  return at(0, 0, one) + at(0, 0, one, [-1, 1]);
}
