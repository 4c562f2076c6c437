import type { Keyframe, PartialPose } from '../../rig/pose';

/** Stance and attack keyframes for one way of holding a weapon. */
export interface FightingStyle {
  stance: PartialPose;
  attack: Keyframe[];
  /** Seconds until the blow lands. */
  attackHit: number;
  skill: Keyframe[];
  skillHit: number;
}

/** Body poses of an attack. The hands are added by each hold. */
export const WIND_UP: PartialPose = {
  hip: [0, -0.06, -0.06],
  hipTurn: [0, -38, 0],
  chest: [-10, -22, 0],
  head: [4, 46, 0],
};
export const LUNGE: PartialPose = {
  hip: [0, -0.11, 0.16],
  hipTurn: [10, 18, 0],
  chest: [16, 26, 0],
  head: [-16, -26, 0],
  footL: [0.04, 0, 0.3],
  footR: [-0.05, 0.02, -0.1],
  toeR: [35, -30, 0],
};
export const PUSH: PartialPose = {
  hip: [0, -0.05, 0.08],
  hipTurn: [4, 8, 0],
  chest: [14, 10, 0],
  head: [-10, -8, 0],
  footL: [0.02, 0, 0.16],
};
/** Crouch before a skill. */
export const CHARGE: PartialPose = {
  hip: [0, -0.13, -0.02],
  hipTurn: [10, -30, 0],
  chest: [12, -12, 0],
  head: [-6, 30, 0],
  footL: [0.07, 0, 0.1],
  footR: [-0.07, 0, -0.08],
};
const SMASH: PartialPose = {
  hip: [0, -0.16, 0.2],
  hipTurn: [20, 10, 0],
  chest: [24, 10, 0],
  head: [-30, -10, 0],
  footL: [0.05, 0, 0.34],
  footR: [-0.06, 0.02, -0.06],
  toeR: [35, -20, 0],
};

/** Pose in the air. `turn` rotates the body, in degrees. */
export const flying = (turn: number): PartialPose => ({
  hip: [0, 0.3, 0.1],
  hipTurn: [8, turn, 0],
  chest: [6, 10, 0],
  footL: [0, 0.34, 0],
  footR: [0, 0.42, -0.08],
  toeL: [30, turn, 0],
  toeR: [40, turn, 0],
});

/** Keyframes of a jump attack. `up` and `down` pose the hands in the air and at the impact. */
export const leap = (up: PartialPose, down: PartialPose): Keyframe[] => [
  [0, {}],
  [0.34, { ...CHARGE, ...up, handR: [-0.1, -0.2, -0.1] }, 'out'],
  [0.62, { ...flying(-6), ...up }, 'out'],
  [0.76, { ...flying(0), hip: [0, 0.32, 0.14], ...up }, 'line'],
  [0.9, { ...SMASH, ...down }, 'in'],
  [1.2, { ...SMASH, hip: [0, -0.14, 0.2], ...down }, 'out'],
  [1.6, {}],
];
