import type { ClipPlan, PartialPose } from '../rig/pose';
import type { Clips } from './beasts';
import { wingClips, wings } from './wingClips';

const SHUT: PartialPose = { eyes: [0.1, 0, 0] };
/** On its belly: on its back, the tail would sink into the ground. */
const FALLEN: PartialPose = {
  hip: [0, -0.26, -0.08],
  hipTurn: [30, 0, 6],
  chest: [34, 0, 4],
  head: [-40, 18, 8],
  ...wings(0.5, -0.3, 0.02),
  footL: [0.14, 0, 0.06],
  footR: [-0.14, 0, 0.02],
  ...SHUT,
};
const OWN_PLANS: Record<string, ClipPlan> = {
  stand: {
    name: 'stand',
    loop: true,
    keys: [
      [0, {}],
      [1.3, { hip: [0, -0.02, 0], chest: [3, 0, 0], head: [-4, 5, 0], ...wings(0.34, 0.04, -0.3) }],
      [2.6, {}],
    ],
  },
  dead: {
    name: 'dead',
    keys: [
      [0, {}],
      [
        0.25,
        { hipTurn: [-12, 0, 0], chest: [-8, 0, 0], head: [-16, 0, 8], ...wings(0.48, 0.26, -0.1), ...SHUT },
        'out',
      ],
      [0.75, FALLEN, 'in'],
      [0.88, { ...FALLEN, hip: [0, -0.21, -0.08] }, 'out'],
      [1.05, FALLEN, 'in'],
      [1.4, FALLEN],
    ],
  },
};

/** The clips of a winged totem, but the wings are always spread. */
export function wyvernClips(): Clips {
  const { plans, ...clips } = wingClips();
  return { ...clips, stance: wings(0.32, -0.06, -0.26), plans: plans.map(plan => OWN_PLANS[plan.name] ?? plan) };
}
