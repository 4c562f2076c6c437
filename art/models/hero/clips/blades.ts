import type { Keyframe, PartialPose } from '../../rig/pose';
import { type FightingStyle, LUNGE, leap, WIND_UP } from './common';

/** One-handed weapon in the right hand. */
export const ONE_HANDED: FightingStyle = {
  stance: {
    hip: [0, -0.02, 0],
    hipTurn: [0, -14, 0],
    chest: [2, 6, 0],
    head: [0, 8, 0],
    footL: [0.03, 0, 0.07],
    footR: [-0.03, 0, -0.05],
    toeL: [0, 12, 0],
    toeR: [0, -28, 0],
    handR: [-0.12, -0.22, 0.16],
    tipR: [-0.35, 0.9, 0.35],
    edgeR: [-1, -0.3, 0.3],
    handL: [0.13, -0.24, 0.1],
    tipL: [0.3, 1, 0.3],
    edgeL: [1, -0.2, 0.1],
  },
  attack: [
    [0, {}],
    [
      0.26,
      {
        ...WIND_UP,
        handR: [-0.2, 0.16, -0.1],
        tipR: [-0.5, 0.8, -0.6],
        edgeR: [0, 0.6, 0.8],
        handL: [0.1, -0.1, 0.26],
      },
      'out',
    ],
    [0.4, { ...LUNGE, handR: [0.12, -0.06, 0.3], tipR: [0.2, 0.15, 1], edgeR: [0.3, -1, 0] }, 'in'],
    [0.54, { ...LUNGE, handR: [0.16, -0.24, 0.2], tipR: [0.8, -0.45, 0.5], edgeR: [0.4, -0.6, -0.5] }, 'out'],
    [0.9, {}],
  ],
  attackHit: 0.4,
  skill: leap(
    { handR: [-0.14, 0.28, 0], tipR: [-0.2, 0.8, -0.6], edgeR: [0, 0.6, 0.8], handL: [0.2, 0.04, 0.18] },
    { handR: [0.06, -0.14, 0.32], tipR: [0.1, 0.45, 0.9], edgeR: [0, -0.9, 0.45], handL: [0.16, -0.12, -0.16] },
  ),
  skillHit: 0.9,
};

const GUARDING: PartialPose = { handL: [0.1, -0.2, 0.24] };

/** `ONE_HANDED` with a shield on the left arm, which stays raised in an attack. */
export const SHIELD: FightingStyle = {
  ...ONE_HANDED,
  stance: {
    hip: [0, -0.03, 0],
    hipTurn: [0, -12, 0],
    chest: [2, 4, 0],
    head: [0, 8, 0],
    footL: [0.06, 0, 0.08],
    footR: [-0.06, 0, -0.05],
    toeL: [0, 16, 0],
    toeR: [0, -30, 0],
    handR: [-0.12, -0.22, 0.16],
    tipR: [-0.4, 0.85, 0.35],
    edgeR: [-1, -0.3, 0.3],
    ...GUARDING,
    tipL: [-1, 0, 0.6],
    edgeL: [0, -1, 0],
  },
  attack: ONE_HANDED.attack.map(([seconds, pose, ease]): Keyframe => [seconds, { ...pose, ...GUARDING }, ease]),
};

/** Two-handed weapon. */
export const TWO_HANDED: FightingStyle = {
  stance: {
    hip: [0, -0.03, 0],
    hipTurn: [0, -24, 0],
    chest: [3, 6, 0],
    head: [0, 18, 0],
    footL: [0.05, 0, 0.1],
    footR: [-0.05, 0, -0.06],
    toeL: [0, 10, 0],
    toeR: [0, -40, 0],
    handR: [0.08, -0.2, 0.25],
    tipR: [-0.75, 0.75, 0.3],
    edgeR: [-0.6, -0.7, 0.3],
    grip: [1, -0.17, 0],
  },
  attack: [
    [0, {}],
    [
      0.32,
      { ...WIND_UP, handR: [-0.02, 0.18, 0.2], tipR: [-0.7, 0.7, -0.5], edgeR: [0, 0.7, 0.9], grip: [1, -0.13, 0] },
      'out',
    ],
    [0.46, { ...LUNGE, handR: [0.12, -0.08, 0.3], tipR: [0, 0.1, 1], edgeR: [0.1, -1, 0], grip: [1, -0.13, 0] }, 'in'],
    [
      0.62,
      { ...LUNGE, handR: [0.18, -0.22, 0.22], tipR: [0.75, -0.4, 0.6], edgeR: [0.3, -0.6, -0.5], grip: [1, -0.1, 0] },
      'out',
    ],
    [1.05, {}],
  ],
  attackHit: 0.46,
  skill: leap(
    { handR: [0.04, 0.26, 0.16], tipR: [-0.3, 0.75, -0.6], edgeR: [0, 0.6, 0.8], grip: [1, -0.12, 0] },
    { handR: [0.12, -0.16, 0.3], tipR: [0, 0.45, 0.9], edgeR: [0, -0.9, 0.45], grip: [1, -0.12, 0] },
  ),
  skillHit: 0.9,
};
