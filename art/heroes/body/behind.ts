import { Vector3 } from 'three';
import { type Colour, dark, light, mix } from '../../draw/colour';
import { stroke } from '../../draw/ink';
import { at, mirrored, type Svg } from '../../draw/svg';
import type { Point } from '../../models/mesh/piece';
import { lit } from './ink';
import type { Spot, Stance } from './stance';
import { pathThrough, Tube } from './tube';

/** A cloak from the shoulders. */
export function cloak(stance: Stance, colour: Colour, drift: Point, isTorn: boolean): Svg {
  const { at: chest, turn } = stance.placed('Chest');
  const wind = new Vector3(...drift);
  const hang = new Vector3(0, -1, -0.2).add(wind).normalize();
  const aside = new Vector3(1, 0, 0).applyQuaternion(turn);
  const point = (across: number, down: number, ragged = 0): Spot => {
    const place = new Vector3(across * 0.16, 0.25, -0.1)
      .applyQuaternion(turn)
      .add(chest)
      .addScaledVector(hang, 0.68 * down - ragged)
      .addScaledVector(aside, across * 0.24 * down ** 0.8);
    place.y += Math.sin(down * 4.2) * 0.05 * wind.length();
    return stance.seen(place);
  };
  const line = (across: number, from: number, to: number): Spot[] =>
    Array.from({ length: 9 }, (_, i) => point(across, from + ((to - from) * i) / 8));
  const hem = Array.from({ length: 17 }, (_, i) => {
    const across = -1 + i / 8;
    return point(across, 1, isTorn ? (i % 2) * 0.1 : Math.cos(across * 9) * 0.018);
  });
  const outline = `${pathThrough([...line(-1, 0, 1), ...hem, ...line(1, 1, 0)])}Z`;
  const folds = [-0.62, -0.2, 0.25, 0.66].map(across => pathThrough(line(across, 0.3, 0.97)));
  return lit(outline, dark(colour, 0.22), 6) + stroke(folds.join(''), dark(colour, 0.62), 2.4);
}

/** A fox's tail. It follows the wind. */
export function tail(stance: Stance, skin: Colour, drift: Point): Svg {
  const { x, y } = stance.spot('Hips', [0, -0.02, -0.1]);
  const side = stance.mirrored ? -1 : 1;
  const lift = drift[0] * 30;
  const knots = [
    [0, 0, 6],
    [44, 26 - lift * 0.4, 15],
    [86, 6 - lift * 0.2, 25],
    [92 + lift * 0.6, -52 + lift * 0.5, 20],
    [74 + lift, -92 + lift, 3],
  ].map(([right, down, r]) => ({ x: x + right * side, y: y + down, r }));
  const whole = new Tube(knots, 0);
  return lit(whole.outline(), skin, 5) + lit(whole.part(0.72, 1).outline(false), mix('#fff6e6', skin, 0.08), 4);
}

/** Degrees above the side, and length, of the long feathers of a wing. */
const FEATHERS = [
  [-6, 84],
  [10, 108],
  [26, 128],
  [42, 140],
  [58, 140],
  [74, 126],
];
const feather = (length: number): string => {
  const [a, b] = [length * 0.3, length * 0.82];
  return `M0 -8C${a} -19 ${b} -17 ${length} -2C${b} 13 ${a} 12 0 8Z`;
};

/** Spread wings. 0,0 is the middle of the shoulders. */
export function wings(colour: Colour): Svg {
  const pale = light(colour, 0.86);
  const row = (size: number, shade: number): Svg =>
    FEATHERS.map(([up, length]) => at(0, 0, lit(feather(length * size), dark(pale, shade), 3), 1, -up)).join('');
  return mirrored(at(20, 0, row(1, 0.14) + row(0.58, 0.02)));
}

/** Blows what hangs from a head to one side: moves the points of its paths, the lower the further. */
export const sway = (art: Svg, far: number): Svg =>
  art.replace(/ d="[^"]*"/g, d =>
    d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => {
      const low = Math.max(0, (+y - 84) / 100) ** 1.4;
      return `${(+x + low * far).toFixed(1)} ${(+y - low * Math.abs(far) * 0.45).toFixed(1)}`;
    }),
  );
