import { MathUtils, Vector3 } from 'three';
import type { Build } from '../builds';
import { breadthOf, type Spot, type Stance } from './stance';
import { pathThrough, Tube } from './tube';

/** Half the breadth and half the depth of the trunk, from the neck (0) to the belt (1) and the hips. */
const TRUNK: readonly (readonly [down: number, breadth: number, depth: number])[] = [
  [0, 0.1, 0.08],
  [0.28, 0.178, 0.13],
  [0.7, 0.15, 0.12],
  [1, 0.138, 0.115],
  [1.4, 0.16, 0.13],
];
/** Height from neck to belt, and heights of the neck above the bones. */
const LONG = 0.31;
const ABOVE = { Chest: 0.27, Hips: 0.4 };

/**
 * The front of the trunk as a map: -1 to 1 from the hero's right to the left, and 0 to 1 from the neck to the belt. What
 * is drawn on it turns and bends with the body.
 */
export class Trunk {
  readonly #breadth: number;
  /** The side that faces the viewer. */
  readonly middle: number;

  constructor(
    readonly stance: Stance,
    build: Build,
  ) {
    this.#breadth = breadthOf(build);
    const ahead = stance.direction('Hips', [0, 0, 1]);
    this.middle = -Math.atan2(stance.mirrored ? -ahead.x : ahead.x, ahead.z) / (Math.PI / 2);
  }

  /** A place in the rig's space. `out` = its distance from the body. */
  point(side: number, down: number, out = 0): Vector3 {
    const next = TRUNK.findIndex(([at], i) => i && at >= down);
    const [[from, b0, d0], [to, b1, d1]] = [TRUNK[next - 1], TRUNK[next]];
    const share = (down - from) / (to - from);
    const breadth = (b0 + (b1 - b0) * share) * this.#breadth + out;
    const depth = d0 + (d1 - d0) * share + out;
    const angle = (side * Math.PI) / 2;
    const on = (bone: keyof typeof ABOVE): Vector3 => {
      const { turn, at } = this.stance.placed(bone);
      const height = ABOVE[bone] - LONG * down;
      return new Vector3(Math.sin(angle) * breadth, height, Math.cos(angle) * depth).applyQuaternion(turn).add(at);
    };
    return on('Chest').lerp(on('Hips'), MathUtils.smoothstep(down, 0.3, 0.9));
  }

  spot(side: number, down: number, out = 0): Spot {
    return this.stance.seen(this.point(side, down, out));
  }

  /** Path data of a line through places on the map, such as '-1 0, 0 0.5, 1 0'. */
  trace(places: string, out = 0): string {
    const corners = places.split(',').map(place => place.trim().split(' ').map(Number));
    const points = corners.flatMap(([side, down], i) => {
      const [fromSide, fromDown] = corners[Math.max(0, i - 1)];
      return Array.from({ length: 6 }, (_, k) => {
        const share = (k + 1) / 6;
        return this.spot(fromSide + (side - fromSide) * share, fromDown + (down - fromDown) * share, out);
      });
    });
    return pathThrough(points);
  }

  /** The whole of it, from neck to hips. */
  outline(): string {
    const knots = TRUNK.map(([down]) => {
      const ring = Array.from({ length: 12 }, (_, i) => this.spot(i / 3, Math.min(1.3, down)));
      const x = ring.reduce((sum, spot) => sum + spot.x, 0) / ring.length;
      const y = ring.reduce((sum, spot) => sum + spot.y, 0) / ring.length;
      return { x, y, r: Math.max(...ring.map(spot => Math.hypot(spot.x - x, spot.y - y))) };
    });
    return new Tube(knots, 0).outline();
  }
}
