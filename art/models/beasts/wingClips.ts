import type { Point } from '../mesh/piece';
import type { SpringBone } from '../rig/clip';
import { blink, type ClipPlan, type Keyframe, type PartialPose } from '../rig/pose';

const STANCE: PartialPose = { handL: [0.15, -0.56, -0.07], handR: [-0.15, -0.56, -0.07] };
const SHUT: PartialPose = { eyes: [0.1, 0, 0] };

/**
 * Pose of both wings, from the position of the left hand. The wider they are spread, the more the feathers face
 * forwards.
 */
export function wings(x: number, y: number, z: number): PartialPose {
  const spread = Math.min(1, Math.hypot(x, z) / 0.42);
  const tip: Point = [0, spread, 1.02 - spread];
  const [left, right]: [Point, Point] = [
    [x, y, z],
    [-x, y, z],
  ];
  return { handL: left, handR: right, tipL: tip, tipR: tip, edgeL: left, edgeR: right };
}

const air = (y: number, z = 0): PartialPose => ({
  hip: [0, y, z],
  footL: [0, y * 0.9, z + 0.04],
  footR: [0, y * 0.85, z],
  toeL: [35, 0, 0],
  toeR: [40, 0, 0],
});
const flap = (at: number, y: number): Keyframe[] => [
  [at, { ...air(y), ...wings(0.5, 0.3, -0.05), chest: [-8, 0, 0] }],
  [at + 0.16, { ...air(y + 0.12), ...wings(0.52, -0.2, 0.1), chest: [4, 0, 0] }, 'in'],
];

const CROUCH = wings(0.3, -0.4, -0.1);
const GUST: PartialPose = {
  ...air(0.12, 0.16),
  hipTurn: [18, 0, 0],
  chest: [10, 0, 0],
  head: [-20, 0, 0],
  ...wings(0.24, -0.06, 0.5),
};
const SIT: PartialPose = { hip: [0, -0.17, 0], chest: [2, 0, 0], head: [6, 0, 0], eyes: [0.45, 0, 0] };
const LIE: PartialPose = {
  hip: [0, 0, -0.1],
  hipTurn: [-82, 0, 10],
  head: [6, 0, 0],
  ...wings(0.52, -0.1, -0.1),
  footL: [0.06, 0.3, 0.3],
  footR: [-0.04, 0.24, 0.34],
  toeL: [-70, 0, 0],
  toeR: [-80, 0, 0],
  eyes: [0.08, 0, 0],
};

const PLANS: ClipPlan[] = [
  {
    name: 'stand',
    loop: true,
    keys: [
      [0, {}],
      [
        1.3,
        {
          hip: [0, -0.015, 0],
          chest: [2, 0, 0],
          head: [-2, 6, 5],
          handL: [0.19, -0.55, -0.05],
          handR: [-0.19, -0.55, -0.05],
        },
      ],
      ...blink(1.7, { head: [-1, 6, 5] }),
      [2.6, {}],
    ],
  },
  {
    name: 'attack',
    hit: 0.55,
    keys: [
      [0, {}],
      [0.15, { hip: [0, -0.12, 0], ...CROUCH }],
      [0.4, { ...air(0.34, -0.08), hipTurn: [-14, 0, 0], ...wings(0.5, 0.32, -0.1) }, 'out'],
      [0.55, GUST, 'in'],
      [0.72, GUST, 'out'],
      [1.1, {}],
    ],
  },
  {
    name: 'skill',
    hit: 1.3,
    keys: [
      [0, {}],
      [0.2, { hip: [0, -0.14, 0], ...CROUCH, ...SHUT }],
      ...flap(0.42, 0.3),
      ...flap(0.74, 0.44),
      [1.1, { ...air(0.6, -0.1), hipTurn: [-18, 0, 0], ...wings(0.5, 0.34, -0.12) }, 'out'],
      [1.3, { ...GUST, ...air(0.3, 0.1), hipTurn: [18, 0, 0] }, 'in'],
      [1.55, { ...GUST, ...air(0.2, 0.1), hipTurn: [14, 0, 0] }, 'out'],
      [2, {}],
    ],
  },
  {
    name: 'hit',
    keys: [
      [0, {}],
      [
        0.09,
        { hip: [0, -0.05, -0.1], hipTurn: [-12, 0, 0], head: [10, -16, 8], ...wings(0.4, -0.3, 0), ...SHUT },
        'out',
      ],
      [0.22, { hip: [0, -0.05, -0.1], hipTurn: [-8, 0, 0], head: [8, -10, 6], ...wings(0.35, -0.36, 0), ...SHUT }],
      [0.55, {}],
    ],
  },
  {
    name: 'win',
    loop: true,
    keys: [
      [0, {}],
      [0.18, { hip: [0, -0.1, 0] }],
      ...flap(0.4, 0.16),
      ...flap(0.72, 0.2),
      [1.1, { hip: [0, -0.06, 0] }, 'in'],
      [1.5, { head: [0, 0, 14], ...SHUT }],
      [2, {}],
    ],
  },
  {
    name: 'dead',
    keys: [
      [0, {}],
      [0.2, { hip: [0, 0.06, -0.08], hipTurn: [-14, 0, 0], ...wings(0.5, 0.1, 0), ...SHUT }, 'out'],
      [0.65, LIE, 'in'],
      [0.8, { ...LIE, hip: [0, 0.05, -0.1] }, 'out'],
      [1, LIE, 'in'],
      [1.4, LIE],
    ],
  },
  {
    name: 'idle02',
    loop: true,
    keys: [
      [0, SIT],
      [1.6, { ...SIT, chest: [5, 0, 0], head: [10, 0, 3], ...SHUT }],
      [2.4, { ...SIT, head: [4, 60, 0] }],
      [2.8, { ...SIT, head: [4, 62, 4] }],
      [3.6, SIT],
    ],
  },
  {
    name: 'sit_idle',
    keys: [[0, SIT], [0.2, { hip: [0, -0.2, 0], ...CROUCH }], ...flap(0.4, 0.08), [0.8, {}, 'in']],
  },
];

export const wingClips = (): { stance: PartialPose; plans: ClipPlan[]; springBones: SpringBone[] } => ({
  stance: STANCE,
  plans: PLANS,
  springBones: [{ bone: 'Cape_1', restDirection: [0, -0.3, -1], length: 0.4, pull: 0.1, weight: 0.1 }],
});
