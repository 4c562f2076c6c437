import { MathUtils, Vector3 } from 'three';
import { type Colour, dark } from '../../draw/colour';
import { band, stroke } from '../../draw/ink';
import type { Svg } from '../../draw/svg';
import type { Point } from '../../models/mesh/piece';
import { lit } from './ink';
import type { Side, Spot } from './stance';
import type { Trunk } from './trunk';
import { pathThrough } from './tube';

/** How cloth hangs from the belt. */
export interface Hem {
  long: number;
  flare: number;
  /** How far its folds stand out. */
  waves?: number;
  /** Share by which it follows the legs. */
  follows?: number;
}

/** Longer cloth follows the whole leg, not only the thigh. */
const LONG = 0.35;
/** Pieces of the half that faces the viewer, and those with a fold. */
const PIECES = 16;
const FOLDS = [3, 6, 10, 13];

export function skirt(trunk: Trunk, colour: Colour, trim: Colour, drift: Point, hem: Hem): Svg {
  const { long, flare, waves = 0.02, follows = 0.7 } = hem;
  const { stance, middle } = trunk;
  const leg = (side: Side): Vector3 => {
    const end = stance.placed(long > LONG ? `Foot_${side}` : `Shin_${side}`).at;
    return end
      .clone()
      .sub(stance.placed(`Leg_${side}`).at)
      .normalize();
  };
  const [left, right] = [leg('L'), leg('R')];
  const wind = new Vector3(...drift);
  const hang = new Vector3(0, -1, 0).addScaledVector(wind, 0.5).normalize();
  const { turn } = stance.placed('Hips');

  const point = (piece: number, down: number): Spot => {
    const side = middle - 1 + (2 * piece) / PIECES;
    const angle = (side * Math.PI) / 2;
    const ofLeft = MathUtils.clamp(Math.sin(angle) * 1.4 + 0.5, 0, 1);
    const way = right
      .clone()
      .lerp(left, ofLeft)
      .lerp(hang, 1 - follows)
      .normalize();
    const out = new Vector3(Math.sin(angle), 0, Math.cos(angle) * 0.8).applyQuaternion(turn);
    const wave = waves * Math.cos((piece / PIECES) * Math.PI * 6);
    const at = trunk
      .point(side, 1.05, 0.008)
      .addScaledVector(way, long * down)
      .addScaledVector(out, flare * down ** 1.3 + wave * down)
      .addScaledVector(wind, 0.4 * long * down * down);
    return stance.seen(at);
  };
  const edge = (piece: number): Spot[] => [0, 0.2, 0.4, 0.6, 0.8, 1].map(down => point(piece, down));
  const bottom = Array.from({ length: PIECES + 1 }, (_, piece) => point(piece, 1));
  const outline = `${pathThrough([...edge(0), ...bottom, ...edge(PIECES).reverse()])}Z`;
  const folds = FOLDS.map(piece => pathThrough(edge(piece).slice(2)));
  return (
    lit(outline, colour, 5) + stroke(folds.join(''), dark(colour, 0.5), 2.2) + band(pathThrough(bottom), trim, 3.6)
  );
}
