import type { SpringBone } from '../rig/clip';
import { blink, type ClipPlan, type Keyframe, type PartialPose } from '../rig/pose';

const STANCE: PartialPose = {
  head: [-4, 0, 0],
  handL: [0.27, -0.7, 0.14],
  handR: [-0.27, -0.7, 0.14],
  footL: [0.05, 0, 0.05],
  footR: [-0.05, 0, -0.04],
};
const SHUT: PartialPose = { eyes: [0.1, 0, 0] };

/** Both fists at the same height, turned like the forearms. */
const fists = (x: number, y: number, z: number, tip: [number, number, number]): PartialPose => ({
  handL: [x, y, z],
  handR: [-x, y, z],
  tipL: tip,
  tipR: tip,
  edgeL: [0, -tip[2], tip[1]],
  edgeR: [0, -tip[2], tip[1]],
});
const RAISED = fists(-0.1, 0.66, 0.12, [0, 1, 0.1]);

/** One fist swings down, while the other arm gives it room. */
const SWING_UP: PartialPose = {
  hip: [0, 0.02, -0.08],
  hipTurn: [-6, -24, 0],
  chest: [-12, -22, 0],
  head: [8, 34, 0],
  handR: [-0.16, 0.62, 0.06],
  tipR: [0, 1, 0.1],
  edgeR: [0, -0.1, 1],
  handL: [0.3, -0.5, 0.34],
};
const SWING_DOWN: PartialPose = {
  hip: [0, -0.13, 0.16],
  hipTurn: [14, 20, 0],
  chest: [24, 22, 0],
  head: [-26, -30, 0],
  handR: [0.06, -0.44, 0.54],
  handL: [0.4, -0.4, -0.2],
  footL: [0.06, 0, 0.2],
  footR: [-0.08, 0, -0.12],
};

const CROUCH: PartialPose = {
  hip: [0, -0.13, -0.04],
  chest: [22, 0, 0],
  head: [-6, 0, 0],
  ...fists(0.3, -0.56, 0.02, [0, -0.3, 1]),
  ...SHUT,
};
const ROAR: PartialPose = {
  hip: [0, 0.02, -0.06],
  hipTurn: [-8, 0, 0],
  chest: [-18, 0, 0],
  head: [-14, 0, 0],
  ...fists(0.42, -0.3, -0.06, [0, 0.2, 1]),
};
const REAR: PartialPose = {
  hip: [0, 0.03, -0.1],
  hipTurn: [-8, 0, 0],
  chest: [-16, 0, 0],
  head: [10, 0, 0],
  ...RAISED,
};
const SLAM: PartialPose = {
  hip: [0, -0.18, 0.12],
  hipTurn: [18, 0, 0],
  chest: [32, 0, 0],
  head: [-38, 0, 0],
  ...fists(-0.08, -0.34, 0.58, [0, -0.6, 1]),
  footL: [0.1, 0, 0.12],
  footR: [-0.1, 0, 0.08],
};

const ON_KNEES: PartialPose = {
  hip: [0, -0.2, -0.02],
  hipTurn: [6, 0, 0],
  chest: [22, 0, 4],
  head: [20, 0, 6],
  ...fists(0.2, -0.6, 0.3, [0, -0.4, 1]),
  footL: [0.04, 0, -0.16],
  footR: [-0.04, 0, -0.16],
  ...SHUT,
};
/** On its chest, arms spread. */
const FALLEN: PartialPose = {
  hip: [0, -0.2, -0.1],
  hipTurn: [62, 0, 4],
  chest: [20, 0, 0],
  head: [-30, 24, 10],
  ...fists(0.42, 0.16, 0.2, [0, 0.9, 0.4]),
  footL: [0.08, 0.06, -0.4],
  footR: [-0.08, 0.06, -0.36],
  toeL: [60, 10, 0],
  toeR: [60, -10, 0],
  ...SHUT,
};

const BREATH: PartialPose = {
  hip: [0, -0.02, 0],
  chest: [4, 0, 0],
  head: [-8, 3, 0],
  handL: [0.3, -0.68, 0.13],
  handR: [-0.3, -0.68, 0.13],
};

const ATTACK: Keyframe[] = [
  [0, {}],
  [0.3, SWING_UP, 'out'],
  [0.45, SWING_DOWN, 'in'],
  [0.7, SWING_DOWN],
  [1.15, {}],
];
const SKILL: Keyframe[] = [
  [0, {}],
  [0.25, CROUCH, 'out'],
  [0.5, ROAR, 'out'],
  [0.8, REAR],
  [1, SLAM, 'in'],
  [1.4, SLAM],
  [2, {}],
];

const PLANS: ClipPlan[] = [
  { name: 'stand', loop: true, keys: [[0, {}], [1.6, BREATH], ...blink(2, BREATH), [3.2, {}]] },
  { name: 'attack', hit: 0.45, keys: ATTACK },
  { name: 'skill', hit: 1, keys: SKILL },
  {
    name: 'hit',
    keys: [
      [0, {}],
      [0.09, { hip: [0, -0.03, -0.08], chest: [-10, 12, 0], head: [12, -14, 6], ...SHUT }, 'out'],
      [0.22, { hip: [0, -0.04, -0.08], chest: [-6, 8, 0], head: [10, -8, 4], ...SHUT }],
      [0.55, {}],
    ],
  },
  {
    name: 'win',
    loop: true,
    keys: [
      [0, {}],
      [0.3, CROUCH],
      [0.7, ROAR, 'out'],
      [1.1, { ...ROAR, head: [-16, 0, 8] }],
      [1.5, { ...ROAR, head: [-16, 0, -8] }],
      [2.2, {}],
    ],
  },
  {
    name: 'dead',
    keys: [
      [0, {}],
      [0.2, { hip: [0, 0, -0.08], chest: [-14, 0, 0], head: [-10, 0, 8], ...SHUT }, 'out'],
      [0.55, ON_KNEES, 'in'],
      [0.8, { ...ON_KNEES, chest: [26, 0, 6] }],
      [1.15, FALLEN, 'in'],
      [1.25, { ...FALLEN, hip: [0, -0.17, -0.1] }, 'out'],
      [1.4, FALLEN, 'in'],
      [1.7, FALLEN],
    ],
  },
];

/** Animation clips of a two-legged giant that fights with its fists. */
export const giantClips = (): { stance: PartialPose; plans: ClipPlan[]; springBones: SpringBone[] } => ({
  stance: STANCE,
  plans: PLANS,
  springBones: [
    { bone: 'Cape_1', restDirection: [0, -0.4, -0.12], length: 0.4, pull: 0.05, weight: 0.5 },
    { bone: 'Cape_2', restDirection: [0, -0.4, -0.12], length: 0.4, pull: 0.035, weight: 0.55 },
  ],
});
