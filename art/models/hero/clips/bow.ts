import type { PartialPose } from '../../rig/pose';
import { CHARGE, type FightingStyle, flying } from './common';

/** The left arm is stretched towards the enemy and holds the bow. */
const AIM: PartialPose = { handL: [0.3, 0, 0.18], tipL: [-0.1, 1, 0.1], edgeL: [0.8, 0, 0.6] };
const LOOSED: PartialPose = { handL: [0.3, 0.02, 0.18], edgeL: [0.8, 0, 0.6], handR: [-0.24, 0.06, -0.08] };

export const BOW: FightingStyle = {
  stance: {
    hip: [0, -0.02, 0],
    hipTurn: [0, -30, 0],
    chest: [0, 4, 0],
    head: [0, 26, 0],
    footL: [0.04, 0, 0.08],
    footR: [-0.04, 0, -0.06],
    toeL: [0, 0, 0],
    toeR: [0, -50, 0],
    handL: [0.1, -0.2, 0.22],
    tipL: [0.7, 1, 0.1],
    edgeL: [1, -0.7, 0.5],
    handR: [-0.1, -0.28, 0.08],
    tipR: [0.3, -0.2, 1],
  },
  attack: [
    [0, {}],
    [0.22, { hipTurn: [0, -58, 0], chest: [0, -8, 0], head: [0, 64, 0], ...AIM, handR: [0.36, 0, 0.22] }],
    [0.5, { hipTurn: [0, -62, 0], chest: [-3, -10, 0], head: [0, 70, 0], ...AIM, handR: [-0.06, 0.02, 0.14] }, 'out'],
    [0.56, { hipTurn: [0, -62, 0], chest: [-5, -12, 0], head: [0, 72, 0], ...LOOSED, tipL: [0.2, 1, 0.1] }, 'in'],
    [0.76, { hipTurn: [0, -60, 0], head: [0, 66, 0], ...LOOSED, handR: [-0.24, 0.02, -0.06] }, 'out'],
    [1.05, {}],
  ],
  attackHit: 0.56,
  skill: [
    [0, {}],
    [0.3, { ...CHARGE, handL: [0.1, 0, 0.28] }, 'out'],
    [0.55, { ...flying(-58), hip: [0, 0.34, -0.06], head: [0, 62, 0], ...AIM, handR: [0.3, 0, 0.22] }, 'out'],
    [0.85, { ...flying(-62), hip: [0, 0.38, -0.08], head: [0, 68, 0], ...AIM, handR: [-0.06, 0, 0.14] }],
    [0.92, { ...flying(-62), hip: [0, 0.37, -0.12], head: [0, 70, 0], ...LOOSED, tipL: [0.3, 1, 0.1] }, 'in'],
    [1.2, { ...CHARGE, handL: [0.26, -0.1, 0.2] }, 'in'],
    [1.6, {}],
  ],
  skillHit: 0.92,
};
