import type { Keyframe, PartialPose } from '../../rig/pose';
import { CHARGE, type FightingStyle, flying, LUNGE, WIND_UP } from './common';

/** The second stab, with the left hand. */
const SECOND: PartialPose = {
  ...LUNGE,
  hipTurn: [8, -24, 0],
  chest: [14, -24, 0],
  head: [-12, 40, 0],
  handR: [-0.1, -0.2, -0.12],
};
/** Landing after two full turns (720 degrees). */
const LANDED: PartialPose = {
  ...LUNGE,
  hipTurn: [10, 720, 0],
  toeL: [0, 720, 0],
  toeR: [35, 700, 0],
  handR: [-0.22, -0.06, -0.16],
  handL: [0.22, -0.06, -0.16],
  tipR: [-1, 0.2, -0.4],
  tipL: [1, 0.2, -0.4],
};
const SPREAD: PartialPose = { handR: [-0.26, 0, 0.1], handL: [0.26, 0, 0.1], tipR: [-1, 0, 0.3], tipL: [1, 0, 0.3] };

/** A blade in each hand: two stabs, and a double spin. */
export const DUAL: FightingStyle = {
  stance: {
    hip: [0, -0.07, 0],
    hipTurn: [6, -22, 0],
    chest: [10, 8, 0],
    head: [-12, 14, 0],
    footL: [0.06, 0, 0.12],
    footR: [-0.07, 0, -0.1],
    toeL: [0, 8, 0],
    toeR: [0, -40, 0],
    handR: [-0.14, -0.24, 0.08],
    tipR: [-0.2, -0.3, 1],
    edgeR: [0, -1, 0],
    handL: [0.04, -0.12, 0.27],
    tipL: [-0.7, 0.4, 0.7],
    edgeL: [0, -0.6, 1],
  },
  attack: [
    [0, {}],
    [
      0.18,
      { ...WIND_UP, hip: [0, -0.1, -0.08], handR: [-0.2, 0.08, -0.1], tipR: [-0.4, 0.6, 0.6], handL: [0, -0.08, 0.26] },
      'out',
    ],
    [0.3, { ...LUNGE, handR: [0.14, -0.06, 0.3], tipR: [0.5, 0.1, 1] }, 'in'],
    [0.42, { ...SECOND, handL: [-0.08, -0.02, 0.32], tipL: [-0.6, 0.1, 1] }, 'soft'],
    [0.56, { ...SECOND, handL: [-0.14, -0.1, 0.28], tipL: [-1, -0.1, 0.4] }, 'out'],
    [0.85, {}],
  ],
  attackHit: 0.3,
  skill: [
    [0, {}],
    [
      0.26,
      { ...CHARGE, handR: [-0.2, 0, -0.16], handL: [0.2, 0, -0.16], tipR: [-0.6, 0.2, 0.6], tipL: [0.6, 0.2, 0.6] },
      'out',
    ],
    ...[0, 1, 2, 3, 4].map((i): Keyframe => {
      const hip: [number, number, number] = [0, 0.1 + 0.22 * Math.sin(((i + 1) / 6) * Math.PI), 0.06 * i];
      return [0.44 + i * 0.11, { ...flying(i * 180), hip, ...SPREAD }, 'line'];
    }),
    [1, LANDED, 'out'],
    [1.2, LANDED, 'out'],
    // The stance plus 720 degrees: without them the body would spin back.
    [1.55, { hipTurn: [6, 698, 0], toeL: [0, 728, 0], toeR: [0, 680, 0] }],
  ],
  skillHit: 0.55,
};
