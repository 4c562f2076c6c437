import type { Point } from '../mesh/piece';

/**
 * Pose of a rig. Rotations are in degrees. Hands are positions relative to the shoulder, in the chest's axes. With four
 * legs they are the front paws: offsets from rest in model space, like the feet, and `tip` is their rotation.
 */
export interface Pose {
  hip: Point;
  hipTurn: Point;
  chest: Point;
  head: Point;
  /** Only the first number is used: 1 is open, 0 is closed. */
  eyes: Point;
  /** Offsets of the ankles from rest, and rotations of the feet. */
  footL: Point;
  footR: Point;
  toeL: Point;
  toeR: Point;
  handL: Point;
  handR: Point;
  /** Directions of the weapon's tip and of its cutting edge. */
  tipL: Point;
  tipR: Point;
  edgeL: Point;
  edgeR: Point;
  /** [share, distance]: moves the left hand to the right hand's weapon, at this distance along its shaft. */
  grip: Point;
}

export type PartialPose = Partial<Pose>;

export const REST_POSE: Pose = {
  hip: [0, 0, 0],
  hipTurn: [0, 0, 0],
  chest: [0, 0, 0],
  head: [0, 0, 0],
  eyes: [1, 0, 0],
  footL: [0, 0, 0],
  footR: [0, 0, 0],
  toeL: [0, 0, 0],
  toeR: [0, 0, 0],
  handL: [0.1, -0.34, 0.06],
  handR: [-0.1, -0.34, 0.06],
  tipL: [0, 0, 1],
  tipR: [0, 0, 1],
  edgeL: [0, -1, 0],
  edgeR: [0, -1, 0],
  grip: [0, 0, 0],
};

/** Easing towards a keyframe: smooth, accelerating, decelerating or linear. */
type Ease = 'soft' | 'in' | 'out' | 'line';
export type Keyframe = [seconds: number, pose: PartialPose, ease?: Ease];

/** Keyframes and settings from which `bakeClip` makes a clip. */
export interface ClipPlan {
  name: string;
  keys: Keyframe[];
  loop?: boolean;
  /** Seconds until the blow lands. */
  hit?: number;
  /** Seconds between its frames, if not the usual. */
  frame?: number;
}

const EASE: Record<Ease, (x: number) => number> = {
  soft: x => x * x * (3 - 2 * x),
  in: x => x ** 3,
  out: x => 1 - (1 - x) ** 3,
  line: x => x,
};

/** Interpolates the pose at a time. What a keyframe leaves out is taken from the stance. */
export function poseAt(stance: Pose, keys: Keyframe[], seconds: number): Pose {
  const next = Math.max(
    1,
    keys.findIndex(([time]) => time >= seconds - 1e-6),
  );
  const [start, from] = keys[next - 1];
  const [end, to, ease = 'soft'] = keys[next];
  const share = EASE[ease]((seconds - start) / (end - start));
  const pose = { ...stance };
  for (const part of Object.keys(stance) as (keyof Pose)[]) {
    const a = from[part] ?? stance[part];
    const b = to[part] ?? stance[part];
    pose[part] = a.map((value, i) => value + ((b[i] ?? 0) - value) * share) as Point;
  }
  return pose;
}

/** Keyframes of a blink that keep the rest of the pose. */
export const blink = (at: number, pose: PartialPose): Keyframe[] => [
  [at, pose, 'line'],
  [at + 0.07, { ...pose, eyes: [0.08, 0, 0] }, 'line'],
  [at + 0.15, pose, 'line'],
];
