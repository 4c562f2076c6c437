import type { SpringBone } from '../rig/clip';
import { blink, type ClipPlan, type PartialPose } from '../rig/pose';

const PAWS: PartialPose = { tipL: [0, 0, 0], tipR: [0, 0, 0], handL: [0, 0, 0], handR: [0, 0, 0] };

const rear = (angle: number, up: number): PartialPose => ({
  hip: [0, 0.02, -0.08],
  hipTurn: [-angle, 0, 0],
  chest: [-6, 0, 0],
  head: [angle * 0.7, 0, 0],
  handL: [0, up, 0.06],
  handR: [0, up * 0.75, 0.12],
  tipL: [50, 0, 0],
  tipR: [60, 0, 0],
});
const SLAM: PartialPose = {
  hip: [0, -0.08, 0.2],
  hipTurn: [7, 0, 0],
  chest: [10, 0, 0],
  head: [26, 0, 0],
  handL: [0.04, 0, 0.3],
  handR: [-0.04, 0, 0.26],
};

const sitting = (leg: number): PartialPose => ({
  hip: [0, -leg * 0.6, -0.04],
  hipTurn: [-leg * 50, 0, 0],
  chest: [leg * 16, 0, 0],
  head: [leg * 30, 0, 0],
  footL: [0.08, 0, 0.22],
  footR: [-0.08, 0, 0.22],
});
const lying = (leg: number): PartialPose => ({
  hip: [0, -leg * 0.82, 0],
  hipTurn: [0, 0, 6],
  chest: [4, 0, 4],
  head: [leg * 42, 14, 12],
  handL: [0.2, 0, 0.22],
  handR: [-0.16, 0, 0.26],
  footL: [0.2, 0, 0.1],
  footR: [-0.16, 0, 0.16],
  eyes: [0.08, 0, 0],
});

/**
 * Animation clips of a four-legged beast; `leg` is the length of its legs. A totem sits (`idle02`) until it is half
 * charged, then rises (`sit_idle`) and stands.
 */
export function pawClips(leg: number): { stance: PartialPose; plans: ClipPlan[]; springBones: SpringBone[] } {
  const sit = sitting(leg);
  const lie = lying(leg);
  const plans: ClipPlan[] = [
    {
      name: 'stand',
      loop: true,
      keys: [
        [0, {}],
        [1.4, { hip: [0, -0.015, 0], chest: [2, 0, 0], head: [-3, 5, 0] }],
        ...blink(1.8, { hip: [0, -0.012, 0], chest: [1.5, 0, 0], head: [-2, 5, 0] }),
        [2.8, {}],
      ],
    },
    {
      name: 'attack',
      hit: 0.55,
      keys: [
        [0, {}],
        [0.16, { hip: [0, -0.08, -0.08], head: [14, 0, 0] }],
        [0.4, rear(26, 0.42), 'out'],
        [0.55, SLAM, 'in'],
        [0.72, SLAM, 'out'],
        [1.1, {}],
      ],
    },
    {
      name: 'skill',
      hit: 1.2,
      keys: [
        [0, {}],
        [0.25, { hip: [0, -0.1, -0.1], head: [20, 0, 0], eyes: [0.1, 0, 0] }],
        [0.6, rear(38, 0.62), 'out'],
        [1.05, { ...rear(42, 0.66), head: [6, 0, 0] }],
        [1.2, SLAM, 'in'],
        [1.45, SLAM, 'out'],
        [1.9, {}],
      ],
    },
    {
      name: 'hit',
      keys: [
        [0, {}],
        [0.09, { hip: [0, -0.05, -0.12], chest: [-6, 0, 6], head: [-14, 16, 10], eyes: [0.12, 0, 0] }, 'out'],
        [0.22, { hip: [0, -0.06, -0.12], head: [-8, 12, 8], eyes: [0.12, 0, 0] }],
        [0.55, {}],
      ],
    },
    {
      name: 'win',
      loop: true,
      keys: [
        [0, {}],
        [0.2, { hip: [0, -0.08, 0], head: [8, 0, 0] }],
        [0.5, { ...rear(24, 0.4), eyes: [0.1, 0, 0] }, 'out'],
        [0.75, { hip: [0, -0.06, 0.04], head: [-6, 0, 0] }, 'in'],
        [1.1, { head: [-10, 0, 10] }],
        [1.5, { head: [-10, 0, -10] }],
        [2, {}],
      ],
    },
    {
      name: 'dead',
      keys: [
        [0, {}],
        [0.25, { hip: [0, -0.1, -0.08], head: [-16, 0, 10], eyes: [0.1, 0, 0] }, 'out'],
        [0.7, lie, 'in'],
        [0.85, { ...lie, hip: [0, -leg * 0.78, 0] }, 'out'],
        [1.05, lie, 'in'],
        [1.4, lie],
      ],
    },
    {
      name: 'idle02',
      loop: true,
      keys: [
        [0, sit],
        [1.5, { ...sit, chest: [leg * 16 + 3, 0, 0], head: [leg * 30 - 2, 8, 2] }],
        ...blink(2, { ...sit, head: [leg * 30, 6, 1] }),
        [3.2, sit],
      ],
    },
    {
      name: 'sit_idle',
      keys: [
        [0, sit],
        [0.22, { ...sit, head: [leg * 30 + 14, 0, 0] }],
        [0.5, { hip: [0, 0.05, 0.03], hipTurn: [-8, 0, 0], head: [-16, 0, 0] }, 'out'],
        [0.8, {}],
      ],
    },
  ];
  return {
    stance: PAWS,
    plans,
    springBones: [{ bone: 'Cape_1', restDirection: [0, 0, -1], length: 0.25, pull: 0.1, weight: 0.2 }],
  };
}
