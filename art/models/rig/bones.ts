import type { Point } from '../mesh/piece';

export interface Bone {
  name: string;
  parent?: string;
  /** Rest position in model space: the feet are at y = 0, the model faces +z, its left is +x. */
  at: Point;
  /** Attachment point only: it deforms no mesh and is not animated. */
  isAttachmentPoint?: boolean;
}

export interface Rig {
  bones: Bone[];
  /** The arm bones move the front legs. */
  fourLegs?: boolean;
}

/** Parent of each bone. All rigs share these bones, and none is rotated at rest. */
const PARENTS: Record<string, string> = {
  Hips: '',
  Chest: 'Hips',
  Neck: 'Chest',
  Head: 'Neck',
  Eyes: 'Head',
  Gaze: 'Eyes',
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

/**
 * Bones that no clip moves, with those at whose place they are: a fight turns heads and irises with them. Drawn irises
 * need their own place in the middle of the skull.
 */
const STILL: Record<string, string> = { Neck: 'Head', Gaze: 'Eyes' };

const mirror = ([x, y, z]: Point): Point => [-x, y, z];

/**
 * Creates the bones at their rest positions. Right limbs mirror the left ones if they have no position. With `tail` the
 * cape bones are a tail and hang on the hips.
 */
export function skeleton(places: Record<string, Point>, tail = false): Bone[] {
  return Object.entries(PARENTS).map(([name, parent]) => ({
    name,
    parent: (tail && name === 'Cape_1' ? 'Hips' : parent) || undefined,
    at: places[name] ?? places[STILL[name]] ?? mirror(places[name.replace('_R', '_L')]),
    isAttachmentPoint: name === 'Head_point',
  }));
}
