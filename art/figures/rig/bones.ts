import type { Point } from '../clay/piece';

export interface Bone {
  name: string;
  parent?: string;
  /** The place at rest, seen from the figure: feet at 0, looking along +z, left is +x. */
  at: Point;
  /** Only a place to hang things on: nothing is bent by it. */
  plain?: boolean;
}

export interface Rig {
  bones: Bone[];
  /** The arms are front legs. */
  fourLegs?: boolean;
}

/** Every figure has the same bones, all without a turn at rest. Of limbs only the left ones need a place. */
const PARENTS: Record<string, string> = {
  Hips: '',
  Chest: 'Hips',
  Head: 'Chest',
  Eyes: 'Head',
  Hair: 'Head',
  Cape_1: 'Chest',
  Cape_2: 'Cape_1',
  Arm_L: 'Chest',
  Fore_L: 'Arm_L',
  Hand_L_point: 'Fore_L',
  Arm_R: 'Chest',
  Fore_R: 'Arm_R',
  Hand_R_point: 'Fore_R',
  Leg_L: 'Hips',
  Shin_L: 'Leg_L',
  Foot_L: 'Shin_L',
  Leg_R: 'Hips',
  Shin_R: 'Leg_R',
  Foot_R: 'Shin_R',
  Head_point: 'Head',
};

const mirror = ([x, y, z]: Point): Point => [-x, y, z];

/** The bones at their places. A beast's cape is its tail, and hangs on the hips. */
export function skeleton(places: Record<string, Point>, tail = false): Bone[] {
  return Object.entries(PARENTS).map(([name, parent]) => ({
    name,
    parent: (tail && name === 'Cape_1' ? 'Hips' : parent) || undefined,
    at: places[name] ?? mirror(places[name.replace('_R', '_L')]),
    plain: name === 'Head_point',
  }));
}
