import type { PartialPose } from '../../rig/pose';
import { CHARGE, type FightingStyle, PUSH } from './common';

const RAISE: PartialPose = { hip: [0, 0, -0.03], hipTurn: [-4, -6, 0], chest: [-12, 0, 0], head: [-8, 0, 0] };
/** Floating above the ground, with arms spread. */
const ALOFT: PartialPose = {
  hipTurn: [-8, 0, 0],
  toeL: [30, 0, 0],
  toeR: [40, 0, 0],
  tipR: [-0.1, 1, 0.1],
};

/** Staff, quill, lantern and lyre: they are pointed and raised to cast, not to strike. */
export const POLE: FightingStyle = {
  stance: {
    hipTurn: [0, -8, 0],
    chest: [0, 4, 0],
    head: [0, 4, 0],
    footL: [0.01, 0, 0.03],
    toeL: [0, 10, 0],
    toeR: [0, -20, 0],
    handR: [-0.2, -0.17, 0.17],
    tipR: [-0.24, 1, 0.06],
    edgeR: [-1, 0, 0.12],
    handL: [0.12, -0.27, 0.07],
    tipL: [0.3, 1, 0.3],
    edgeL: [1, -0.2, 0.1],
  },
  attack: [
    [0, {}],
    [0.3, { ...RAISE, handR: [-0.1, 0.1, 0.22], tipR: [-0.3, 1, -0.3], handL: [0.16, 0.04, 0.16] }, 'out'],
    [0.44, { ...PUSH, handR: [0.02, -0.04, 0.34], tipR: [0.05, 0.75, 0.8], handL: [0.16, -0.1, -0.1] }, 'in'],
    [0.62, { ...PUSH, handR: [0.02, -0.06, 0.34], tipR: [0.05, 0.7, 0.85], handL: [0.16, -0.12, -0.1] }, 'out'],
    [0.95, {}],
  ],
  attackHit: 0.44,
  skill: [
    [0, {}],
    [
      0.4,
      {
        ...CHARGE,
        hipTurn: [6, 0, 0],
        chest: [14, 0, 0],
        head: [10, 0, 0],
        handR: [0.04, -0.16, 0.28],
        handL: [-0.06, -0.16, 0.28],
        eyes: [0.15, 0, 0],
      },
    ],
    [
      0.8,
      {
        ...ALOFT,
        hip: [0, 0.2, 0],
        chest: [-14, 0, 0],
        head: [-14, 0, 0],
        footL: [0, 0.16, -0.02],
        footR: [0, 0.24, -0.08],
        handR: [-0.2, 0.26, 0.06],
        handL: [0.22, 0.22, 0.08],
      },
      'out',
    ],
    [
      1.2,
      {
        ...ALOFT,
        hip: [0, 0.23, 0],
        chest: [-16, 0, 0],
        head: [-16, 0, 0],
        footL: [0, 0.18, -0.02],
        footR: [0, 0.27, -0.08],
        handR: [-0.21, 0.27, 0.05],
        handL: [0.23, 0.23, 0.07],
      },
    ],
    [1.34, { ...PUSH, handR: [0, 0, 0.34], tipR: [0, 0.7, 0.9], handL: [0.02, -0.02, 0.34] }, 'in'],
    [1.5, { ...PUSH, handR: [0, -0.02, 0.34], tipR: [0, 0.65, 0.9], handL: [0.02, -0.04, 0.34] }, 'out'],
    [1.85, {}],
  ],
  skillHit: 1.34,
};
