import type { Point } from '../clay/piece';

/**
 * Where the parts of a figure are. Turns are in degrees. Hands are measured from the shoulder, as the chest
 * sees it. With four legs hands are paws, like the feet: a shift seen from the figure, and `tip` is a turn.
 */
export interface Pose {
  hip: Point;
  hipTurn: Point;
  chest: Point;
  head: Point;
  /** How wide they are open is the first number. */
  eyes: Point;
  /** Shifts of the ankles, and turns of the feet. */
  footL: Point;
  footR: Point;
  toeL: Point;
  toeR: Point;
  handL: Point;
  handR: Point;
  /** Where the weapon points, and where its edge looks. */
  tipL: Point;
  tipR: Point;
  edgeL: Point;
  edgeR: Point;
  /** [share, distance]: the left hand holds the shaft of the right hand's weapon. */
  grip: Point;
}

export type Part = Partial<Pose>;

export const REST: Pose = {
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

/** How a key is reached: softly, gathering speed, braking, or evenly. */
export type Ease = 'soft' | 'in' | 'out' | 'line';
export type Key = [seconds: number, pose: Part, ease?: Ease];

/** What a clip is baked from: a few poses and the moments at which they are reached. */
export interface Plan {
  name: string;
  keys: Key[];
  loop?: boolean;
  /** Seconds until the blow lands. */
  hit?: number;
}

const EASE: Record<Ease, (x: number) => number> = {
  soft: x => x * x * (3 - 2 * x),
  in: x => x ** 3,
  out: x => 1 - (1 - x) ** 3,
  line: x => x,
};

/** The pose at a time. What a key leaves out is as in the stance. */
export function poseAt(stance: Pose, keys: Key[], seconds: number): Pose {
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

/** A blink on top of a pose. */
export const blink = (at: number, pose: Part): Key[] => [
  [at, pose, 'line'],
  [at + 0.07, { ...pose, eyes: [0.08, 0, 0] }, 'line'],
  [at + 0.15, pose, 'line'],
];
