import type { ClipPlan, PartialPose } from '../rig/pose';
import type { Clips } from './beasts';
import { wingClips, wings } from './wingClips';

/**
 * Raised arms from which the wings hang. In a fight both show, and the outer one stays on the screen. `sway` lowers the
 * hands, and opens the wings.
 */
function hanging(sway = 0): PartialPose {
  const [x, y] = [0.15 + sway, 0.32 - sway];
  return {
    handL: [x, y, 0.05],
    handR: [-x, y, 0.05],
    tipL: [0.1, 1, 0],
    tipR: [-0.1, 1, 0],
    edgeL: [1, 0.1, 0],
    edgeR: [-1, 0.1, 0],
  };
}

/** In a fight this turns its side to the camera, and its face to the enemies. */
const ASIDE: PartialPose = { hipTurn: [0, -16, 0], head: [0, 12, 0] };
const SHUT: PartialPose = { eyes: [0.1, 0, 0] };
/** With raised wings: it is hit so often that spread ones would keep leaving the screen. */
const FLINCH: PartialPose = {
  hip: [0, -0.05, -0.1],
  hipTurn: [-12, -16, 0],
  head: [10, -4, 8],
  ...hanging(-0.05),
  ...SHUT,
};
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
      [1.3, { hip: [0, -0.02, 0], chest: [3, 0, 0], head: [-4, 16, 0], ...hanging(0.05) }],
      [2.6, {}],
    ],
  },
  hit: {
    name: 'hit',
    keys: [
      [0, {}],
      [0.09, FLINCH, 'out'],
      [0.22, { ...FLINCH, hipTurn: [-8, -16, 0] }],
      [0.55, {}],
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

/** The clips of a winged totem, but the wings are never folded. */
export function wyvernClips(): Clips {
  const { plans, ...clips } = wingClips();
  return { ...clips, stance: { ...ASIDE, ...hanging() }, plans: plans.map(plan => OWN_PLANS[plan.name] ?? plan) };
}
