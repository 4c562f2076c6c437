import { MathUtils, Matrix4, Vector3 } from 'three';
import type { Point } from '../../models/mesh/piece';
import { type Bone, skeleton } from '../../models/rig/bones';
import { type BoneTransform, PoseSolver } from '../../models/rig/PoseSolver';
import { type PartialPose, REST_POSE } from '../../models/rig/pose';
import { BUILDS, type Build } from '../builds';
import type { Place } from './tube';

/** Units of a drawing per unit of the rig. An even hero is 290 high. */
export const UNIT = 158;

/** Breadth of a body. Pictures exaggerate it. */
export const breadthOf = (build: Build): number => BUILDS[build].breadth ** 2;

/** A place in the picture. */
export interface Spot extends Place {
  /** How near it is to the viewer. */
  z: number;
  /** Near things look larger. */
  size: number;
}

/** Degrees by which the viewer looks down. */
const TILT = 6;
/** Of the viewer, in units of the rig: a short one enlarges what reaches towards it. */
const DISTANCE = 4;

/** The limbs are longer than those of a model: gestures need them. */
const places = (breadth: number): Record<string, Point> => ({
  Hips: [0, 0.62, 0],
  Chest: [0, 0.75, 0],
  Head: [0, 1.08, 0],
  Eyes: [0, 1.2, 0],
  Hair: [0, 1.2, 0],
  Cape_1: [0, 1, -0.1],
  Cape_2: [0, 0.6, -0.1],
  Head_point: [0, 1.8, 0],
  Arm_L: [0.18 * breadth, 0.99, 0],
  Fore_L: [0.23 * breadth, 0.75, -0.01],
  Hand_L_point: [0.25 * breadth, 0.49, 0.01],
  Leg_L: [0.09 * breadth, 0.58, 0],
  Shin_L: [0.1 * breadth, 0.33, 0.012],
  Foot_L: [0.11 * breadth, 0.075, -0.01],
});

export type Side = 'L' | 'R';

/** A pose as the picture shows it. A hero who faces the right is the mirror image of one who faces the left. */
export class Stance {
  readonly mirrored: boolean;
  readonly #solver: PoseSolver;
  readonly #view: Matrix4;

  /** `turn` = degrees by which the hero faces the right. */
  constructor(pose: PartialPose, turn: number, build: Build) {
    this.mirrored = turn > 0;
    const bones: Bone[] = skeleton(places(breadthOf(build)));
    this.#solver = new PoseSolver({ bones }, { ...REST_POSE, ...pose });
    this.#view = new Matrix4()
      .makeRotationX(TILT * MathUtils.DEG2RAD)
      .multiply(new Matrix4().makeRotationY(-Math.abs(turn) * MathUtils.DEG2RAD));
  }

  /** Where a bone's joint is seen, or a point that moves with the bone. */
  spot(bone: string, offset: Point = [0, 0, 0]): Spot {
    const { at, turn } = this.placed(bone);
    return this.seen(new Vector3(...offset).applyQuaternion(turn).add(at));
  }

  /** How a direction that turns with a bone lies in the picture: its length is below 1 when it points at the viewer. */
  direction(bone: string, way: Point): Spot {
    const seen = new Vector3(...way).normalize().applyQuaternion(this.placed(bone).turn).transformDirection(this.#view);
    return { x: this.mirrored ? -seen.x : seen.x, y: -seen.y, z: seen.z, size: Math.hypot(seen.x, seen.y) };
  }

  /** Where the picture shows a point of the rig's space. */
  seen(point: Vector3): Spot {
    const { x, y, z } = point.clone().applyMatrix4(this.#view);
    const size = DISTANCE / (DISTANCE - z);
    return { x: x * size * UNIT * (this.mirrored ? -1 : 1), y: -y * size * UNIT, z, size };
  }

  /** The place of a bone in the rig's space. */
  placed(bone: string): BoneTransform {
    return this.#solver.placed[bone];
  }
}
